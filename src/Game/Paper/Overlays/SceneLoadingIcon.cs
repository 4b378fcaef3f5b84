/*
 * Runs a loading screen as two routines that must not overlap. StartLoading hides the pictures,
 * turns on bg and content, raises onShow and lets PopIn grow the pictures one by one. EndLoading
 * starts Close, which raises onHide while the screen is still covered, lets PopOut shrink them,
 * and only then turns bg and content off. Both first stop what is running, and both pace
 * themselves by StepTime over loadingImage, whose order Shuffle changes.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Paper;

/// <summary>Covers the screen with pictures that pop in one after the other, and pop out again. There is one, which stays.</summary>
public sealed class SceneLoadingIcon : Component
{
    /// <summary>
    /// Compared with a squared length, so a scale vector shorter than 0.00001 counts as gone.
    /// </summary>
    private const float Nothing = 1e-10f;
    private static SceneLoadingIcon? instance;

    public GameObject? bg;
    public GameObject? content;
    public Signal? onShow;
    public Signal? onHide;
    public Signal? onBtnClick;

    /// <summary>Seconds until all pictures have popped in, or out.</summary>
    public float animTime = 0.2f;

    /// <summary>Seconds that one picture takes.</summary>
    public float iconAnimTime = 0.05f;

    /// <summary>How large they become.</summary>
    public float scaleTo = 1;

    /// <summary>In the order in which they popped in last.</summary>
    public List<Image> loadingImage = [];
    public List<Sprite> loadingSprites = [];
    public List<AudioClip> soundFxIcons = [];

    static SceneLoadingIcon() => ProcessState.OnReset(() => instance = null);

    /// <summary>
    /// The getter stores nothing itself; OnWake fills the field, and an instance that is already
    /// there keeps its place.
    /// </summary>
    public static SceneLoadingIcon Instance =>
        instance.OrNone() ?? Templates.MakeLasting<SceneLoadingIcon>("SceneLoadingCanvasIcon");

    /// <summary>Does not make one to find out.</summary>
    public static bool CoversScreen => instance.OrNone()?.content is { IsActive: true };

    [Promised]
    public float AnimTime => animTime;

    /// <summary>
    /// Pause between two pictures: 0.2 s for 4 pictures gives 0.05 s, for 8 it gives 0.025 s, so
    /// neighbours then overlap at an iconAnimTime of 0.05 s. Read only inside loops over pictures.
    /// </summary>
    private float StepTime => animTime / loadingImage.Count;

    public void StartLoading()
    {
        // A Close still under way would otherwise turn the screen off again after Show(true).
        StopRoutines();
        foreach (var picture in loadingImage)
            picture.GameObject.SetActive(false);
        Show(true);
        Raise(onShow, "On show sceneloadingIcon");
        StartRoutine(PopIn());
    }

    public void EndLoading()
    {
        StopRoutines();
        StartRoutine(Close());
    }

    /// <summary>Lets one of the pictures burst.</summary>
    public void OnClick()
    {
        onBtnClick?.Raise();
        if (loadingImage.Count == 0)
        {
            DebugLog.LogWarning("SceneLoadingIcon: loadingImage is null or empty");
            return;
        }
        Shuffle();
        // Find takes the first active picture, so the shuffle before it is what makes the choice
        // random.
        if (loadingImage.Find(picture => picture.GameObject.IsActive) is { } shown)
            ScaleTo(shown, 0, Easing.InBack);
        else
            DebugLog.LogWarning("SceneLoadingIcon: No active image found to animate");
        PlayAny();
    }

    protected override void OnWake() => instance = instance.OrNone() ?? this;

    private IEnumerator PopIn()
    {
        Shuffle();
        // Walks over a copy, because the list is public and a change to it between two waits would
        // make foreach throw.
        foreach (var picture in loadingImage.ToArray())
        {
            if (loadingSprites.Count > 0)
                picture.Sprite = loadingSprites[World.Random.Next(loadingSprites.Count)];
            picture.Transform.LocalRotation = World.Random.Next(360);
            picture.GameObject.SetActive(true);
            picture.GameObject.SiblingIndex = int.MaxValue;
            // StartLoading only deactivates pictures and leaves their scale, so growth has to be
            // set to begin at zero here.
            picture.Transform.LocalScale = Vector2.Zero;
            ScaleTo(picture, scaleTo, Easing.OutBack);
            PlayAny();
            yield return Wait.Seconds(StepTime);
        }
    }

    private IEnumerator Close()
    {
        Raise(onHide, "On hide sceneloadingIcon");
        yield return PopOut();
        Show(false);
    }

    private IEnumerator PopOut()
    {
        if (bg is not { IsActive: true })
            yield break;
        foreach (var picture in loadingImage.ToArray())
        {
            // A picture already at zero, such as one that OnClick burst, costs neither a sound nor
            // a pause.
            if (picture.Transform.LocalScale.LengthSquared() < Nothing)
                continue;
            ScaleTo(picture, 0, Easing.InBack);
            PlayAny();
            yield return Wait.Seconds(StepTime);
        }
    }

    private static void Raise(Signal? signal, string message)
    {
        if (signal == null)
            return;
        DebugLog.Log(message);
        signal.Raise();
    }

    private void Show(bool isShown)
    {
        bg?.SetActive(isShown);
        content?.SetActive(isShown);
    }

    private void Shuffle()
    {
        // Puts a new list in the field instead of reordering the old one, so a reference taken
        // earlier keeps the old order.
        var pictures = loadingImage.ToArray();
        World.Random.Shuffle(pictures);
        loadingImage = [.. pictures];
    }

    private void ScaleTo(Image picture, float scale, Easing easing) =>
        picture.Transform.ScaleTo(scale, iconAnimTime).Ease(easing);

    private void PlayAny()
    {
        if (soundFxIcons.Count > 0)
            AudioManager2.Instance.PlaySFX(soundFxIcons[World.Random.Next(soundFxIcons.Count)]);
    }
}
