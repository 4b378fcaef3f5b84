using System.Globalization;
using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Songs;

/// <summary>One entry of the song catalogue. The values that end in a difficulty are chosen by it.</summary>
public sealed partial class Song
{
    public const string TutorialId = "tutorial";

    /// <summary>Says much at a glance in a list of songs.</summary>
    public string name = "";

    /// <summary>The mod pack that brought the song; empty for the game's own.</summary>
    public string modId = "";
    public string modName = "";
    public string songName = "";
    public string singer = "";

    /// <summary>The catalogue's key, and the base of the names of maps and bundles.</summary>
    public string id = "";

    /// <summary>Names the chart and audio files; empty means <see cref="id"/>.</summary>
    public string fileId = "";
    public float speedMultipleEasy = 1;
    public float speedMultiple = 1;
    public float speedMultipleHard = 1;
    public float speedMultipleHell = 1;

    /// <summary>The voices have a track of their own.</summary>
    public bool hasVocal = true;
    public int week = 1;
    public string weekId = "";
    public Sprite? myCharacterIcon;
    public Sprite? opCharacterIcon;
    public Sprite? modIcon;

    /// <summary>The chart has the player's notes on the opponent's side.</summary>
    public bool isDataSwap;

    /// <summary>The stage can be chosen for other songs.</summary>
    public bool isSelectBackground = true;

    /// <summary>The song's stage ships with the game.</summary>
    public bool isIncludeInBuild = true;
    public bool isFastFollow;
    public bool isInstallTime;
    public bool isMappingNote;

    /// <summary>The notes can rise.</summary>
    public bool hasNoteUpMode = true;

    /// <summary>There is a way to play it with rising notes.</summary>
    public bool CanRise => hasNoteUpMode && !isFreePlayOnly;
    public bool isFreePlayOnly;

    /// <summary>The part that is played, in seconds; an end of 0 is that of the song.</summary>
    public float startTime;
    public float endTime;
    public bool isConvertData;

    /// <summary>Coins for clearing the song; -1 for as many as usual.</summary>
    public int numCoinBonusEasy = -1;
    public int numCoinBonusNormal = -1;
    public int numCoinBonusHard = -1;
    public int numCoinBonusHell = -1;

    /// <summary>How the unlock is offered: 0 by ads or coins, 1 by ads, 2 by coins.</summary>
    public int unlockType = 1;

    /// <summary>The price of a song that has none.</summary>
    public const int NotSold = -1;

    /// <summary>In the catalogue.</summary>
    public int numCoinUnlock = NotSold;

    /// <summary>What holds for the player, by the catalogue or by the place in the list.</summary>
    public int NumCoinUnlockRuntime;
    public List<GameMode> gameModeSkip = [];
    public SongType songType;

    /// <summary>What an advertised song leads to.</summary>
    public string songAdsUrl = "";
    public string youtubeUrl = "";
    public string tags = "";

    /// <summary>Open from the start.</summary>
    public bool unlock;
    public bool IsOnline;

    /// <summary>There is a chart.</summary>
    public bool hasSongData = true;

    /// <summary>How many adverts open the song.</summary>
    public int costAds;
    public string songNameUnicode = "";
    public string singerUnicode = "";

    /// <summary>Names of audio files to use in place of those made from <see cref="fileId"/>.</summary>
    public string audioInstPath = "";
    public string audioVoicePath = "";
    public string bfIconAssetUrl = "";
    public string opIconAssetUrl = "";
    public string musicPreviewAssetUrl = "";
    public string musicPreviewAssetBackupUrl = "";
    public SongUrlCollection songUrlCollection = new();
    public string StartAnimationPrefabId = "";

    /// <summary>Of the stage, in megabytes; 0 when nobody said.</summary>
    public float bundleFileSize;

    /// <summary>When the song came into the catalogue. Read it as <see cref="CreatedDate"/>.</summary>
    public string createdDate = "";
    public int specialMaxPPBonus;

    /// <summary>The most performance points that the song gives.</summary>
    public int maxPP;

    /// <summary>The tempo that lists show.</summary>
    public int bpm;

    public Song() { }

    public Song(
        string id,
        string fileId,
        string songName,
        string singer,
        bool unlock,
        bool isOnline,
        bool hasSongData,
        bool hasVocal
    )
    {
        this.id = id;
        this.fileId = fileId;
        this.songName = songName;
        this.singer = singer;
        this.unlock = unlock;
        IsOnline = isOnline;
        this.hasSongData = hasSongData;
        this.hasVocal = hasVocal;
        name = MakeListLabel();
    }

    /// <summary>A song whose music is in given files; without a voice file it has no vocal track.</summary>
    public Song(
        string id,
        string fileId,
        string songName,
        string singer,
        string audioInstPath,
        string audioVoicePath
    )
    {
        this.id = id;
        this.fileId = fileId;
        this.songName = songName;
        this.singer = singer;
        this.audioInstPath = audioInstPath;
        this.audioVoicePath = audioVoicePath;
        hasVocal = audioVoicePath.Length > 0;
    }

    /// <summary>
    /// What makes it the same song to play. Prices, rewards, pictures and the mod pack do not come along; the addresses
    /// are shared.
    /// </summary>
    public Song(Song other)
    {
        songName = other.songName;
        singer = other.singer;
        id = other.id;
        fileId = other.fileId;
        speedMultipleEasy = other.speedMultipleEasy;
        speedMultiple = other.speedMultiple;
        speedMultipleHard = other.speedMultipleHard;
        speedMultipleHell = other.speedMultipleHell;
        hasVocal = other.hasVocal;
        week = other.week;
        weekId = other.weekId;
        myCharacterIcon = other.myCharacterIcon;
        opCharacterIcon = other.opCharacterIcon;
        isDataSwap = other.isDataSwap;
        isSelectBackground = other.isSelectBackground;
        isIncludeInBuild = other.isIncludeInBuild;
        isFastFollow = other.isFastFollow;
        isInstallTime = other.isInstallTime;
        isMappingNote = other.isMappingNote;
        hasNoteUpMode = other.hasNoteUpMode;
        isFreePlayOnly = other.isFreePlayOnly;
        startTime = other.startTime;
        endTime = other.endTime;
        songType = other.songType;
        createdDate = other.createdDate;
        youtubeUrl = other.youtubeUrl;
        tags = other.tags;
        gameModeSkip = [.. other.gameModeSkip];
        songUrlCollection = other.songUrlCollection;
        name = MakeListLabel();
    }

    /// <summary>The chosen one, or normal while there is no level state.</summary>
    public static GameDifficulty gameDifficultMode =>
        PresentPlay.ins?.Difficulty ?? GameDifficulty.normal;

    /// <summary>The earliest date for a song that has none.</summary>
    public DateTime CreatedDate
    {
        get
        {
            if (DateTime.TryParse(createdDate, CultureInfo.InvariantCulture, out var date))
                return date;
            if (createdDate.Length > 0)
                DebugLog.LogError(
                    "Failed to parse date string in Song.CreatedDate: " + createdDate
                );
            return DateTime.MinValue;
        }
    }

    /// <summary>Among the newest songs of the catalogue.</summary>
    public bool IsNew => LevelController.ins is { } level && level.Songs.NewSince <= CreatedDate;

    /// <summary>The mod pack, else the first part of an id such as "pack_song", else the story week.</summary>
    public string ModOrWeekId =>
        modId.Length > 0 ? modId
        : id.Split('_') is [var pack, _, ..] ? pack
        : weekId;

    public string MakeListLabel()
    {
        var size = bundleFileSize > 0 ? Invariant($"{bundleFileSize}MB - ") : "";
        var mark = isIncludeInBuild ? '☑' : '☐';
        return $"{mark}{week} - {size}{songName} - {singer} - {weekId} -  - {modName} - {modId}";
    }

    public float GetSpeedMultiple(GameDifficulty difficulty) =>
        difficulty switch
        {
            GameDifficulty.easy => speedMultipleEasy,
            GameDifficulty.hard => speedMultipleHard,
            GameDifficulty.hell => speedMultipleHell,
            _ => speedMultiple,
        };

    /// <summary>-1 for as many as usual.</summary>
    public int GetCoinBonus(GameDifficulty difficulty) =>
        difficulty switch
        {
            GameDifficulty.easy => numCoinBonusEasy,
            GameDifficulty.hard => numCoinBonusHard,
            GameDifficulty.hell => numCoinBonusHell,
            _ => numCoinBonusNormal,
        };

    public bool IsGameModeSkipped(GameMode mode) => gameModeSkip.Contains(mode);

    public void LogInfo() =>
        Log.Info(
            $"id :: {id} - fileID :: {fileId} - songName :: {songName} - singer :: {singer}"
                + $" - unlock :: {unlock} - isOnline :: {IsOnline} - hasSongData :: {hasSongData}"
        );

    private static string Invariant(FormattableString text) => FormattableString.Invariant(text);
}
