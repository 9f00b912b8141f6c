/*
 * Selects the resource that SetIcon draws; any value but Book and Chapter gives LampIcon.
 */
namespace Storylamp.Game.Ui;

public enum CustomMessageIcon
{
    Default = 0,
    Book = 1,
    Chapter = 2,
}
