using Lanternfall.Engine;
using Lanternfall.Engine.Video;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Short cuts for developers: other ways to play the song, and other places in it.</summary>
public partial class GameController
{
    /// <summary>Goes on with any song of the current list, or home when there is none.</summary>
    public virtual void DebugNextGame(int songIndex)
    {
        if (!Leave() || LevelController.ins is not { } level)
            return;
        AudioManager2.Instance.PlaySFX("confirmMenu");
        WayOut.GoTo(level.listSong.ElementAtOrDefault(songIndex));
    }

    /// <summary>Begins anew with somebody else in every role, and the next time with those of the song.</summary>
    public void DebugChangeCharacter()
    {
        var singers = SelectedCharacterResource.Instance;
        if (Choices.HasCustomBoyfriend())
            Choices.ClearInUseCharacters();
        else
        {
            Log.Info("Random character index " + singers.triedIndex);
            singers.triedIndex++;
            singers.RandomBoyfriendSelect(singers.triedIndex);
            singers.RandomGirlfriendSelect(singers.triedIndex);
            singers.RandomOPSelect(singers.triedIndex);
        }
        singers.ResetSelectedCharacter();
        ReloadScene();
    }

    public virtual void DebugGameOver()
    {
        if (LocalProgressStore.isDebugMode)
            healthBar?.Decrease(999, 0);
    }

    public void DebugFreePlayGame() => DebugPlayAs(GameMode.FreePlay);

    public void DebugNoteUpGame() => DebugPlayAs(GameMode.FreePlayNoteUp);

    public void DebugLandscapeGame() => DebugPlayAs(GameMode.FreePlayLandscape);

    public void DebugShootingGame() => DebugPlayAs(GameMode.FreePlayShottingGame);

    public void DebugTwoBrawlerGame() => DebugPlayAs(GameMode.TwoBrawler);

    public static void DebugSkipTimeStatic(int seconds) => THIS?.DebugSkipTime(seconds);

    /// <summary>Films of the stage would go on from where they were.</summary>
    public void DebugSkipTime(float seconds)
    {
        SkipTime(seconds);
        foreach (var film in mapData?.GameObject.AllInChildren<VideoPlayer>() ?? [])
            if (film.IsPlaying)
            {
                film.Stop();
                film.GameObject.SetActive(false);
            }
    }

    /// <summary>Lands shortly before whatever the chart or the stage does next.</summary>
    public void DebugSkipToNextEvent()
    {
        if (DataEventHandler.ins is not { } chart || musicController is not { } clock)
            return;
        if (chart.GetNextEvent() is not { } next)
            return;
        float now = clock.GetCurrentTimePlay();
        float trigger = World
            .FindAll<TimeMusicTrigger>()
            .Select(one => one.TimeTrigger)
            .Where(time => time > now)
            .DefaultIfEmpty(clock.musicPlayer?.GetLength() ?? float.MaxValue)
            .Min();
        float early = chart.testGameConfig?.timeOffsetEventSkip ?? 0;
        DebugSkipTime(Math.Min(trigger, next.startTime) - now - early);
    }

    public void DebugSwapCharacter()
    {
        if (LevelController.ins is { } level)
            level.SwapCharacter(!level.isSwapCharacter);
        mapData?.SwapCharacter();
    }

    private void DebugPlayAs(GameMode mode)
    {
        LevelController.ins?.StartGame(mode, songID);
        StartLoadNextLevel();
        ReplayLevel();
    }
}
