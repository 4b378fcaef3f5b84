/*
 * Lists the stored keys that the code knows by name, each with the type of its value.
 * EnumerateBackupData joins lists built by small helpers: keys per mode for songs and weeks, then
 * belongings, the current event's keys and the refill items. The helpers take key names from the
 * other parts of the class where a constant or method exists, and otherwise spell them out, so a
 * renamed key has to change here too.
 */
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Profile;

/// <summary>Progress that has a name here. What moves to another device is all that is stored: <see cref="BackupPreferences"/>.</summary>
[Promised]
public static partial class LocalProgressStore
{
    /// <summary>A level state has to exist: its songs and its event are what counts.</summary>
    public static IEnumerable<BackupData> EnumerateBackupData()
    {
        // With 2 modes and 3 listed songs in 2 weeks, this part gives 2 * (3 * 2 + 2 * 2) = 20
        // keys. Song and week keys are built while the caller enumerates; the event's keys are
        // built during the call.
        var level = LevelController.ins!;
        return Enum.GetValues<GameMode>()
            .SelectMany(mode => SongKeys(level, mode).Concat(WeekKeys(level, mode)))
            .Select(Number)
            .Concat(Belongings())
            .Concat(EventKeys(level).Select(Number))
            .Concat([
                Number(ItemKey("energy")),
                Number(ItemKey("gacha_ticket")),
                Number(GachaItemKey("gacha_ticket")),
            ]);
    }

    private static IEnumerable<string> SongKeys(LevelController level, GameMode mode) =>
        level.Songs.Listed.SelectMany(song =>
            new[] { UnlockKey(mode, song.id), HighScoreKey(mode, song.id) }
        );

    /// <summary>
    /// Several songs share a week, so without Distinct its two keys would come once per song.
    /// </summary>
    private static IEnumerable<string> WeekKeys(LevelController level, GameMode mode) =>
        level
            .Songs.Listed.Select(song => song.weekId)
            .Distinct()
            .SelectMany(week =>
                new[] { $"WeekUnlock-{week}-{mode}", $"WeekComplete-{week}-{mode}" }
            );

    private static IEnumerable<BackupData> Belongings() =>
        [
            Number(CoinKey),
            Number(GemKey),
            Number(AvatarKey),
            Text(FrameKey),
            Text(FramesKey),
            .. Enum.GetValues<BoostItemKind>().Select(kind => Number(BoostItemKey(kind))),
        ];

    /// <summary>
    /// An empty EventId means that no event is on, and gives no keys. The names must match those
    /// that the event methods read and write.
    /// </summary>
    private static IEnumerable<string> EventKeys(LevelController level) =>
        level.Play.EventId.Length == 0
            ? []
            :
            [
                "EventPoint-" + level.Play.EventId,
                "EventRank-" + level.Play.EventId,
                "IsClaimEventReward-" + level.Play.EventId,
                "EventRewardClaimed-" + level.Play.EventId,
            ];

    private static BackupData Number(string key) => BackupData.Create(key, TypeCode.Int32);

    private static BackupData Text(string key) => BackupData.Create(key, TypeCode.String);
}
