using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Gameplay;

/// <summary>How a play begins and ends with its scene.</summary>
public partial class GameController
{
    internal GameState gameState;

    /// <summary>The song may start as soon as the countdown is over.</summary>
    internal bool isGameStarted;

    /// <summary>No opening, ending or lose animation of the stage runs.</summary>
    internal bool isStageAnimationFinished;

    /// <summary>Only a part of the song, or other music: earns no performance points.</summary>
    internal bool isCustomPlay;

    /// <summary>The chart has the player's notes on the opponent's side.</summary>
    internal bool isSongDataSwapped;
    internal SceneLoad? nextSceneLoad;

    public virtual GamePlayRecord PlayRecord { get; set; } = new();

    public bool isPlaying() => gameState == GameState.PLAYING;

    public bool isPreparing() => gameState == GameState.PREPARING;

    public virtual void initGame(Song song, string text, int number) { }

    /// <summary>Starts the countdown, once the stage and the music are ready.</summary>
    /// <param name="startMode">0 leaves notes held back, 1 releases them, 2 does not even wait for the music.</param>
    public void startGame(int startMode)
    {
        if (!isStageAnimationFinished || startMode != 2 && musicController?.CanStartGame() != true)
            return;
        isGameStarted = true;
        if (startMode > 0)
            musicController?.SetCanGenerateNextNote(true);
    }

    public virtual void LoadConfig() { }

    public virtual GamePlayRecord CreateGamePlayRecord(
        string songId,
        int week,
        string weekId,
        GameDifficulty difficulty
    ) =>
        new()
        {
            songId = songId,
            week = week,
            weekId = weekId,
            difficulty = difficulty,
        };

    /// <summary>Lets go of downloaded stages that this play does not need.</summary>
    public virtual void UnloadOtherAssets() { }

    public virtual void OnAudioOutputChanged(bool deviceWasChanged) { }
}
