using Lanternfall.Game.Achievements;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// What becomes of a song: what is kept of it, what it brings the player, and where he sees that. Ways to play with a result
/// of their own bring their own kind.
/// </summary>
internal class SongOutcome(GameController game)
{
    /// <summary>A part of a song earns as much as there is to sing in it.</summary>
    public virtual float EarnedShare => IsPart ? game.musicController?.PlayedShare ?? 0 : 1;

    protected GameController Game => game;

    protected static DataTransaction Last => DataTransaction.Instance;

    /// <summary>Songs that play themselves, songs for practice and parts of songs without any note earn nothing.</summary>
    private static bool IsForNothing =>
        PresentPlay.ins is { Start.PlaysItself: true } or { IsPractice: true }
        || Last.TotalNote() == 0;

    private static bool IsPart => PresentPlay.ins?.IsPart == true;

    /// <summary>The song is won, and its stage has closed.</summary>
    public virtual void GoOnFromWin() => GoToResult(SongResult.WIN);

    /// <summary>A won song was settled before its stage closed, any other is settled now.</summary>
    public virtual void GoToResult(SongResult result)
    {
        if (game.LastWords.LeadHome)
        {
            game.LoadScene(SceneController.SCENE_HOME);
            return;
        }
        if (result != SongResult.WIN)
            game.World.Preferences.SaveTogether(() => Settle(result));
        game.LoadScene(SceneController.SCENE_GAME_RESULT);
    }

    /// <summary>Settles what the result screen shows, and what the player gets.</summary>
    public virtual void Settle(SongResult result)
    {
        Keep(result);
        var record = game.PlayRecord;
        Last.gameAccuracy = record.accuracy;
        Last.topPercent = record.topPercent;
        Last.ratingFC = record.Tally.FullComboRating;
        Last.ratingAccuracy = record.Tally.Rating;
        Last.ratingLevel = Rate(result);
        KeepRating();
        Pay(result);
        var level = LevelController.ins;
        bool isWeekOver = Last.IsWin() && level?.Play.EndsWeek == true;
        Last.clearedWeek = isWeekOver ? ClearedWeek.Settle(level!) : null;
        Last.playerPP = game.RankingPoints.Earn(result);
        // Only an event that gathers points takes them.
        if (Last.playerPP > 0)
            level?.eventService.AddEventPoints(level.Play.EventId, game.songID, Last.playerPP);
        CountForGoals(result);
    }

    /// <summary>How the song has ended, and how its notes were hit.</summary>
    public void Keep(SongResult result)
    {
        FillRecord();
        game.PlayRecord.isWin = result == SongResult.WIN;
        (Last.gameResult, Last.matchRecorder) = (result, game.PlayRecord);
        Last.hasCustomSong = game.StageChoice.IsCustomPlay;
    }

    /// <summary>Brings the record of the play up to date.</summary>
    public void FillRecord()
    {
        var record = game.PlayRecord;
        if (PresentPlay.ins is { } play)
        {
            record.gameMode = play.Mode;
            record.isClearWeek = play.EndsWeek;
            record.isTryWeek = play.Start.IsTryWeek;
        }
        record.accuracy = record.Tally.Accuracy;
        record.topPercent = game.Score.TopPercent;
        record.date = game.World.Device.Now;
    }

    /// <summary>For who hears of a song before its result is shown.</summary>
    public void RecordFinished()
    {
        FillRecord();
        TellFinished();
    }

    /// <summary>Once for each play. Who plays the song again loses it.</summary>
    public void CountScore()
    {
        int points = game.Score.Points;
        Last.songScore = points;
        LevelController.ins?.Score.Add(points, game.StageChoice.IsCustomPlay);
    }

    public virtual void CountForGoals(SongResult result) =>
        AchievementEventHandler.Count(
            result == SongResult.WIN
                ? new FinishedSongActivity(game.PlayRecord)
                : new LostSongActivity(game.PlayRecord)
        );

    public virtual void TellFinished()
    {
        DebugLog.Log("PushFinishedGameActivity: " + game.PlayRecord);
        GameActivityCenter.Instance.PushActivity(new FinishedSongActivity(game.PlayRecord));
    }

    public virtual void TellLost()
    {
        FillRecord();
        game.PlayRecord.isWin = false;
        GameActivityCenter.Instance.PushActivity(new LostSongActivity(game.PlayRecord));
    }

    public virtual void Pay(SongResult result)
    {
        if (GameConfig.IS_COIN_SYSTEM_ENABLED == 0)
            return;
        int coins = IsForNothing ? 0 : CoinsFor(result);
        Last.coinBonus = coins;
        if (IsForNothing)
            return;
        game.World.Preferences.SaveTogether(() =>
        {
            Balance.Add(CurrencyType.Coin, coins);
            SongGifts.Grant(game, result);
        });
    }

    public virtual int CoinsFor(SongResult result)
    {
        Last.xCoinTimes = 1;
        if (result != SongResult.WIN || PresentPlay.ins is not { } play)
            return 0;
        int coins = play.GetCoins(UsualCoins(play.Difficulty));
        int times = game.mapData?.myPlayer?.characterResource?.CoinMultiplier ?? 1;
        Last.xCoinTimes = times;
        coins *= times;
        return (int)(GameConfig.REWARD_COIN_BOOST_RATIO * coins * EarnedShare);
    }

    /// <summary>For songs that do not say themselves what they pay.</summary>
    public virtual int UsualCoins(GameDifficulty difficulty) =>
        difficulty switch
        {
            GameDifficulty.easy => GameConfig.NUM_COIN_BONUS_EACH_SONG_EASY,
            GameDifficulty.hard => GameConfig.NUM_COIN_BONUS_EACH_SONG_HARD,
            GameDifficulty.hell => GameConfig.NUM_COIN_BONUS_EACH_SONG_HELL,
            _ => GameConfig.NUM_COIN_BONUS_EACH_SONG,
        };

    private static Rating Rate(SongResult result) =>
        IsForNothing || IsPart ? Rating.None
        : result != SongResult.WIN ? Rating.Bad
        : Last.ClearPercent() switch
        {
            >= 100 => Last.ratingFC == "SFC" ? Rating.PerfectGold : Rating.Perfect,
            >= 90 => Rating.Excellent,
            >= 70 => Rating.Great,
            >= 50 => Rating.Good,
            _ => Rating.Bad,
        };

    private void KeepRating()
    {
        if (IsPart || PresentPlay.ins is not { } play)
            return;
        var (song, difficulty, mode) = (game.songID, play.Difficulty, play.Mode);
        int before = LocalProgressStore.GetRating(song, difficulty, mode);
        bool isBetter = LocalProgressStore.SetRatingIfHigher(
            song,
            difficulty,
            (int)Last.ratingLevel,
            mode
        );
        if (!isBetter || game.StageChoice.IsCustomPlay)
            return;
        Last.ratingLevelFreePlay = Last.ratingLevel;
        Last.ratingLevelFreeplayBefore = (Rating)before;
        Last.difficultModeFreePlay = difficulty;
        Last.songIdNewRatingFreePlay = song;
    }
}
