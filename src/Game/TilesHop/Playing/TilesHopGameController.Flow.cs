using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.TilesHop;

/// <summary>Ball and song stop together, and go on from the platform that the ball left last.</summary>
public partial class TilesHopGameController
{
    public override void StartMapPlayback()
    {
        base.StartMapPlayback();
        manager.StartGame();
    }

    /// <summary>The first song of all cannot be lost.</summary>
    public override void PreGameOver()
    {
        base.PreGameOver();
        if (gameState == GameState.GAME_OVER)
            manager.player.StopMoving();
    }

    public override void PauseGame()
    {
        base.PauseGame();
        manager.player.Revive();
    }

    public override void Revival(bool halfHealth)
    {
        base.Revival(halfHealth);
        manager.player.Revive();
    }

    /// <summary>The run is laid out anew from there.</summary>
    public override void SkipTime(float seconds)
    {
        base.SkipTime(seconds);
        if (!Loading.IsDone)
            return;
        manager.InitGame();
        if (isPlaying())
            manager.StartGame();
    }
}
