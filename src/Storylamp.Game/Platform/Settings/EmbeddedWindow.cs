using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

/// <summary>A page that lies over the settings, as the stack of closable windows sees it: "back" leaves the page alone.</summary>
[DontGenerateFacadeExtension]
internal sealed class EmbeddedWindow(CommonClosableWindow page, Action close, IFacade facade)
    : UIWindowMediator(nameof(EmbeddedWindow), facade)
{
    public CommonClosableWindow page { get; } = page;

    public override void Close(Action? onComplete = null)
    {
        close();
        onComplete?.Invoke();
    }

    public override bool HasAnotherCloseButton() => true;
}
