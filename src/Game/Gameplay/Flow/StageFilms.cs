using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Video;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Gameplay;

/// <summary>The films on a stage, which stop and go on with the song.</summary>
internal sealed class StageFilms(GameController game)
{
    private readonly List<VideoPlayer> paused = [];

    private List<VideoPlayer> Playable =>
        game.mapData?.GameObject.AllInChildren<VideoPlayer>() ?? [];

    private IEnumerable<YoutubeVideoPlayer> Streams =>
        game.mapData?.GameObject.AllInChildren<YoutubeVideoPlayer>() ?? [];

    public void Pause()
    {
        foreach (var stream in Streams)
            stream.Pause();
        foreach (var film in Playable.Where(film => film.IsPlaying))
        {
            paused.Add(film);
            film.Pause();
        }
    }

    /// <summary>Only those that a pause has stopped.</summary>
    public void GoOn()
    {
        foreach (var film in paused)
            film.OrNone()?.Play();
        paused.Clear();
    }

    /// <summary>The song has begun, or goes on. A stream plays only if something has started it before.</summary>
    public void Play()
    {
        Streams.FirstOrDefault(stream => stream.isPlayed)?.Play();
        foreach (var film in Playable)
            film.Play();
        paused.Clear();
    }

    /// <summary>The one that belongs to the music goes with the music.</summary>
    public void GoBack(float seconds)
    {
        foreach (var film in Playable)
            if (film != game.mapData!.videoPlayer)
                film.Time -= seconds;
    }

    /// <summary>A routine that ends when all can play at once. Those that cannot be played keep no song from starting.</summary>
    public IEnumerator Preload()
    {
        var stage = game.mapData!.GameObject;
        foreach (var film in stage.AllInChildren<VideoPlayer>(includeInactive: true))
            if (film.Exists() && film is { clip: not null, IsPlaying: false })
                yield return Preload(film);
        if (!stage.Exists())
            yield break;
        foreach (var stream in stage.AllInChildren<YoutubeVideoPlayer>(includeInactive: true))
            if (stream.Exists() && !stream.isPlayed && !IsPartOfSomething(stream.GameObject))
                yield return Preload(stream);
        yield return null;
    }

    /// <summary>Openings and endings load their films themselves, and so does the music.</summary>
    private bool IsPartOfSomething(GameObject stream) =>
        game.mapData is not { } stage
        || stage.videoPlayer.OrNone()?.GameObject == stream
        || game.StageShow.Opening.Contains(stream)
        || stage.listEndAnimation.Contains(stream)
        || stage.listLoseAnimation.Contains(stream);

    private IEnumerator Preload(VideoPlayer film)
    {
        var (isAutomatic, isActive, parent) = (
            film.playOnWake,
            film.GameObject.IsSwitchedOn,
            film.GameObject.Parent
        );
        bool hasFailed = false;
        film.Failed += GiveUp;
        film.playOnWake = false;
        film.GameObject.SetActive(true);
        film.GameObject.SetParent(game.GameObject);
        DebugLog.Log("Preload video : " + film.clip!.Name);
        film.Prepare();
        yield return Wait.Until(() => film.IsPrepared || hasFailed || !film.Exists());
        film.Failed -= GiveUp;
        DebugLog.Log("Preload video finished : " + film.clip.Name);
        film.playOnWake = isAutomatic;
        film.GameObject.SetActive(isActive);
        film.GameObject.SetParent(parent);

        void GiveUp() => hasFailed = true;
    }

    /// <summary>It has to be active to load, but is not seen.</summary>
    private static IEnumerator Preload(YoutubeVideoPlayer stream)
    {
        var size = stream.Transform.LocalScale;
        stream.GameObject.SetActive(true);
        stream.Transform.LocalScale = default;
        stream.Preload();
        yield return Wait.Until(() => !stream.Exists() || stream.IsSettled);
        if (!stream.Exists())
            yield break;
        stream.GameObject.SetActive(stream.isPlayed);
        stream.Transform.LocalScale = size;
    }
}
