using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Songs;

/// <summary>The stage of the week that the player looks at is loaded before he asks for it.</summary>
public sealed class StageAhead(LevelController level)
{
    private const float SecondsOfLooking = 1;

    private Routine? loading;

    /// <summary>The stage that was loaded.</summary>
    public GameObject? Stage { get; private set; }

    /// <summary>The song that it belongs to.</summary>
    public string SongId { get; private set; } = "";

    /// <param name="playMusic">The week screen plays the music of the stage.</param>
    /// <param name="done">Told whether the stage is there.</param>
    public void Load(bool playMusic, Action<bool>? done)
    {
        if (level.Songs.OfWeek(level.Play.Week) is not [var song, ..])
        {
            done?.Invoke(true);
            return;
        }
        StopLoading();
        if (Stage.Exists() && SongId == song.id)
            Finish(playMusic, done);
        else
        {
            (Stage, SongId) = (null, "");
            loading = level.StartRoutine(Load(song, playMusic, done));
        }
    }

    /// <summary>For who leaves the week screen. A stage that is there already stays.</summary>
    public void StopLoading() => loading?.Stop();

    /// <summary>The stage is good for one song. None for another one, and for one that is not played as usual.</summary>
    public GameObject? Take(Song song)
    {
        var stage = Stage.OrNone();
        bool isMeant = SongId == song.id && level.Play.Difficulty == GameDifficulty.normal;
        (Stage, SongId) = (null, "");
        return isMeant ? stage : null;
    }

    private IEnumerator Load(Song song, bool playMusic, Action<bool>? done)
    {
        yield return Wait.Seconds(SecondsOfLooking);
        if (song.isIncludeInBuild)
        {
            var path = "maps/" + song.id;
            var world = level.World;
            var reading = world.Resources.Preload<Template>(path);
            yield return Wait.Until(() => reading.IsCompleted);
            Stage = world.Resources.Load<Template>(path)?.Object;
            SongId = song.id;
            // Who looks at all weeks would have all of their stages and songs in memory.
            world.FreeMemory(world.Screen.StageFolders);
        }
        Finish(playMusic, done);
    }

    private void Finish(bool playMusic, Action<bool>? done)
    {
        var stage = Stage.OrNone();
        if (playMusic)
            if (stage?.Get<MapData>()?.musicInst is { } music)
                AudioManager2.Instance.PlayBGMusicTemp(music);
        done?.Invoke(stage != null);
    }
}
