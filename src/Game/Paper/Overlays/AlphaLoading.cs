using Lanternfall.Engine;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Paper;

/// <summary>Fades the screen out and in again around an advertisement or another short wait. Each use has its own.</summary>
public sealed class AlphaLoading : Component
{
    private const float UsualFade = 0.5f;

    private static AlphaLoading? instance;

    /// <summary>Shows how far it is, or what is being done.</summary>
    public Label? loadingText;
    public Image? bg;

    /// <summary>Seconds after which it ends by itself, should nobody end it.</summary>
    public int maxTimeDestroy = 999999;

    private readonly LoadingText progress = new();
    private float elapsed;
    private Routine? ending;

    static AlphaLoading() => ProcessState.OnReset(() => instance = null);

    public static AlphaLoading Instance =>
        instance.OrNone() ?? Templates.MakeLasting<AlphaLoading>("AlphaLoadingCanvas");

    /// <param name="seconds">Until the screen is covered.</param>
    public void StartLoading(float seconds = UsualFade)
    {
        ending?.Stop();
        progress.Restart(loadingText);
        elapsed = 0;
        Fade(0, 0);
        Fade(1, seconds);
    }

    /// <param name="seconds">Of game time, until the overlay is gone; while that stands still it goes at once.</param>
    public void EndLoading(float seconds = UsualFade)
    {
        progress.Complete(loadingText);
        if (Clock.TimeScale == 0)
        {
            GameObject.Destroy();
            return;
        }
        Fade(0, seconds);
        ending?.Stop();
        ending = StartRoutine(DestroyAfter(seconds));
    }

    /// <param name="text">In the player's language.</param>
    public void ShowCustomLoadingText(string text) => progress.Say(loadingText, text);

    protected override void OnWake()
    {
        if (instance.OrNone() != null)
            GameObject.Destroy();
        else
            instance = this;
    }

    protected override void OnFrame()
    {
        progress.Step(loadingText, World.Random);
        elapsed += Clock.FrameTime;
        if (elapsed > maxTimeDestroy && ending is not { IsDone: false })
            EndLoading();
    }

    private void Fade(float alpha, float seconds)
    {
        if (bg == null)
            return;
        World.Tweens.Kill(bg);
        bg.FadeTo(alpha, seconds);
    }

    private IEnumerator DestroyAfter(float seconds)
    {
        yield return Wait.Seconds(seconds);
        GameObject.Destroy();
    }
}
