/*
 * Animates a score label in and out. Derived classes write the text and then call Jump, which
 * restarts place, scale and alpha. OnWake has to run first, since it supplies the AlphaGroup that
 * Jump and Hide share.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Notes;

/// <summary>Points that jump out, sink a little and fade.</summary>
public abstract class ScorePopup : Component
{
    private const float Drop = 10;
    private const float SecondsUp = 0.25f;
    private const float SecondsGone = 0.4f;

    public int lane;
    public Label txtScore = null!;

    private AlphaGroup group = null!;

    protected override void OnWake()
    {
        group = GameObject.GetOrAdd<AlphaGroup>();
        group.alpha = 0;
    }

    public void Hide()
    {
        World.Tweens.Kill(group);
        group.alpha = 0;
    }

    /// <summary>From the start, even while it still runs.</summary>
    protected void Jump()
    {
        var place = Transform.Rectangle!;
        World.Tweens.Kill(Transform);
        World.Tweens.Kill(place);
        World.Tweens.Kill(group);
        float x = place.AnchoredPosition.X;
        place.AnchoredPosition = new(x, 0);
        Transform.LocalScale = new(0.6f);
        group.alpha = 1;
        Transform.ScaleTo(1, SecondsUp).Ease(Easing.OutBack);
        // The sinking takes 0.25 + 0.4 = 0.65 seconds, so it ends together with the fade, which
        // waits 0.25 and lasts 0.4.
        place.MoveTo(new Vector2(x, -Drop), SecondsUp + SecondsGone);
        group.FadeTo(0, SecondsGone).Delay(SecondsUp);
    }
}
