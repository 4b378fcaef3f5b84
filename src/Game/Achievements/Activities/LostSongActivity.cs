/*
 * Carries the record of a lost song as news that is dropped when no handler accepts it.
 */
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.Achievements;

public sealed class LostSongActivity(GamePlayRecord record) : ActivityMessage
{
    public GamePlayRecord Record => record;

    public override bool DropWhenUnhandled => true;

    public override IActivityContext CreateContext() => new SongPlayContext(record);
}
