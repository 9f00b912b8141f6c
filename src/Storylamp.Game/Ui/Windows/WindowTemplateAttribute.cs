namespace Storylamp.Game.Ui;

/// <summary>Makes a view known under the name by which the game loads it.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class WindowTemplateAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
