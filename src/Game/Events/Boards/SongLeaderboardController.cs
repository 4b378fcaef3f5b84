using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Events;

/// <summary>Shows the best players of a song.</summary>
public partial class SongLeaderboardController : Component
{
    public static bool IsSongLeaderboardEnable =>
        GameConfig.IS_ENABLE_SONG_LEADERBOARD >= 1 && GameConfig.IS_CALL_API_REQUEST > 0;
}
