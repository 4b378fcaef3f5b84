/*
 * Sends analytics events when a song starts, fails or is completed, reading the song's name and
 * points from the game at the moment of the call.
 */
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>What analytics hear of a song.</summary>
internal sealed class SongReport(GameController game)
{
    public void Start()
    {
        // Without a level nothing is sent, not even the boosts. With one, each active boost gets
        // an event of its own.
        if (LevelController.ins == null)
            return;
        AnalyticsEvents.CustomGame.OnSongStarted(game.SongIndexName);
        foreach (
            var (isActive, name) in new[]
            {
                (ActiveBoosts.speed, "Speed"),
                (ActiveBoosts.luckyStar, "LuckyStar"),
                (ActiveBoosts.health, "Health"),
                (ActiveBoosts.ghostTap, "GhostTap"),
            }
        )
            if (isActive)
                AnalyticsService.Instance.SendDesignEvent("BoostItem:" + name);
    }

    /// <summary>Of the first song alone: it shows where players give up.</summary>
    public void Fail()
    {
        // The pattern also fails when no play is present, so nothing is sent then.
        if (PresentPlay.ins is { Index: 0, Mode: not GameMode.Cloud })
            AnalyticsEvents.CustomGame.OnSongFailed(game.SongIndexName, game.Score.Points);
    }

    public void Complete() =>
        AnalyticsEvents.CustomGame.OnSongCompleted(game.SongIndexName, game.Score.Points);
}
