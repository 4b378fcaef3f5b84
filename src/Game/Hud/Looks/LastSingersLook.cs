using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Hud;

/// <summary>All who sang the last song, side by side: the player's singer large and happy, in the middle.</summary>
internal static class LastSingersLook
{
    private const float Apart = 84;

    /// <param name="anchor">The edge from which <paramref name="ground"/> is counted.</param>
    /// <param name="size">Of the player's singer, as for a <see cref="Dancer"/>.</param>
    /// <returns>The one whom he sang against.</returns>
    public static Dancer? AddLastSingers(
        this GameObject stage,
        Vector2 anchor,
        float ground,
        float size
    )
    {
        var (own, other) = (CharacterType.Boyfriend, CharacterType.Opponent);
        if (MapData.IsSwapped)
            (own, other) = (other, own);
        Add(CharacterType.Girlfriend, -1.02f, 0.68f)?.Cheer();
        var rival = Add(other, 1.02f, 0.78f);
        Add(own, -0.08f, 1)?.Cheer();
        return rival;

        Dancer? Add(CharacterType role, float place, float share) =>
            LastSingers.Find(role) is { } singer
                ? stage
                    .AddGuestOnStage(singer, size * share)
                    .At(anchor, place * size * Apart, ground)
                : null;
    }
}
