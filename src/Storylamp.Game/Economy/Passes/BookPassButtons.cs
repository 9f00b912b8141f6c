using Type = Storylamp.Game.Economy.BookPassStorageVO.Type;

namespace Storylamp.Game.Economy;

/// <summary>Keeps one button for each pass that is on offer or running.</summary>
internal sealed class BookPassButtons(IFacade facade)
{
    private readonly List<BookPassStorageVO> _shown = [];

    /// <summary>The name of a pass's button; null for one in stock, which has none.</summary>
    public static string? NameFor(BookPassStorageVO pass) => pass switch
    {
        { type: Type.Gold } => GoldenPassProxy.GetUniqueNameForBookPass(pass),
        { state: BookPassStorageVO.State.Offer } => $"{UIBookPassButtonMediator.Name}_{pass.state}_{pass.type}",
        { IsActive: true } => $"{UIBookPassButtonMediator.Name}_{pass.bookId}",
        _ => null,
    };

    /// <summary>Lets exactly these passes have their buttons.</summary>
    public void Show(IReadOnlyList<BookPassStorageVO> passes)
    {
        foreach (var pass in _shown.Except(passes).ToList())
            Remove(pass);
        foreach (var pass in passes)
            Add(pass);
    }

    public void Add(BookPassStorageVO pass)
    {
        // Only the running game has them.
        if (NameFor(pass) is not { } name || !facade.HasProxy(NotUnitTestMetaProxy.Name) || facade.HasMediator(name))
            return;
        var button = new UIBookPassButtonMediator(pass, new UIBookPassButton(), name, facade);
        facade.RegisterMediator(button);
        button.Show();
        _shown.Add(pass);
    }

    public void Remove(BookPassStorageVO pass)
    {
        // The synchronisation may have read the same pass anew.
        var shown = _shown.Find(one => one == pass || (pass.IsActive && NameFor(one) == NameFor(pass)));
        if (shown == null || !_shown.Remove(shown) || facade.GetMediator(NameFor(pass)!) is not UIBookPassButtonMediator button)
            return;
        button.Close();
        facade.RemoveMediator(button.mediatorName);
    }
}
