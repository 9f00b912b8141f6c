/*
 * Opens the soft start at a chosen kind of step. Show writes a script of two steps, sets it as an
 * override of the remote configuration, and then loads and shows the window. Scenes that need
 * earlier choices register the lobby and make those choices before they call Show. Greeting and
 * Question swap the second step while the first is on the screen and then move on to it. Wardrobe
 * stands apart and only returns a control.
 */
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using Storylamp.Engine.Records;
using Storylamp.Game.Core;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

public static class SoftStartScenes
{
    /// <summary>Glim in nightwear, and in all that he can wear.</summary>
    public static Control Wardrobe(IFacade facade)
    {
        var row = new UniformGrid { Columns = 2 };
        (string?, string?)[] outfits = [(null, null), ("polo", "jeans"), ("black_shirt", "black_pants"), ("polo", "black_pants")];
        // The pair of nulls is the nightwear. Four outfits in two columns make two rows.
        foreach (var (shirt, pants) in outfits)
        {
            var glim = new UISoftStartMascot();
            glim.SetShirt(shirt);
            glim.SetPants(pants);
            row.Children.Add(new Viewbox { Child = glim, VerticalAlignment = VerticalAlignment.Center });
        }
        return row;
    }

    public static Task Card(IFacade facade) => Show(facade, new() { type = SoftStartStepType.ScratchSurface }, 1.5);

    public static async Task Greeting(IFacade facade)
    {
        await Show(facade, new() { type = SoftStartStepType.ScratchSurface }, 1.5);
        // Index 0 is the step on the screen, so 1 is the one that Confirm leads to; it has to be
        // swapped before that. This works on the object GetConfig returns, and so relies on the
        // proxy handing out the same one again.
        facade.GetSoftStartProxy().GetConfig()!.softStartSteps![1] = Message("#sflaunch_greeting2");
        facade.host.Canvas.uiRoot.Children.OfType<UISoftStartWindow>().Single().Confirm();
        await facade.host.Loop.Seconds(4);
    }

    public static async Task Clothes(IFacade facade)
    {
        // Registered here because the shirt needs the proxy before Show runs. Show then finds the
        // proxy and does not register the lobby again.
        await PreparedLobby.Register(facade);
        facade.GetSoftStartProxy().SelectShirt("polo");
        await Show(facade, new() { type = SoftStartStepType.Dressup }, 2);
    }

    public static Task Genres(IFacade facade) => Show(facade, new() { type = SoftStartStepType.GenreSelection }, 2);

    public static async Task GenresAgain(IFacade facade)
    {
        await PreparedLobby.Register(facade);
        // The same version as in the script that Show writes, so the genre chosen below belongs to
        // the current script.
        facade.GetSoftStartProxy().proxyData.softStartVersion = 1;
        facade.GetSoftStartProxy().SetSelectedGenre(SoftStartGenre.Sweet);
        await Show(facade, new() { type = SoftStartStepType.GenreSelection }, 2);
    }

    public static Task Welcome(IFacade facade) => Show(facade, new() { type = SoftStartStepType.Reward }, 2);

    public static async Task Question(IFacade facade)
    {
        await Show(facade, Message("#sflaunch_book_reselection"), 3);
        // A choice holds its answers as a JSON array of keys, here two, where a message holds a
        // single bare key.
        facade.GetSoftStartProxy().GetConfig()!.softStartSteps![1] = new()
        {
            type = SoftStartStepType.Choice, content = """["#sflaunch_book_reselection1", "#sflaunch_book_reselection2"]""",
        };
        // Sent after the swap, so that the story goes on to the choice and not to the message that
        // Show put there.
        facade.SendNotification(UISoftStartWindowMediator.TryContinueSoftStartStory);
        await facade.host.Loop.Seconds(1);
    }

    private static SoftStartConfigStep Message(string key) => new() { type = SoftStartStepType.Message, content = key };

    /// <summary>Opens the evening at a step of the given kind.</summary>
    private static async Task Show(IFacade facade, SoftStartConfigStep step, double seconds)
    {
        // The wanted step stands first, so the window opens at it, and a message follows so that
        // there is something to go on to.
        var script = new SoftStartConfig
        {
            softStartVersion = 1,
            softStartPlayersChoiceGenre = SoftStartGenre.Sweet,
            softStartFirstBooks = ["orchard1", "ml1", "velvet1"],
            softStartSteps = [step, Message("#sflaunch_keep_book1")],
        };
        // A scene may have registered the lobby already and stored choices in it.
        if (!facade.HasProxy(SoftStartProxy.Name))
            await PreparedLobby.Register(facade);
        // The override is text, hence the JSON, and it has to be set before the window loads and
        // reads its steps.
        facade.GetRemoteConfigControllerMediator().SetOverride(SoftStartConfig.Key, RecordJson.Write(script));
        var window = (UISoftStartWindowMediator)await facade.LoadAndRegisterWindowIfNotPresent<UISoftStartWindow>(
            "UISoftStartWindow", UISoftStartWindowMediator.Name, facade.host.Canvas.uiRoot, isActive: false);
        window.Show();
        await facade.host.Loop.Seconds(seconds);
    }
}
