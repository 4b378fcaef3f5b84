/*
 * Wraps a song's record in a SongPlayContext, the same kind that LostSongActivity gives.
 */
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.Achievements;

/// <summary>A song was won.</summary>
public sealed class FinishedSongActivity(GamePlayRecord record) : ActivityMessage
{
    public GamePlayRecord Record => record;

    public override IActivityContext CreateContext() => new SongPlayContext(record);
}
