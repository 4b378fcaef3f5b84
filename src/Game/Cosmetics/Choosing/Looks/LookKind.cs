using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Everything that can be chosen, in the order of the shelf.</summary>
internal enum LookKind
{
    Singers,
    Drummers,
    Rivals,
    MyOwn,
    Notes,
    Stages,
    Songs,
    Health,
    Touch,
    Combo,
    Praise,
    Countdown,
    Pause,
}

internal static class LookKinds
{
    /// <summary>In the order of the kinds.</summary>
    public static readonly (Icon Icon, string English, string Place)[] All =
    [
        (Icon.Character, "Singers", "market"),
        (Icon.Drum, "Drummers", "garden"),
        (Icon.Crown, "Rivals", "depot"),
        (Icon.Palette, "My own", "garden"),
        (Icon.Star, "Notes", "theatre"),
        (Icon.Stage, "Stages", "market"),
        (Icon.Note, "Songs", "harbour"),
        (Icon.Heart, "Health", "harbour"),
        (Icon.Touch, "Touch", "gate"),
        (Icon.Flame, "Combo", "market"),
        (Icon.Chat, "Praise", "gate"),
        (Icon.Clock, "Countdown", "depot"),
        (Icon.Pause, "Pause", "harbour"),
    ];

    /// <summary>Whether the player's singer dances while things of this kind are looked at.</summary>
    public static bool HasGuest(LookKind kind) =>
        kind > LookKind.MyOwn
        && kind is not (LookKind.Notes or LookKind.Countdown or LookKind.Pause);
}
