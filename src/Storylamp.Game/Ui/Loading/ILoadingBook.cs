using Avalonia.Media;

namespace Storylamp.Game.Ui;

/// <summary>What the chapter loading screen shows of a book.</summary>
public interface ILoadingBook
{
    string GetFullId();

    /// <summary>The picture shown while the book loads; null until it is there.</summary>
    IImage? loadingCover { get; }
}
