using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// Where the music comes from. Every load ends in one event: all tracks are there, or one of them cannot be had.
/// </summary>
public partial class MusicPlayer
{
    private Song? song;
    private bool isLoadReported;
    private Routine? loading;

    /// <summary>The clips were read for this player, so it lets go of them.</summary>
    private bool ownsClips;

    public event Action? onLoadMusicCompleted;
    public event Action? onLoadMusicError;

    private bool HasVocal => song is { hasVocal: true };

    /// <summary>Plays a clip of the player's own in place of the song's music; it has no voices.</summary>
    public virtual void LoadSongAudio(Song song, AudioClip clip)
    {
        Begin(song);
        song.hasVocal = false;
        instSource.clip = clip;
        CheckLoadComplete();
    }

    /// <summary>Plays what the stage brings with it, else the song's files.</summary>
    public virtual void LoadSongAudio(Song song, MapData? stage)
    {
        Begin(song);
        if (stage?.musicInst is { } inst)
        {
            instSource.clip = inst;
            voiceSource.clip = HasVocal ? stage.musicVoice : null;
            loading = StartRoutine(CheckLoadNextStep());
        }
        else
            LoadFiles(MusicFiles.Find);
    }

    /// <summary>The files may lie anywhere in the folder of cloud songs.</summary>
    public virtual void LoadCloudSongAudio(Song song)
    {
        Begin(song);
        LoadFiles(song.HasAudioInstPath ? MusicFiles.FindCloudFile : MusicFiles.Find);
    }

    /// <summary>Lets go of music that was loaded for this player.</summary>
    public void Dispose()
    {
        if (!ownsClips)
            return;
        instSource.Stop();
        voiceSource.Stop();
        instSource.clip = voiceSource.clip = null;
    }

    protected virtual bool IsReady() =>
        song != null && instSource.clip != null && (!HasVocal || voiceSource.clip != null);

    protected virtual void CheckLoadComplete()
    {
        DebugLog.Log(
            "Load song complete "
                + (instSource.clip != null ? " audio 1 " : " ")
                + (voiceSource.clip != null ? " audio 2" : "")
        );
        if (isLoadReported || !IsReady())
            return;
        isLoadReported = true;
        onLoadMusicCompleted?.Invoke();
    }

    /// <summary>What is still on its way for the last song does not count any more.</summary>
    protected void Begin(Song song)
    {
        loading?.Stop();
        this.song = song;
        isLoadReported = false;
        ownsClips = false;
    }

    private IEnumerator CheckLoadNextStep()
    {
        yield return Wait.FixedStep;
        CheckLoadComplete();
    }

    private void LoadFiles(Func<string, string?> find) =>
        loading = StartRoutine(
            LoadFiles(
                find(song!.GetInstAudioName()),
                HasVocal ? find(song.GetVoiceAudioName()) : null
            )
        );

    private IEnumerator LoadFiles(string? instFile, string? voiceFile)
    {
        var inst = Load(instFile);
        var voice = Load(voiceFile);
        while (!inst.IsCompleted || !voice.IsCompleted)
            yield return null;
        instSource.clip = inst.Result;
        voiceSource.clip = voice.Result;
        ownsClips = true;
        if (inst.Result == null)
            MusicFiles.DropDownloaded(instFile);
        if (voice.Result == null)
            MusicFiles.DropDownloaded(voiceFile);
        if (IsReady())
            CheckLoadComplete();
        else
            onLoadMusicError?.Invoke();
    }

    private Task<AudioClip?> Load(string? file)
    {
        DebugLog.Log("load from directory :: path :: " + file);
        return file == null
            ? Task.FromResult<AudioClip?>(null)
            : World.Resources.Read(() => AudioClip.Load(file));
    }
}
