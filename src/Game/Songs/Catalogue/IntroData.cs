using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;

namespace Lanternfall.Game.Songs;

/// <summary>How a stage counts its song in. The HUD does so at the pace of the song.</summary>
public sealed class IntroData : Component
{
    private const float StepTime = 0.5f;

    /// <summary>A picture before "ready"; a countdown without one begins with the next sound.</summary>
    public GameObject? firstSprite;
    public GameObject? readySprite;
    public GameObject? setSprite;
    public GameObject? goSprite;
    public AudioClip? intro3Clip;
    public AudioClip? intro2Clip;
    public AudioClip? intro1Clip;
    public AudioClip? introGoClip;

    /// <summary>The object's own scale, before anybody fits it to a screen.</summary>
    public Vector2 originScale { get; private set; }

    /// <summary>One a beat. The first is a beat of silence, for countdowns that have a first picture.</summary>
    internal (GameObject? Picture, AudioClip? Sound)[] Steps =>
        [
            (null, null),
            (firstSprite, intro3Clip),
            (readySprite, intro2Clip),
            (setSprite, intro1Clip),
            (goSprite, introGoClip),
        ];

    /// <summary>Plays the countdown once, where it stands.</summary>
    public Routine Preview() => StartRoutine(PlaySteps());

    internal static void ShowOnly(
        GameObject? shown,
        (GameObject? Picture, AudioClip? Sound)[] steps
    )
    {
        foreach (var (picture, _) in steps)
            picture?.SetActive(picture == shown);
    }

    protected override void OnWake() => originScale = Transform.LocalScale;

    private IEnumerator PlaySteps()
    {
        var steps = Steps;
        for (int i = firstSprite == null ? 1 : 0; i < steps.Length; i++)
        {
            ShowOnly(steps[i].Picture, steps);
            if (steps[i].Sound is { } sound)
                AudioManager2.Instance.PlaySFX(sound);
            Show(steps[i].Picture, isLast: i == steps.Length - 1);
            yield return Wait.Seconds(StepTime);
        }
    }

    private static void Show(GameObject? picture, bool isLast)
    {
        if (picture?.Get<SpriteRenderer>() is not { } sprite)
            return;
        sprite.color = sprite.color.WithAlpha(1);
        if (!isLast)
            sprite.FadeTo(0, StepTime).Ease(Easing.InOutCubic);
    }
}
