/*
 * Holds a flat set of player features in public fields; ToString lists them by reflection as
 * "name: value" lines and puts the entries of nullifyFields in a block at the end.
 */
using System.Globalization;

namespace Storylamp.Game.Sync;

/// <summary>What the operators may choose players by. It goes to the server with the game's state.</summary>
public sealed class BroadcastFeaturesVO
{
    public long reg_date;
    public int chapters_played;
    public int payed_actions;
    public string language_code = "";
    public int resource_keys;
    public int resource_diamonds;
    public bool second_book_open;
    public string last_engaged_book = "";
    public string last_finished_book = "";
    public string payment_group = "";
    public int pig_diamonds;
    public long pig_last_full_date;
    public Dictionary<string, string> nullifyFields = [];

    public override string ToString()
    {
        // A new public field appears here by itself. The dictionary is left out because it would
        // print as its type name; the invariant culture keeps numbers alike on every device.
        var fields = typeof(BroadcastFeaturesVO).GetFields()
            .Where(field => field.Name != nameof(nullifyFields))
            .Select(field => string.Create(CultureInfo.InvariantCulture, $"{field.Name}: {field.GetValue(this)}"));
        var entries = nullifyFields.Count == 0
            ? " EMPTY"
            : string.Concat(nullifyFields.Select(pair => $"\n* {pair.Key}: {pair.Value}"));
        return string.Join('\n', fields) + "\nnullifyFields:" + entries;
    }
}
