using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// The clock of a running song. Its time is that of the music as it is heard: beats, notes and everybody who asks go by it.
/// </summary>
public partial class MusicController : BPMTick
{
    /// <summary>The scene's own, until a stage with a film brings another one.</summary>
    public MusicPlayer? musicPlayer;

    protected internal GameController? gameController;

    /// <summary>A copy of the catalogue's entry, with the part that is really played.</summary>
    protected internal Song currentSong = new();

    protected internal int maxNoteBonus;
    protected internal int limitRound;

    /// <summary>Of the loaded music, in seconds.</summary>
    protected float totalTimePlay;

    private bool canStartGame;
    private bool canGenerateNextNote = true;

    /// <summary>The catalogue's entry, whose vocal flag is the stage's until the clock is disposed.</summary>
    private Song? catalogueSong;
    private bool catalogueHasVocal;

    public virtual void Init(Song song, GameController gameController)
    {
        song.LogInfo();
        this.gameController = gameController;
        currentSong = new Song(song);
        ApplyCustomTimeRange(song);
        resetData();
        PrepareChart(song);
        limitRound = 10;
        TakeTempo(levelData!);
        if (gameController.mapData?.videoPlayer is { } film)
            musicPlayer =
                film.Get<YoutubeVideoPlayer>() ?? (MusicPlayer)GameObject.Add<MusicVideoPlayer>();
    }

    /// <summary>Reads the chart beside the game, so that <see cref="Init"/> holds up no frame for a long one.</summary>
    public virtual IEnumerator ReadChart(Song song, MapData stage) =>
        GameObject.GetOrAdd<LevelData>().ReadAhead(ChartOf(song), stage);

    /// <summary>For a chart that is loaded already, maybe played before.</summary>
    public void InitCloudSong(LevelData chart, GameController gameController)
    {
        levelData = chart;
        this.gameController = gameController;
        currentSong = chart.GetSong();
        currentSong.LogInfo();
        foreach (var note in chart.boxes)
            note.isGenerate = false;
        resetData();
        limitRound = 10;
        maxNoteBonus = BonusNotesIn(chart);
        TakeTempo(chart);
    }

    /// <summary>Starts the game when the music is there.</summary>
    public virtual void LoadMusic(Song song)
    {
        DebugLog.Log("StartLoadMusic :: " + Clock.GameTime);
        if (musicPlayer == null)
            return;
        Unsubscribe();
        musicPlayer.onLoadMusicCompleted += OnMusicLoaded;
        musicPlayer.onLoadMusicError += OnMusicLoadError;
        if (PresentPlay.ins?.Mode == GameMode.Cloud)
            musicPlayer.LoadCloudSongAudio(song);
        else if (PresentPlay.ins?.Start.OwnMusic is { } clip)
            musicPlayer.LoadSongAudio(song, clip);
        else
            musicPlayer.LoadSongAudio(song, gameController?.mapData);
    }

    public void Dispose()
    {
        Unsubscribe();
        musicPlayer?.Dispose();
        ReturnVocalFlag();
    }

    public virtual void resetData()
    {
        currentNoteIndex = 0;
        canStartGame = false;
        canGenerateNextNote = true;
        DebugLog.Log("Reset music controller");
    }

    /// <summary>The music is loaded.</summary>
    public virtual bool CanStartGame() => canStartGame;

    public virtual void SetCanStartGame(bool can) => canStartGame = can;

    /// <summary>The player may have chosen a part of the song.</summary>
    protected virtual void ApplyCustomTimeRange(Song song)
    {
        var play = PresentPlay.ins;
        currentSong.startTime = play?.Start.From >= 1 ? play.Start.From : song.startTime;
        currentSong.endTime =
            play?.Start.To > Math.Max(0, currentSong.startTime) ? play.Start.To : song.endTime;
    }

    protected virtual void PrepareChart(Song song)
    {
        var stage = gameController?.mapData;
        levelData = GameObject.GetOrAdd<LevelData>();
        levelData.Init(song.id, ChartOf(song), stage);
        maxNoteBonus = BonusNotesIn(levelData);
        if (stage is { HasVoicePlayer: true })
            PrepareVoices(stage, levelData);
        ReturnVocalFlag();
        catalogueSong = song;
        catalogueHasVocal = song.hasVocal;
        song.hasVocal = stage is { musicVoice: not null, HasBothVoicePlayer: false };
    }

    protected virtual void OnMusicLoaded()
    {
        canStartGame = true;
        canGenerateNextNote = true;
        totalTimePlay = musicPlayer!.GetLength();
        if (totalTimePlay <= currentSong.startTime)
            currentSong.startTime = 0;
        if (totalTimePlay < currentSong.endTime)
            currentSong.endTime = totalTimePlay;
        float start = gameController?.Turned.Before?.Time ?? currentSong.startTime;
        if (start > 0)
            gameController?.SkipTime(start);
        DebugLog.Log("SongAudioLoadFinished");
        DebugLog.Log($"totalTime :: {totalTimePlay} -- startTime :: {musicPlayer.GetTime()}");
        gameController?.startGame(1);
        preMusicBeatIndex = 0;
        beatIndex = 0;
    }

    protected void TakeTempo(LevelData chart)
    {
        bpm = chart.PlayedBpm;
        timePerBeat = chart.TimePerBeat;
    }

    protected static string ChartOf(Song song) =>
        song.GetFileId() + PresentPlay.ins?.Difficulty.GetEnding();

    protected static int BonusNotesIn(LevelData chart) =>
        chart.numNote * GameController.NUMBER_NOTE_BONUS / GameController.TOTAL_NOTE_ABS_PER_SONG;

    private void OnMusicLoadError()
    {
        Log.Error("SongAudioLoadError");
        SceneController.DownloadSongFailPopup(currentSong);
    }

    private void Unsubscribe()
    {
        if (musicPlayer == null)
            return;
        musicPlayer.onLoadMusicCompleted -= OnMusicLoaded;
        musicPlayer.onLoadMusicError -= OnMusicLoadError;
    }

    private void ReturnVocalFlag()
    {
        if (catalogueSong != null)
            catalogueSong.hasVocal = catalogueHasVocal;
        catalogueSong = null;
    }
}
