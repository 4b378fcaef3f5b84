using Lanternfall.Engine;
using Lanternfall.Engine.Video;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.DeveloperTools;

/// <summary>Short cuts for developers: other ways to play a running song, and other places in it.</summary>
internal sealed class SongShortcuts(GameController game)
{
    /// <summary>Goes on with any song of the current list, or home when there is none.</summary>
    public void GoToSong(int index)
    {
        if (!game.Leave() || LevelController.ins is not { } level)
            return;
        AudioManager2.Instance.PlaySFX("confirmMenu");
        game.WayOut.GoTo(level.Songs.Listed.ElementAtOrDefault(index));
    }

    /// <summary>Begins anew with somebody else in every role, and the next time with those of the song.</summary>
    public void ChangeSingers()
    {
        var choices = LocalStoreHub.Instance.GetPlayerDataStorage();
        var singers = SelectedCharacterResource.Instance;
        if (choices.HasCustomBoyfriend())
            choices.ClearInUseCharacters();
        else
        {
            Log.Info("Random character index " + singers.triedIndex);
            singers.triedIndex++;
            singers.RandomBoyfriendSelect(singers.triedIndex);
            singers.RandomGirlfriendSelect(singers.triedIndex);
            singers.RandomOPSelect(singers.triedIndex);
        }
        singers.ResetSelectedCharacter();
        game.ReloadScene();
    }

    public void SwapSides()
    {
        if (PresentPlay.ins is { } play)
            play.Swap(!play.IsSwapped);
        game.mapData?.SwapCharacter();
    }

    public void Lose()
    {
        if (LocalProgressStore.isDebugMode)
            game.healthBar?.Decrease(999, 0);
    }

    /// <summary>The same song in another way to play.</summary>
    public void PlayAs(GameMode mode)
    {
        PresentPlay.ins?.Begin(mode, game.songID);
        game.StartLoadNextLevel();
        game.ReplayLevel();
    }

    /// <summary>Films of the stage would go on from where they were.</summary>
    public void Skip(float seconds)
    {
        game.SkipTime(seconds);
        foreach (var film in game.mapData?.GameObject.AllInChildren<VideoPlayer>() ?? [])
            if (film.IsPlaying)
            {
                film.Stop();
                film.GameObject.SetActive(false);
            }
    }

    /// <summary>Lands shortly before whatever the chart or the stage does next.</summary>
    public void SkipToNextEvent()
    {
        if (
            DataEventHandler.ins is not { } chart
            || game.musicController is not { } clock
            || chart.GetNextEvent() is not { } next
        )
            return;
        float now = clock.GetCurrentTimePlay();
        float trigger = game
            .World.FindAll<TimeMusicTrigger>()
            .Select(one => one.TimeTrigger)
            .Where(time => time > now)
            .DefaultIfEmpty(clock.musicPlayer?.GetLength() ?? float.MaxValue)
            .Min();
        float early = chart.testGameConfig?.timeOffsetEventSkip ?? 0;
        Skip(Math.Min(trigger, next.startTime) - now - early);
    }
}
