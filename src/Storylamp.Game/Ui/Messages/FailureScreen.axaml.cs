using Avalonia.Controls;
using Storylamp.Game.Localization;

namespace Storylamp.Game.Ui;

/// <summary>
/// Tells the player that the game could not start, and offers to try again. It needs none of the parts that may be the
/// very thing that failed.
/// </summary>
public sealed partial class FailureScreen : UIWindow
{
    public FailureScreen()
    {
        InitializeComponent();
        (Message.Text, RestartButton.Content) = Texts();
    }

    public override Button? mainButton => RestartButton;

    public override IMediator GetMediator(IFacade facade) => throw new NotSupportedException("There may be no game to belong to.");

    public override void GoBack()
    {
    }

    public static void Show(GameHost host, Action restart)
    {
        var screen = new FailureScreen();
        screen.RestartButton.Click += (_, _) =>
        {
            host.Canvas.Children.Remove(screen);
            restart();
        };
        host.Canvas.Children.Add(screen);
    }

    private static (string Message, string Button) Texts()
    {
        try
        {
            var device = LocalizationUtililty.GetIsoCodeFromSystemLanguageOrDefault(DeviceLanguage.Current);
            var code = LocalizationUtililty.GetSuitableLanguageOrDefault(device, BuiltInTexts.LoadAvailableLanguages());
            var texts = BuiltInTexts.LoadLocalizationAsset(code);
            return (texts.GetByKey("#start_failed")!, texts.GetByKey("#restart")!);
        }
        catch (Exception exception)
        {
            Ovrix.LogError(exception);
            return ("Something went wrong while the game was starting.", "Try again");
        }
    }
}
