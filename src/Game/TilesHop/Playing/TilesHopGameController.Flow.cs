using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;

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

    /// <summary>The stars of a run are kept, however it ends.</summary>
    public override void FillResultData(SongResult result)
    {
        base.FillResultData(result);
        int stars = DataTransaction.Instance.hopStars = musicController!.GetGameStarByNotePass(0);
        if (LevelController.ins is { isBotPlay: false } level && level.GetCurrentSong() is { } song)
            new SongTilesHop { name = song.songName }.Stars = stars;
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
