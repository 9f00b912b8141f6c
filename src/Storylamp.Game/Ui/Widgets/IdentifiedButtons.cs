namespace Storylamp.Game.Ui;

/// <summary>The controls with a <see cref="ButtonId"/> that a game shows at this moment.</summary>
public sealed class IdentifiedButtons
{
    private readonly Dictionary<string, ButtonId> _all = [];
    private readonly Dictionary<string, HashSet<ButtonId>> _copies = [];

    /// <summary>Raised once for each click on an identified button.</summary>
    public event Action<ButtonId>? onButtonClick;

    public IReadOnlyDictionary<string, ButtonId> AllButtons => _all;

    /// <summary>The shown button with the full id, or none.</summary>
    public ButtonId? GetButtonById(string id) => _all.GetValueOrDefault(id);

    internal void Add(ButtonId button)
    {
        if (button.isTemplate)
            Number(button);
        if (!_all.TryAdd(button.GetButtonId(), button))
            Ovrix.LogWarning($"Duplicated button id {button.GetButtonId()}");
    }

    internal void Remove(ButtonId button)
    {
        var id = button.GetButtonId();
        if (_all.GetValueOrDefault(id) == button)
            _all.Remove(id);
        foreach (var copies in _copies.Values)
            copies.Remove(button);
    }

    internal void Click(ButtonId button) => onButtonClick?.Invoke(button);

    /// <summary>Numbers count the copies shown now, so a number may come back while its first owner still has it.</summary>
    private void Number(ButtonId button)
    {
        var template = button.GetButtonId();
        if (!_copies.TryGetValue(template, out var copies))
            _copies[template] = copies = [];
        copies.Add(button);
        button.Segment = $"{button.id}_{copies.Count}";
    }
}
