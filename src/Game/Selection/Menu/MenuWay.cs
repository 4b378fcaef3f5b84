using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>Something that the menu leads to.</summary>
internal sealed record MenuWay(
    Icon Icon,
    Skin Skin,
    string English,
    Action<ModeSelectController> Go
)
{
    /// <summary>The way to play, if it is one.</summary>
    public GameMode? Mode { get; init; }

    /// <summary>Something waits there for the player. Asked for about once a second.</summary>
    public Func<bool>? IsWaiting { get; init; }

    /// <summary>Whether it is there at all. Asked for when the menu is built, and by tiles whenever they are opened.</summary>
    public Func<bool>? IsOffered { get; init; }

    /// <summary>Keeps the way closed until the player is far enough in the story.</summary>
    public Func<ModeLocker>? Locker { get; init; }
}
