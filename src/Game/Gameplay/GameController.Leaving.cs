using Lanternfall.Game.Chart;

namespace Lanternfall.Game.Gameplay;

/// <summary>The ways to another song, to the same one again, or back to the menus.</summary>
public partial class GameController
{
    public virtual void NextLevel() { }

    /// <summary>None after the last one.</summary>
    public virtual Song? GetNextSong() => null;

    /// <summary>Loads the scene of the next song in the background and holds it back.</summary>
    public virtual void StartLoadNextLevel() { }

    /// <summary>Enters the scene that <see cref="StartLoadNextLevel"/> holds back, with the same song.</summary>
    public void ReplayLevel() { }

    public virtual void GoToHome() { }

    public virtual IEnumerator ReturnToMenu()
    {
        yield break;
    }

    public virtual void ResetGame() { }

    /// <param name="destroy">Do not even keep the boxes for later.</param>
    public virtual void ResetNotes(bool destroy) { }

    public virtual void DebugNextGame(int songIndex) { }

    public virtual void DebugGameOver() { }
}
