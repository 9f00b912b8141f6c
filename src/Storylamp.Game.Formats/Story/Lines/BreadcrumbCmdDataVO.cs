namespace Storylamp.Game.Story;

/// <summary>A place in the story whose passing is reported to analytics.</summary>
public sealed record BreadcrumbCmdDataVO(int breadcrumbNumber) : ICmdData
{
    public const string CmdName = "Breadcrumb";

    public string cmdName => CmdName;
}
