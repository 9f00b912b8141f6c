using Storylamp.Game.Ui;

namespace Storylamp.Game.DevTools;

/// <summary>Asks, before the game starts, which features are on.</summary>
[WindowTemplate("UILaunchParametersScreen")]
public sealed partial class LaunchParametersScreen : UIWindow
{
    public LaunchParametersScreen()
    {
        InitializeComponent();
        InfoWindow.Click += (_, _) => InfoWindow.IsVisible = false;
    }

    public override IMediator GetMediator(IFacade facade) => new LaunchParametersScreenMediator(this, facade);

    /// <param name="name">What the row is called.</param>
    /// <param name="id">The first part of its buttons' ids.</param>
    /// <param name="parameterNames">A toggle for each.</param>
    /// <param name="initialValue">The index of the one that is on; any other number for none.</param>
    /// <param name="info">What the row's information button shows; without a text there is none.</param>
    /// <param name="onChanged">Called with the index of the toggle that is on, or -1; also for the initial one.</param>
    public void AddABToggle(
        string name, string id, IReadOnlyList<string> parameterNames, int initialValue, string? info, Action<int> onChanged)
    {
        var row = new LaunchParametersScreenABToggle();
        ButtonId.SetId(row, id);
        row.SetValues(name, parameterNames, initialValue, onChanged);
        if (!string.IsNullOrEmpty(info))
        {
            row.infoButton.IsVisible = true;
            row.infoButton.Click += (_, _) => ShowInfo(info);
        }
        Rows.Children.Add(row);
    }

    public void ShowInfo(string info)
    {
        InfoText.SetText(info);
        InfoWindow.IsVisible = true;
    }
}
