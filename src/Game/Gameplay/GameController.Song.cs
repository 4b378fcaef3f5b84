using Lanternfall.Game.Audio;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>The song that is played and the place in it.</summary>
public partial class GameController
{
    public MusicController? musicController;

    /// <summary>The loaded stage.</summary>
    public MapData? mapData;
    public GameState gameState;

    /// <summary>No start, end or lose animation of the stage runs.</summary>
    protected internal bool isStageAnimationFinished;
    protected internal bool isGameStarted;

    public bool isPlaying() => gameState == GameState.PLAYING;

    /// <param name="startMode">0 leaves notes held back, 1 releases them, 2 does not even wait for the music.</param>
    public void startGame(int startMode)
    {
        if (!isStageAnimationFinished || startMode != 2 && musicController?.CanStartGame() != true)
            return;
        isGameStarted = true;
        if (startMode > 0)
            musicController?.SetCanGenerateNextNote(true);
    }

    /// <summary>Jumps forward. The notes in between are gone.</summary>
    public virtual void SkipTime(float seconds)
    {
        if (musicController == null)
            return;
        float time = musicController.GetCurrentTimePlay() + seconds;
        musicController.SetTimePlayMusic(time);
        musicController.SkipNoteToTime(time);
    }

    /// <summary>Jumps anywhere in the song. All notes from there on come again.</summary>
    public void SeekToTime(float time)
    {
        musicController?.SetTimePlayMusic(time);
        musicController?.DebugSeekNoteToTime(time);
    }
}
