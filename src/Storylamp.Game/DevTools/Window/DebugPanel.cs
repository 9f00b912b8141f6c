using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Storylamp.Engine.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.DevTools;

/// <summary>
/// A part of the developer's window. Every class derived from this one stands there by itself, in the order of the titles; its
/// constructor takes the facade. It is made when the window is first opened.
/// </summary>
public abstract class DebugPanel : StackPanel
{
    private const double Gap = 16;

    protected DebugPanel(string title, IFacade facade)
    {
        this.title = title;
        this.facade = facade;
        Spacing = Gap;
    }

    public string title { get; }

    protected IFacade facade { get; }

    /// <summary>A text that is asked for in each frame in which it is seen.</summary>
    protected TextBlock AddText(Func<string> text)
    {
        var label = new TextBlock { Classes = { "small" } };
        label.EachFrame(_ => label.Text = text());
        return Add(label);
    }

    /// <summary>Buttons side by side. One that shows something in the game wraps its action in <see cref="InGame"/>.</summary>
    protected void AddButtons(params (string Caption, Action OnClick)[] buttons)
    {
        var row = Add(new WrapPanel());
        foreach (var (caption, onClick) in buttons)
        {
            var button = Identified(new Button { Content = caption, Classes = { "secondary", "small" } });
            button.Margin = new Thickness(0, 0, Gap, Gap);
            button.Click += (_, _) => onClick();
            row.Children.Add(button);
        }
    }

    protected void AddSwitch(string caption, bool isOn, Action<bool> onChanged)
    {
        var toggle = Identified(new Switch { Content = caption, IsChecked = isOn });
        toggle.IsCheckedChanged += (_, _) => onChanged(toggle.IsChecked == true);
        DockPanel.SetDock(toggle, Dock.Right);
        var label = new TextBlock { Text = caption, Classes = { "small" }, VerticalAlignment = VerticalAlignment.Center };
        Add(new DockPanel { Children = { toggle, label } });
    }

    /// <summary>Choices of which one is taken; null for none at first.</summary>
    protected WrapPanel AddChoices(IEnumerable<string> choices, string? current, Action<string> onChosen)
    {
        var row = Add(new WrapPanel());
        foreach (var name in choices)
        {
            var choice = Identified(new RadioButton { Content = name, Classes = { "tab" }, IsChecked = name == current });
            choice.IsCheckedChanged += (_, _) =>
            {
                if (choice.IsChecked == true)
                    onChosen(name);
            };
            row.Children.Add(choice);
        }
        return row;
    }

    /// <summary>The same action, after the developer's window has closed and the game's time goes on.</summary>
    protected Action InGame(Action action) => () =>
    {
        facade.GetDebugSettingsWindowMediator().Close();
        action();
    };

    private static T Identified<T>(T button) where T : ContentControl
    {
        var caption = (string)button.Content!;
        ButtonId.SetId(button, caption);
        button.SetSpokenName(caption);
        ButtonId.SetIgnoreAnalytics(button, true);
        return button;
    }

    private T Add<T>(T control) where T : Control
    {
        Children.Add(control);
        return control;
    }
}
