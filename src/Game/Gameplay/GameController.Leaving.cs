using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Gameplay;

/// <summary>The ways to another song, to the same one again, or back to the menus.</summary>
public partial class GameController
{
    internal SceneLoad? nextSceneLoad;

    public virtual void NextLevel() { }

    /// <summary>None after the last one.</summary>
    public virtual Song? GetNextSong() => null;

    /// <summary>Loads the scene of the next song in the background and holds it back.</summary>
    public virtual void StartLoadNextLevel() { }

    /// <summary>Enters the scene that <see cref="StartLoadNextLevel"/> holds back, with the same song.</summary>
    public void ReplayLevel() { }

    public virtual void GoToHome() => World.Scenes.Load(SCENE_HOME);

    public virtual IEnumerator ReturnToMenu()
    {
        yield break;
    }

    /// <summary>Everything that a song counts starts from 0.</summary>
    public virtual void ResetGame()
    {
        resetSpeed();
        ResetNotes(destroy: true);
        LocalProgressStore.IncreaseNumberTimePlaySong();
        isFocusLocked = false;
        passedPlayerBoxCount = score = comboCount = 0;
        missCount = perfectCount = goodCount = coolCount = badCount = 0;
        DataTransaction.Instance.songScore = 0;
    }

    /// <param name="destroy">Do not even keep the boxes for later.</param>
    public virtual void ResetNotes(bool destroy)
    {
        foreach (var pool in boxPools)
            if (destroy)
                pool.DestroyAll();
            else
                pool.ReleaseAll();
        playTime = noteGenerationTime = currentTimeMusic = 0;
        boxsContainer.Transform.Position = default;
        ForgetNotes();
    }

    public virtual void DebugNextGame(int songIndex) { }

    public virtual void DebugGameOver() { }

    private void ForgetNotes()
    {
        generatedNoteCount = boxInScreenCount = passedBoxCount = 0;
        heldBoxObjects.Clear();
        spacing.Forget();
    }
}
