using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The gifts of each month, and which look the calendar wears when; an operator's broadcast.</summary>
[Broadcast("calendar")]
public sealed class CalendarConfig : ICheckedRecord
{
    public const string BroadcastType = "calendar";

    /// <summary>The gifts of all months that have no entry of their own.</summary>
    public Month? defaultMonth;

    public Month[] months = [];
    public Template[] templates = [];

    /// <summary>The gift of a day; that of a special day comes before the usual one. Some days have none.</summary>
    public PurchaseItemVO[] GetReward(DateTime date)
    {
        var month = FindMonth(date);
        return (month?.specialRewards ?? []).FirstOrDefault(day => day.IsOn(date))?.items
            ?? month?.rewards.FirstOrDefault(day => day.IsOn(date))?.items
            ?? [];
    }

    public bool IsSpecial(DateTime date) =>
        FindMonth(date)?.specialRewards.Any(day => day.IsOn(date)) == true;

    public IEnumerable<string?> FindSlips() =>
        [Slip.If(defaultMonth == null && months.Length == 0, "no month has gifts (defaultMonth, months)")];

    public IEnumerable<string?> FindDoubts()
    {
        var others = Enumerable.Range(1, 12).Except(months.Select(month => month.month)).ToList();
        return [Slip.If(defaultMonth == null && others.Count > 0, $"players get nothing in these months: {string.Join(", ", others)} (defaultMonth)")];
    }

    public string GetTemplateName(DateTime date) => CalendarTemplates.NameOn(date, templates);

    private Month? FindMonth(DateTime date) => Array.Find(months, month => month.month == date.Month) ?? defaultMonth;

    public sealed class Month : ICheckedRecord
    {
        public int month;
        public DayReward[] rewards = [];
        public DayReward[] specialRewards = [];

        public IEnumerable<string?> FindSlips() =>
            [Slip.If(!rewards.Concat(specialRewards).Any(day => day.items.Length > 0), "there is no gift in it (rewards)")];

        public IEnumerable<string?> FindDoubts()
        {
            // Of all years, a leap year has the most days.
            var start = new DateTime(2028, Math.Clamp(month, 1, 12), 1, 0, 0, 0, DateTimeKind.Utc);
            var empty = Enumerable.Range(0, DateTime.DaysInMonth(start.Year, start.Month)).Select(day => start.AddDays(day))
                .Where(date => !rewards.Concat(specialRewards).Any(day => day.IsOn(date))).Select(date => date.Day).ToList();
            return
            [
                Slip.If(month is < 0 or > 12, $"there is no month {month} (month)"),
                Slip.If(empty.Count > 0, $"players get nothing on these days: {string.Join(", ", empty)} (rewards)"),
            ];
        }
    }

    public sealed class DayReward : ICheckedRecord
    {
        /// <summary>From 1; a negative day counts from the end of the month, whose last one is -1.</summary>
        public int day;

        /// <summary>None for a day without a gift, of which the month tells.</summary>
        public PurchaseItemVO[] items = [];

        public IReadOnlyCollection<string> MayBeNegative => [nameof(day)];

        public IEnumerable<string?> FindSlips() =>
        [
            items.Length > 0 ? Slip.OfItems(items) : null, Slip.If(day is 0 or < -31 or > 31, $"no month has a day {day} (day)"),
            Slip.If(
                items.Length > PurchasedItemsAnimation.SupportedElementsNum,
                $"a day has at most {PurchasedItemsAnimation.SupportedElementsNum} gifts (items)"),
        ];

        /// <summary>Whether there is a gift on that day.</summary>
        public bool IsOn(DateTime date) =>
            items.Length > 0 && (day < 0 ? day + DateTime.DaysInMonth(date.Year, date.Month) + 1 : day) == date.Day;
    }

    /// <summary>A look that begins on a day of each year.</summary>
    public sealed class Template : ICheckedRecord
    {
        public int startMonth;
        public int startDay;
        public string name = "";

        /// <summary>The days it lasts; a negative number until another one takes over.</summary>
        public int length = -1;

        public IReadOnlyCollection<string> MayBeNegative => [nameof(length)];

        public IEnumerable<string?> FindSlips() =>
            [Slip.If(startMonth is < 1 or > 12 || startDay is < 1 or > 31, $"there is no day {startDay} in a month {startMonth} (startDay, startMonth)")];

        public IEnumerable<string?> FindDoubts() => [Slip.If(!CalendarLook.Exists(name), $"the calendar has no look \"{name}\" (name)")];
    }
}
