/*
 * Runs the countdown as a routine that goes through the steps of an IntroData, each lasting one
 * beat of the song. CountIn takes the intro from the stage if that brings one, and otherwise
 * builds it from the HUD's own pictures and numbered sounds. Either way it switches the intro on,
 * shows one picture at a time with its sound and fade, and hides everything at the end.
 * StartGameCount stops a running count first, so two never work on the same pictures.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Hud;

/// <summary>Counts a song in, one step a beat: three, two, one, go.</summary>
public partial class GameUI
{
    private const float SecondsAMinute = 60.000004f;
    private const float UsualTempo = 120;

    /// <summary>For stages that do not count in themselves.</summary>
    public GameObject? gStartGameCountDown;

    /// <summary>Its pictures: "go", "set", "ready", and one for the sound before them, which may be missing.</summary>
    public GameObject[] listCountDown = [];

    /// <summary>The countdown that is used.</summary>
    public IntroData? introData { get; private set; }

    private Routine? countdownRoutine;

    /// <summary>Begins anew where it runs already.</summary>
    public void StartGameCount()
    {
        RefreshHudVisibility();
        countdownRoutine?.Stop();
        countdownRoutine = StartRoutine(CountIn());
    }

    private IEnumerator CountIn()
    {
        // At the usual 120 beats a minute a step lasts about 0.5 s. Tempo is never below 1, so
        // this cannot divide by zero.
        float beat = SecondsAMinute / Tempo;
        var stage = Game?.mapData;
        bool isOnStage = stage?.introAsset != null;
        introData = isOnStage ? TakeFrom(stage!) : TakeOwn();
        if (introData == null)
            yield break;
        introData.GameObject.SetActive(true);
        if (isOnStage)
            FitToScreen(introData, stage!);
        var steps = introData.Steps;
        if (!isOnStage)
            steps[1].Picture ??= listCountDown.ElementAtOrDefault(3);
        // Without a first picture the count begins at step 1 and spends no beat on step 0.
        for (int i = introData.firstSprite == null ? 1 : 0; i < steps.Length; i++)
        {
            IntroData.ShowOnly(steps[i].Picture, steps);
            if (steps[i].Sound is { } sound)
                AudioManager2.Instance.PlaySFX(sound);
            if (steps[i].Picture is { } picture)
                FadeOut(picture, beat, isOnStage);
            yield return Wait.Seconds(beat);
        }
        IntroData.ShowOnly(null, steps);
        introData.GameObject.SetActive(false);
    }

    /// <summary>Charts may lack a tempo.</summary>
    private static float Tempo =>
        Game?.musicController is { bpm: >= 1 } clock ? clock.bpm : UsualTempo;

    /// <summary>A template is copied for the stage, once.</summary>
    private static IntroData TakeFrom(MapData stage)
    {
        // A missing parent marks the template. The field then holds the copy, so that a second
        // count finds it on the stage and makes no other.
        if (stage.introAsset!.GameObject.Parent == null)
            stage.introAsset = stage.introAsset.GameObject.Copy(stage.GameObject).Get<IntroData>();
        return stage.introAsset!;
    }

    private IntroData? TakeOwn()
    {
        // Needs at least three pictures, listed from "go" backwards; with fewer there is no
        // countdown.
        if (gStartGameCountDown == null || listCountDown is not [var go, var set, var ready, ..])
            return null;
        var intro = gStartGameCountDown.GetOrAdd<IntroData>();
        (intro.readySprite, intro.setSprite, intro.goSprite) = (ready, set, go);
        intro.intro1Clip = LoadSound(1);
        intro.intro2Clip = LoadSound(2);
        intro.intro3Clip = LoadSound(3);
        intro.introGoClip = LoadSound(4);
        return intro;
    }

    private AudioClip? LoadSound(int number) =>
        World.Resources.Load<AudioClip>("Audio/intro" + number);

    private static void FitToScreen(IntroData intro, MapData stage)
    {
        intro.Transform.Position = default;
        // Undoes the stage's own scale: on a stage scaled by 2 the intro takes half its origin
        // scale.
        intro.Transform.LocalScale = intro.originScale / stage.Transform.LocalScale.X;
    }

    private void FadeOut(GameObject picture, float seconds, bool isOnStage)
    {
        foreach (var part in picture.AllInChildren<ITinted>())
        {
            // A fade left over from a stopped count would go on working against the new one.
            World.Tweens.Kill(part);
            part.Color = part.Color.WithAlpha(1);
            var fading = part.FadeTo(0, seconds);
            if (!isOnStage)
                fading.Ease(Easing.InOutCubic).OnComplete(() => picture.SetActive(false));
        }
    }
}
