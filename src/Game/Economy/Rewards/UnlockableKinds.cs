/*
 * Lists what a reward can unlock: stages, music and weeks are gathered here from the current
 * LevelController, and any other reward type is passed on to Looks. Unlockable.Choose and
 * Unlockable.IsAnyLeft call Find and then pick from its list by id or by chance. The lists
 * therefore keep things the player already has, marked as not new. They are built afresh on each
 * call, so IsNew tells how things stood at that moment.
 */
using Lanternfall.Engine;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Economy;

/// <summary>Finds all that a kind of reward can unlock.</summary>
internal static class UnlockableKinds
{
    static UnlockableKinds() => ProcessState.OnReset(() => Looks = null!);

    /// <summary>
    /// Must be set before Find meets a type it has no case for; it is null at the start and again
    /// after each reset, and calling it then throws.
    /// </summary>
    public static ILooksToWin Looks { get; set; } = null!;

    public static List<Unlockable> Find(IRewardInfo reward) =>
        reward.RewardType switch
        {
            RewardType.UNLOCK_BACKGROUND => FindForSongs(reward, GameConfig.CUSTOM_MAP_ENABLE),
            RewardType.UNLOCK_MUSIC_SONG => FindForSongs(reward, GameConfig.CUSTOM_SONG_ENABLE),
            RewardType.UNLOCK_WEEK => FindWeeks(),
            var type => Looks.Find(type),
        };

    /// <summary>
    /// Players choose other stages and other music for a song. Where they can choose only one of the two, rewards of both
    /// kinds give that one.
    /// </summary>
    /// <param name="wanted">The setting under which the reward's own kind is the only one.</param>
    private static List<Unlockable> FindForSongs(IRewardInfo reward, int wanted)
    {
        int setting = GameConfig.CUSTOM_MAP_OR_SONG_ENABLE;
        // With ENABLE_ALL each reward keeps its own kind. With CUSTOM_SONG_ENABLE a background
        // reward ends in FindMusic, yet its popup still carries the background type, since the
        // reward's own type is passed on. A setting that matches neither gives an empty list.
        return (setting == GameConfig.ENABLE_ALL ? wanted : setting) switch
        {
            GameConfig.CUSTOM_MAP_ENABLE => FindStages(reward.RewardType),
            GameConfig.CUSTOM_SONG_ENABLE => FindMusic(reward),
            _ => [],
        };
    }

    private static List<Unlockable> FindStages(RewardType type)
    {
        var news = "You are unlocked the background of song: {0}".Translated();
        var songs = LevelController.ins?.Catalogue.Main?.listSong.Where(song =>
            song.isSelectBackground
        );
        // Without a level controller or a main list this is empty rather than an error. An id with
        // "default-" anywhere in it is left out of the draw, but a reward that names it still
        // finds it.
        return
        [
            .. (songs ?? []).Select(song =>
                Unlockable.Thing(
                    "MAP-",
                    song.id,
                    !song.id.Contains("default-"),
                    Tell(type, news, song),
                    "REWARD UNLOCK Background :: "
                )
            ),
        ];
    }

    /// <summary>All songs where chance decides. A reward for a certain song gives no music that has no stage.</summary>
    private static List<Unlockable> FindMusic(IRewardInfo reward)
    {
        var news = "You are unlocked the custom music of song: {0}".Translated();
        // If the named song has no selectable stage, the filter drops it, so Unlockable.Choose
        // finds no such id and draws reward.Num of the remaining songs by chance.
        bool isAny = reward.SpecialRewardId == "";
        var songs = LevelController.ins?.Catalogue.Main?.listSong.Where(song =>
            isAny || song.isSelectBackground
        );
        return
        [
            .. (songs ?? []).Select(song =>
                Unlockable.Thing(
                    "SONG-",
                    song.id,
                    isOffered: true,
                    Tell(reward.RewardType, news, song),
                    "REWARD UNLOCK Music Song :: "
                )
            ),
        ];
    }

    private static List<Unlockable> FindWeeks()
    {
        if (LevelController.ins is not { } level)
            return [];
        var news = "You are unlocked the week {0}".Translated();
        return level.Catalogue.Weeks.ConvertAll(week =>
        {
            // Serves as both IsNew and IsOffered, so a week that is not open yet can come up by
            // chance. Weeks are built without Unlockable.Thing because they are stored by
            // SetWeekUnlock and not under a prefix.
            bool isNew = !level.Story.IsOpen(GameMode.StoryMode, week.week);
            return new Unlockable(
                week.weekId,
                isNew,
                isNew,
                () => LocalProgressStore.SetWeekUnlock(GameMode.StoryMode, week.weekId, 1),
                Tell(RewardType.UNLOCK_WEEK, news, week.weekName),
                "REWARD UNLOCK WEEK :: " + week.weekId
            );
        });
    }

    private static RewardPopupEntry Tell(RewardType type, string news, Song song) =>
        Tell(type, news, song.songName) with
        {
            icon = SongPictures.CoverOf(song),
        };

    /// <summary>
    /// Fills {0} only after the sentence was translated, so a translation has to keep that
    /// placeholder or the name is lost.
    /// </summary>
    private static RewardPopupEntry Tell(RewardType type, string news, string name) =>
        new() { rewardType = type, message = string.Format(news, name) };
}
