namespace Storylamp.Content.Sources;

/// <summary>The lobby's groups in their order.</summary>
public sealed class GroupsSource
{
    public GroupSource[] groups = [];
}
