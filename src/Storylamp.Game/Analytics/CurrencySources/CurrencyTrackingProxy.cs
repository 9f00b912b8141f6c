using System.Globalization;
using Storylamp.Game.Economy;

namespace Storylamp.Game.Analytics;

/// <summary>
/// Remembers the source of every gain, and tells for every spend which gains paid for it, the newest first. It never
/// changes a balance; the wallet and the ticket store call it.
/// </summary>
public sealed class CurrencyTrackingProxy : StorageFileProxy<CurrencyTrackingVO>
{
    public const string Name = "CurrencyTrackingProxy";
    public const string OnDiamondsAdded = "OnDiamondsAdded";
    public const string OnKeysAdded = "OnKeysAdded";
    public const string OnTicketsAdded = "OnTicketsAdded";

    /// <summary>The source of what every new player has.</summary>
    public const string StartingBalance = "default";

    /// <summary>What the player earns anew each time, whatever they did on another device.</summary>
    public static readonly IReadOnlyCollection<string> RepeatedSources =
        ["ad_reward", "end_chapter_ad", "instant_ads_offer", "qte", "Easter", "offerwall", "support_code"];

    /// <summary>For so many days, two devices may have been out of reach of each other and still know one gift as one.</summary>
    private const int RememberedDays = 60;

    private const string DateFormat = "yyyy-MM-dd";

    public CurrencyTrackingProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("crtr");

    private DateTime Now => facade.host.Loop.Clock.GetUtcNow().UtcDateTime;

    /// <summary>What tickets of a kind are called in <see cref="NoteOnce"/>.</summary>
    public static string CountedOf(EventTicketType type) => $"tickets{type:D}";

    /// <summary>The name of a gift that comes again. It is forgotten when the day is long over.</summary>
    public static string NameGift(DateTime day, string gift) => $"{day.ToString(DateFormat, CultureInfo.InvariantCulture)} {gift}";

    /// <summary>Takes what the player already has as gains, once per installation.</summary>
    public void InitializeReceivingSources()
    {
        if (proxyData.currencyTrackingInitialized)
            return;
        var wallet = facade.GetPlayerMonetaryDataProxy();
        AddDiamonds(wallet.totalDiamonds, StartingBalance);
        AddKeys(wallet.keys, StartingBalance);
        foreach (var type in Enum.GetValues<EventTicketType>().Reverse())
            AddTickets(type, facade.GetEventTicketProxy().GetTicketsAmount(type), StartingBalance);
        proxyData.currencyTrackingInitialized = true;
        Save();
    }

    public void AddDiamonds(int amount, string source, string? gainId = null)
    {
        if (Push("diamonds", proxyData.diamondsReceivingSources, amount, source, gainId) is { } gain)
            SendNotification(OnDiamondsAdded, gain);
    }

    public void AddKeys(int amount, string source, string? gainId = null)
    {
        if (Push("keys", proxyData.keysReceivingSources, amount, source, gainId) is { } gain)
            SendNotification(OnKeysAdded, gain);
    }

    public void AddTickets(EventTicketType type, int amount, string source, string? gainId = null)
    {
        var stacks = proxyData.ticketsReceivingSources;
        if (amount > 0 && !stacks.ContainsKey(type))
            stacks.Add(type, new Stack<ReceivingSourceVO>());
        if (amount > 0 && Push(CountedOf(type), stacks[type], amount, source, gainId) is { } gain)
        {
            SendNotification(
                OnTicketsAdded,
                new ReceivingTicketsSourceVO { source = gain.source, id = gain.id, amountLeft = gain.amountLeft, type = type });
        }
    }

    public IReadOnlyList<string> ConsumeDiamonds(int amount) => Consume(proxyData.diamondsReceivingSources, amount);

    public IReadOnlyList<string> ConsumeKeys(int amount) => Consume(proxyData.keysReceivingSources, amount);

    public IReadOnlyList<string> ConsumeTickets(EventTicketType type, int amount) =>
        proxyData.ticketsReceivingSources.TryGetValue(type, out var stack) ? Consume(stack, amount) : [];

    /// <summary>Notes how something has changed the wallet or a count that does so only once in the player's life.</summary>
    /// <param name="counted">The key in the player's state: "diamonds", "keys" or "totalChaptersPlayed"; or <see cref="CountedOf"/>.</param>
    /// <param name="what">Names it, the same on each of the player's devices.</param>
    /// <param name="change">Negative for what it has cost.</param>
    public void NoteOnce(string counted, string what, int change)
    {
        if (change == 0 || !proxyData.onceOnly.TryAdd($"{counted} {what}", change))
            return;
        foreach (var old in proxyData.onceOnly.Keys.Where(entry => IsLongOver(entry, Now)).ToList())
            proxyData.onceOnly.Remove(old);
        Save();
    }

    /// <summary>Whether <see cref="NoteOnce"/> was told of it, here or on another device.</summary>
    public bool IsNoted(string counted, string what) => FindNoted(counted, what) != null;

    /// <summary>The change that <see cref="NoteOnce"/> was told of, here or on another device; null if it was not.</summary>
    public int? FindNoted(string counted, string what) =>
        proxyData.onceOnly.TryGetValue($"{counted} {what}", out var change) ? change : null;

    protected override CurrencyTrackingVO GetDefault() => new();

    private static bool IsLongOver(string entry, DateTime now) =>
        DateTime.TryParseExact(entry.Split(' ')[1], DateFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var day)
        && (now - day).TotalDays > RememberedDays;

    /// <summary>
    /// What was earned anew is noted under a name of its own: another device may have had it from the server, and spent it, before this one
    /// heard that it had arrived there.
    /// </summary>
    private ReceivingSourceVO? Push(string counted, Stack<ReceivingSourceVO> stack, int amount, string source, string? gainId)
    {
        if (amount <= 0)
            return null;
        var gain = new ReceivingSourceVO { source = source, id = gainId ?? $"{Guid.NewGuid()}", amountLeft = amount };
        if (gainId == null && RepeatedSources.Contains(source))
        {
            gain.id = NameGift(Now, gain.id);
            NoteOnce(counted, gain.id, amount);
        }
        stack.Push(gain);
        Save();
        return gain;
    }

    private List<string> Consume(Stack<ReceivingSourceVO> stack, int amount)
    {
        var ids = new List<string>();
        while (amount > 0 && stack.TryPeek(out var top))
        {
            ids.Add(top.id);
            var taken = Math.Min(amount, top.amountLeft);
            top.amountLeft -= taken;
            amount -= taken;
            if (top.amountLeft == 0)
                stack.Pop();
        }
        Save();
        return ids;
    }
}
