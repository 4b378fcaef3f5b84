/*
 * Settles a finished song: FillResultData writes outcome, ratings, coins and ranking points into
 * the shared DataTransaction and finally reports to the achievements. Its steps build on each
 * other, as later ones read what earlier ones stored in DataTransaction and PlayRecord.
 * IsForNothing and IsPart decide along the way whether a song earns coins, a rating or only a
 * share. Coins are added to the balance on each call, so a song should pass through here once.
 */
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>What the result screen shows, and what the player gets.</summary>
public partial class GameController
{
    public virtual void FillResultData(SongResult result)
    {
        // Has to come first: it refreshes PlayRecord, from which accuracy and top percent are
        // copied below.
        KeepOutcome(result);
        var last = DataTransaction.Instance;
        last.gameAccuracy = PlayRecord.accuracy;
        last.topPercent = PlayRecord.topPercent;
        last.ratingFC = Score.Tally.FullComboRating;
        last.ratingAccuracy = Score.Tally.Rating;
        // Rate reads ratingFC from the same object, so that must be set before.
        last.ratingLevel = Rate(result, last);
        KeepRating(last);
        GrantSongCoins(result);
        var level = LevelController.ins;
        bool isWeekOver = last.IsWin() && level?.IsClearWeek() == true;
        last.clearedWeek = isWeekOver ? ClearedWeek.Settle(level!) : null;
        ComputePlayerPP(result);
        // Only an event that gathers points takes them.
        if (last.playerPP > 0)
            level?.eventService.AddEventPoints(level.eventId, songID, last.playerPP);
        CountForGoals(result);
    }

    public virtual void CountForGoals(SongResult result) =>
        AchievementEventHandler.Count(
            result == SongResult.WIN
                ? new FinishedSongActivity(PlayRecord)
                : new LostSongActivity(PlayRecord)
        );

    /// <summary>How the song has ended, and how its notes were hit.</summary>
    internal void KeepOutcome(SongResult result)
    {
        FillGameRecord();
        PlayRecord.isWin = result == SongResult.WIN;
        var last = DataTransaction.Instance;
        (last.gameResult, last.matchRecorder) = (result, PlayRecord);
        last.hasCustomSong = StageChoice.IsCustomPlay;
    }

    public virtual void GrantSongCoins(SongResult result)
    {
        if (GameConfig.IS_COIN_SYSTEM_ENABLED == 0)
            return;
        // A song that earns nothing still writes 0, so the bonus of an earlier song does not
        // linger.
        int coins = IsForNothing ? 0 : GetSongCoinBonus(result);
        DataTransaction.Instance.coinBonus = coins;
        if (IsForNothing)
            return;
        World.Preferences.SaveTogether(() =>
        {
            Balance.Add(CurrencyType.Coin, coins);
            GrantGachaRewards(result);
        });
    }

    public virtual int GetSongCoinBonus(SongResult result)
    {
        // Reset before the early return, so a loss does not keep the multiplier of an earlier win.
        DataTransaction.Instance.xCoinTimes = 1;
        if (result != SongResult.WIN || LevelController.ins is not { } level)
            return 0;
        int coins = level.GetSongCoins(GetDefaultCoinBonus(level.gameDifficultMode));
        int times = mapData?.myPlayer?.characterResource?.CoinMultiplier ?? 1;
        DataTransaction.Instance.xCoinTimes = times;
        coins *= times;
        // The cast drops the fraction: 75 coins, doubled by the character, at a boost of 1 and a
        // share of 0.25 make 37.5, paid as 37.
        return (int)(GameConfig.REWARD_COIN_BOOST_RATIO * coins * EarnedShare);
    }

    public virtual int GetDefaultCoinBonus(GameDifficulty difficulty) =>
        difficulty switch
        {
            GameDifficulty.easy => GameConfig.NUM_COIN_BONUS_EACH_SONG_EASY,
            GameDifficulty.hard => GameConfig.NUM_COIN_BONUS_EACH_SONG_HARD,
            GameDifficulty.hell => GameConfig.NUM_COIN_BONUS_EACH_SONG_HELL,
            _ => GameConfig.NUM_COIN_BONUS_EACH_SONG,
        };

    /// <summary>Songs that play themselves, songs for practice and parts of songs without any note earn nothing.</summary>
    private static bool IsForNothing =>
        LevelController.ins is { isBotPlay: true }
        || LevelController.ins?.IsPracticeMode() == true
        || DataTransaction.Instance.TotalNote() == 0;

    /// <summary>A part of a song earns as much as there is to sing in it.</summary>
    protected virtual float EarnedShare => IsPart ? musicController?.PlayedShare ?? 0 : 1;

    /// <summary>
    /// Without a level the song counts as a whole one.
    /// </summary>
    private static bool IsPart => LevelController.ins?.IsPartOfSong == true;

    /// <summary>
    /// The first match wins: None for unpaid songs and parts even when lost, then Bad for a loss. A
    /// win at 95 percent is Excellent, at 89 Great, below 50 Bad; at 100 only "SFC" turns Perfect
    /// into PerfectGold.
    /// </summary>
    private static Rating Rate(SongResult result, DataTransaction last) =>
        IsForNothing || IsPart ? Rating.None
        : result != SongResult.WIN ? Rating.Bad
        : last.ClearPercent() switch
        {
            >= 100 => last.ratingFC == "SFC" ? Rating.PerfectGold : Rating.Perfect,
            >= 90 => Rating.Excellent,
            >= 70 => Rating.Great,
            >= 50 => Rating.Good,
            _ => Rating.Bad,
        };

    private void KeepRating(DataTransaction last)
    {
        // Part of a song must not touch the rating stored for the whole.
        if (IsPart || LevelController.ins is not { } level)
            return;
        var (difficulty, mode) = (level.gameDifficultMode, level.gameMode);
        // Read before SetRatingIfHigher, which may replace the stored value; the old one is still
        // needed below.
        int before = LocalProgressStore.GetRating(songID, difficulty, mode);
        bool isBetter = LocalProgressStore.SetRatingIfHigher(
            songID,
            difficulty,
            (int)last.ratingLevel,
            mode
        );
        // A custom play can raise the stored rating, but the free play fields stay unchanged.
        if (!isBetter || StageChoice.IsCustomPlay)
            return;
        last.ratingLevelFreePlay = last.ratingLevel;
        last.ratingLevelFreeplayBefore = (Rating)before;
        last.difficultModeFreePlay = difficulty;
        last.songIdNewRatingFreePlay = songID;
    }
}
