using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

internal static class SongProgress
{
    /// <summary>How much of the running song is sung, from 0 to 1.</summary>
    public static float Part =>
        GameStatic.Game?.musicController is { PlayedLength: > 0 } clock
            ? (clock.GetCurrentTimePlay() - clock.currentSong.startTime) / clock.PlayedLength
            : 0;
}
