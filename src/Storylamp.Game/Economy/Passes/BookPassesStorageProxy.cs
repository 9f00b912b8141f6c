using Storylamp.Game.Analytics;
using Storylamp.Game.Operator;
using Storylamp.Game.Story;
using static Storylamp.Game.Economy.BookPassStorageVO;
using Type = Storylamp.Game.Economy.BookPassStorageVO.Type;

namespace Storylamp.Game.Economy;

/// <summary>The player's book passes: on offer, in stock, or running for one book each.</summary>
[OperatorValue("hour_pass_duration", Form = typeof(TimeSpan), Default = "1")]
[OperatorValue("day_pass_duration", Form = typeof(TimeSpan), Default = "24")]
public sealed class BookPassesStorageProxy : StorageFileProxy<BookPassesStorageVO>
{
    public const string Name = "BookPassesStorageProxy";

    /// <summary>Sent with the book's full id.</summary>
    public const string OnPassActivated = "OnPassActivated";

    /// <summary>Sent with the passes and the offers that are over; with none when some run on that a wrong clock had ended.</summary>
    public const string OnPassFinished = "OnPassFinished";

    /// <summary>So many of those that are over can come back, those first that would last longest.</summary>
    private const int KeptPasses = 20;

    private readonly BookPassButtons _buttons;

    public BookPassesStorageProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
        _buttons = new BookPassButtons(facade);
    }

    /// <summary>All but those that are over.</summary>
    public IReadOnlyList<BookPassStorageVO> passes => [.. (proxyData.bookPasses ?? []).Where(pass => !pass.isOver)];

    protected override string _savePath => GetPath("abp");

    /// <summary>Adds a pass, or logs why there can be no such one.</summary>
    public void AddPass(BookPassStorageVO pass)
    {
        if (WhyNot(pass) is { } reason)
            Ovrix.LogError("Can't add " + reason);
        else
            Store(pass);
    }

    /// <summary>Puts passes in stock, for whatever book the player will choose.</summary>
    /// <param name="type">Which ones.</param>
    /// <param name="amount">How many.</param>
    /// <param name="recommendationObjectId">Where they come from.</param>
    /// <param name="gift">Names what they belong to, if the player can have that but once.</param>
    public void AddInStockPasses(Type type, int amount, AddCurrencyObjectId recommendationObjectId, string? gift = null)
    {
        if (amount <= 0)
            return;
        var now = Now();
        for (var i = 0; i < amount; i++)
            AddPass(new BookPassStorageVO { type = type, state = State.InStock, startDate = now, gift = gift });
        this.ReportGain(CurrencyOf(type), amount, recommendationObjectId);
    }

    /// <summary>
    /// Lets a pass that was paid for run, whatever has happened since. Where another one runs already, its time is added; where
    /// everything is free for good, the hours go in stock for other books: a day of them for another golden pass.
    /// </summary>
    public void AddAndActivatePurchasedPass(string bookId, Type type)
    {
        this.ReportGain(CurrencyOf(type), 1, AddCurrencyObjectId.Purchase);
        this.ReportSpend(CurrencyOf(type), 1, ConsumptionOf(type));
        var pass = CreateActiveBookPass(type, bookId);
        if (GetActivePassOrNullForBook(bookId) is { } running)
        {
            if (running.type == Type.Gold)
            {
                var duration = GetDurationByType(type == Type.Gold ? Type.Day : type);
                var hours = (int)MathF.Ceiling(duration / Math.Max(GetDurationByType(Type.Hour), 1));
                AddInStockPasses(Type.Hour, hours, AddCurrencyObjectId.Purchase);
                return;
            }
            if (running.endDate > pass.startDate)
                pass.endDate += running.endDate - pass.startDate;
            RemovePass(running);
        }
        Store(pass);
    }

    /// <summary>Makes the pass that was on offer run for the book it was bought for.</summary>
    public void ActivatePurchasedOfferPass(string bookId, Type type)
    {
        if (GetNotActivePassOrNull(type) is { } offer)
            RemovePass(offer);
        AddAndActivatePurchasedPass(bookId, type);
    }

    /// <summary>Takes a pass out of the stock for a book that has none.</summary>
    public void ActivateInStockPass(string bookId, Type type)
    {
        if (GetNotActivePassOrNull(type) is not { } pass)
        {
            Ovrix.LogError("Can't activate in stock pass because it is not found");
            return;
        }
        if (PassIsActiveFor(bookId))
            return;
        RemovePass(pass);
        Store(CreateActiveBookPass(type, bookId));
        this.ReportSpend(CurrencyOf(type), 1, ConsumptionOf(type));
    }

    public BookPassStorageVO CreateActiveBookPass(Type type, string bookId)
    {
        var now = Now();
        return new BookPassStorageVO
        {
            type = type, state = State.IsActive, bookId = bookId, startDate = now, endDate = now.AddHours(GetDurationByType(type)),
        };
    }

    /// <summary>Takes a pass away. Whoever calls this saves afterwards.</summary>
    public void RemovePass(BookPassStorageVO pass)
    {
        proxyData.bookPasses?.Remove(pass);
        _buttons.Remove(pass);
    }

    /// <summary>How long a pass runs, in hours, as the operator has it; 0 for one without an end.</summary>
    public float GetDurationByType(Type type) => type switch
    {
        Type.Day => ReadDuration("day_pass_duration", 24),
        Type.Hour => ReadDuration("hour_pass_duration", 1),
        _ => 0,
    };

    public BookPassStorageVO? GetPassOrNull(Type type) => passes.FirstOrDefault(pass => pass.type == type);

    public BookPassStorageVO? GetNotActivePassOrNull(Type type) => passes.FirstOrDefault(pass => pass.type == type && !pass.IsActive);

    public int GetNotActivePassesAmount(Type type) => passes.Count(pass => pass.type == type && !pass.IsActive);

    public int GetNotActiveHourPassesAmount() => GetNotActivePassesAmount(Type.Hour);

    public BookPassStorageVO? GetActivePassOrNullForBook(string bookId) =>
        passes.FirstOrDefault(pass => pass.bookId == bookId && pass.IsActive);

    public bool PassIsActiveFor(string bookId) => GetActivePassOrNullForBook(bookId) != null;

    /// <summary>The pass of the book that is being read; null outside a chapter.</summary>
    public BookPassStorageVO? GetActivePassOrNullForCurrentBook() => facade.FindCurrentChapterManifestProxy() is { } chapter
        ? GetActivePassOrNullForBook(chapter.manifest.GetFullId())
        : null;

    /// <summary>
    /// Ends the offers and passes whose time is over, once it is known, and lets those run on that only a wrong clock has ended. A gold
    /// pass has no end.
    /// </summary>
    public void CheckAllPassesAndDeactivateByTimerIfNeed()
    {
        if (proxyData.bookPasses is not { Count: > 0 } all || !facade.GetTimeServerProxy().isKnown)
            return;
        var now = Now();
        var changed = all.Where(pass => pass is { type: not Type.Gold, state: not State.InStock } && pass.isOver != (pass.endDate <= now)).ToList();
        if (changed.Count == 0)
            return;
        changed.ForEach(pass => pass.isOver = !pass.isOver);
        foreach (var old in all.Where(pass => pass.isOver).OrderByDescending(pass => pass.endDate).Skip(KeptPasses).ToList())
            all.Remove(old);
        _buttons.Show(passes);
        Save();
        SendNotification(OnPassFinished, changed.FindAll(pass => pass.isOver));
    }

    /// <summary>Fits the passes and their buttons to the time and to what the synchronisation has brought.</summary>
    public void Refresh()
    {
        CheckAllPassesAndDeactivateByTimerIfNeed();
        _buttons.Show(passes);
    }

    protected override BookPassesStorageVO GetDefault() => new();

    private static Currency CurrencyOf(Type type) => type switch
    {
        Type.Hour => Currency.HourPass,
        Type.Day => Currency.DayPass,
        Type.Gold => Currency.GoldPass,
        _ => Currency.Undefined,
    };

    private static ConsumeCurrencyObjectId ConsumptionOf(Type type) => type switch
    {
        Type.Hour => ConsumeCurrencyObjectId.HourPass,
        Type.Day => ConsumeCurrencyObjectId.DayPass,
        Type.Gold => ConsumeCurrencyObjectId.GoldPass,
        _ => ConsumeCurrencyObjectId.Undefined,
    };

    /// <summary>A pass that is paid runs, whatever the operator has mistyped.</summary>
    private float ReadDuration(string key, float usual) =>
        (float)facade.GetRemoteConfigControllerMediator().GetHoursFromRemoteConfig(key, usual).TotalHours;

    private string? WhyNot(BookPassStorageVO pass) => pass switch
    {
        { type: Type.Hour, state: State.Offer } => "pass because hour passes in offer state not supported by design",
        { type: Type.Gold, state: State.InStock } => "pass because gold passes in stock state not supported by design",
        { type: Type.Day, state: State.InStock } => "pass because day passes in stock state not supported by design",
        { type: Type.Day } when GetPassOrNull(Type.Day) != null => "day pass because only one day pass supported by design",
        { IsActive: true } when string.IsNullOrEmpty(pass.bookId) => "active pass because book id is null or empty",
        { IsActive: true } when PassIsActiveFor(pass.bookId!) => $"active pass because «{pass.bookId}» already have pass",
        _ => null,
    };

    private void Store(BookPassStorageVO pass)
    {
        proxyData.bookPasses ??= [];
        proxyData.bookPasses.RemoveAll(one => one.isOver && (one.state, one.bookId) == (pass.state, pass.bookId));
        proxyData.bookPasses.Add(pass);
        Save();
        _buttons.Add(pass);
        if (pass.IsActive)
            SendNotification(OnPassActivated, pass.bookId);
    }

    private DateTime Now() => facade.GetTimeServerProxy().GetUtcDateNow();
}
