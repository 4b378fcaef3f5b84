using Lanternfall.Engine;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Video;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Plays one object of a stage's opening, ending or lose animation to its end, whatever it is made of.</summary>
internal static class StageAnimation
{
    /// <summary>A film may fade out behind its end.</summary>
    private const double AfterFilm = 1;

    /// <summary>The dialogues of this run.</summary>
    private static readonly HashSet<string> Told = [];

    static StageAnimation() => ProcessState.OnReset(Told.Clear);

    /// <summary>A routine. What was played in this scene before does not play again.</summary>
    public static IEnumerator Play(GameObject one, GameController game)
    {
        if (!one.Exists())
            yield break;
        var control = one.GetOrAdd<InGameAnimationControl>();
        if (control.isPlayed)
            yield break;
        control.isPlayed = true;
        if (one.Get<Animator>() is { } animator)
            yield return PlayClip(one, animator);
        else if (one.Get<Dialog>() is { } dialog)
            yield return Talk(one, dialog, game);
        else if (one.Get<YoutubeVideoPlayer>() is { } stream)
            yield return PlayStream(one, stream, game);
        else if (one.Get<VideoPlayer>() is { } film)
            yield return PlayFilm(one, film, game.mainCamera);
        else
            DebugLog.LogError("Animation object is null or invalid");
    }

    /// <summary>Somebody was to talk, but nobody will: music for that would only be cut off.</summary>
    public static bool IsTalkLeftOut(List<GameObject> animations, GameController game)
    {
        var talks = animations.Select(one => one.OrNone()?.Get<Dialog>()).OfType<Dialog>().ToList();
        return talks.Count > 0 && talks.TrueForAll(talk => !IsSpoken(talk, game));
    }

    /// <summary>The words of a story are said in the story alone, and not again when its song is sung again.</summary>
    private static bool IsSpoken(Dialog dialog, GameController game) =>
        !dialog.isPartOfStory
        || PresentPlay.ins?.IsStory == true && !Told.Contains(DialogueKey(game));

    private static IEnumerator Talk(GameObject one, Dialog dialog, GameController game)
    {
        if (!IsSpoken(dialog, game))
            yield break;
        var key = DialogueKey(game);
        Told.Add(key);
        dialog.Load($"maps/{key}Dialogue", null);
        yield return Wait.While(() => one.Exists() && one.IsActive);
    }

    /// <summary>A stage that the player chose brings its own words, unless it can only be played as it is.</summary>
    private static string DialogueKey(GameController game) =>
        game
            is {
                StageChoice.MapId: not ("" or StageChoice.DefaultMap),
                mapData.isAllowChangeCharacter: true
            }
            ? game.StageChoice.MapId
            : game.songID;

    private static IEnumerator PlayClip(GameObject one, Animator animator)
    {
        if (animator.Animation?.Clips is not [var first, ..])
        {
            DebugLog.LogError("Animator controller or clips are missing");
            yield break;
        }
        one.SetActive(true);
        yield return Wait.Seconds(first.Length / animator.StateSpeed);
        if (one.Exists())
            one.SetActive(false);
    }

    private static IEnumerator PlayFilm(GameObject one, VideoPlayer film, Camera camera)
    {
        one.SetActive(true);
        film.targetCamera = camera;
        if (film.clip == null)
        {
            DebugLog.LogError("Video clip is null");
            yield break;
        }
        film.Play();
        yield return Wait.Seconds(film.Length + AfterFilm);
        if (!one.Exists())
            yield break;
        film.Stop();
        one.SetActive(false);
    }

    private static IEnumerator PlayStream(
        GameObject one,
        YoutubeVideoPlayer stream,
        GameController game
    )
    {
        game.StageShow.Film = stream;
        one.SetActive(true);
        stream.Preload();
        yield return Wait.Until(() => !one.Exists() || stream.IsSettled);
        if (one.Exists() && !stream.isYoutubeLoadError)
        {
            stream.Play();
            yield return Wait.Seconds(stream.GetLength());
        }
        if (!one.Exists())
            yield break;
        stream.Pause();
        game.StageShow.Film = null;
        one.SetActive(false);
    }
}
