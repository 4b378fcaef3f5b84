using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Duel;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Songs;

/// <summary>What became of the song that was played last.</summary>
public partial class DataTransaction : Singleton<DataTransaction>
{
    /// <summary>In percent.</summary>
    public float gameAccuracy;
    public Rating ratingLevel;

    /// <summary>How few players do better, from 1 to 99.</summary>
    public int topPercent;

    /// <summary>How clean the streak was, such as "SFC".</summary>
    public string ratingFC = "";

    /// <summary>A letter.</summary>
    public string ratingAccuracy = "";
    public SongResult gameResult = SongResult.LOSE;
    public GamePlayRecord? matchRecorder;

    /// <summary>The templates of those who sang in the place of the stage's own characters.</summary>
    public Dictionary<CharacterType, GameObject> guests = [];

    /// <summary>Whose stage the player chose for it; none on its own.</summary>
    public Song? otherStage;
    public int coinBonus;

    /// <summary>None unless two have played against each other.</summary>
    public IDuelGamePlay? twoBrawlerGamePlay;

    /// <summary>Of the last challenge.</summary>
    public FinishedSongActivity? onFinishedSongActivity;

    /// <summary>None unless the last challenge ended before its song.</summary>
    public BrokeChallengeContext? onBrokeChallengeContext;

    /// <summary>The player has them already.</summary>
    public List<GachaItemData> listGachaItemRewards = [];

    /// <summary>What the player's character makes of coins.</summary>
    public int xCoinTimes = 1;

    /// <summary>What the song added to the totals of the story; 0 until it is over.</summary>
    public int songScore;

    /// <summary>None unless the song was the last one of its week.</summary>
    public ClearedWeek? clearedWeek;

    /// <summary>Only a part of the song, or other music.</summary>
    public bool hasCustomSong;

    /// <summary>Collected in a song with food in place of notes.</summary>
    public int totalDisk;

    /// <summary>How far a run on the canal went, from 0 to 3.</summary>
    public int hopStars;

    /// <summary>Performance points.</summary>
    public int playerPP;

    /// <summary>The new best rating of a song, and what it was before.</summary>
    public Rating ratingLevelFreePlay;

    /// <inheritdoc cref="ratingLevelFreePlay"/>
    public Rating ratingLevelFreeplayBefore;
    public GameDifficulty difficultModeFreePlay;
    public string? songIdNewRatingFreePlay;

    internal Tally Tally => matchRecorder?.Tally ?? default;

    [Promised]
    public int perfectCount => Tally.Perfect;

    [Promised]
    public int goodCount => Tally.Good;

    [Promised]
    public int coolCount => Tally.Cool;

    [Promised]
    public int badCount => Tally.Bad;

    [Promised]
    public int missCount => Tally.Miss;

    public bool IsWin() => gameResult == SongResult.WIN;

    public int TotalNote() => Tally.Judged;

    /// <summary>How much was hit well enough, in percent.</summary>
    public int ClearPercent() => TotalNote() < 1 ? 0 : (Tally.Hit - Tally.Bad) * 100 / TotalNote();

    /// <summary>No song was played yet.</summary>
    public bool IsDefault() =>
        gameAccuracy == 0
        && topPercent == 0
        && TotalNote() == 0
        && ratingFC == ""
        && gameResult == SongResult.LOSE
        && coinBonus == 0
        && xCoinTimes == 1;
}
