namespace Storylamp.Game.LiveOps.Events;

/// <summary>A calendar with a gift for each day of the month.</summary>
[Inactive]
public sealed class CalendarProxy : StorageFileProxy<CalendarStateVO>
{
    public const string Name = "CalendarProxy";

    public CalendarProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("clndr");

    protected override CalendarStateVO GetDefault() => new();
}
