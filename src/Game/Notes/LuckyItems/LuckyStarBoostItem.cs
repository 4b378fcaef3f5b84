/*
 * Shows a star in its off state with a moving hand, then switches it to the on state when it is
 * taken. Init places and starts everything, and ShowTaken stops those animations before starting
 * its own pulse and sound.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;

namespace Lanternfall.Game.Notes;

/// <summary>Waits beside the health bar for a tap. The tap comes through the sprite's button.</summary>
public sealed class LuckyStarBoostItem : LuckyItem
{
    private const float HandHigh = -0.5f;
    private const float HandLow = -0.8f;
    private const float HandTime = 0.3f;
    private const int HandTimes = 10;

    public SpriteRenderer iconOn = null!;
    public SpriteRenderer iconOff = null!;

    /// <summary>Points at it until the player knows.</summary>
    public SpriteRenderer iconHand = null!;
    public AudioClip? activateSoundEff;

    public override void Init(LuckyItemInfo info)
    {
        base.Init(info);
        Transform.Position = HealthBarAnchor.Point;
        Transform.LocalScale = new(0.5f);
        Show(isOn: false);
        iconOff.FadeTo(0.5f, 1).Yoyo();
        iconHand.GameObject.SetActive(true);
        var hand = iconHand.Transform;
        // Starts the hand at -0.8, so that it swings between there and -0.5; X is kept.
        hand.LocalPosition = hand.LocalPosition with { Y = HandLow };
        hand.LocalMoveYTo(HandHigh, HandTime)
            .Yoyo(2 * HandTimes)
            .OnComplete(() => iconHand.GameObject.SetActive(false));
    }

    protected override void ShowTaken()
    {
        // Stopped before the hand is hidden here, so that no earlier animation goes on working on
        // these objects after the tap.
        World.Tweens.Kill(iconOff);
        World.Tweens.Kill(iconHand.Transform);
        iconHand.GameObject.SetActive(false);
        Show(isOn: true);
        Transform.PulseSmall();
        AudioManager2.Instance.PlaySFX(activateSoundEff);
    }

    private void Show(bool isOn)
    {
        iconOn.GameObject.SetActive(isOn);
        iconOff.GameObject.SetActive(!isOn);
        // The button works only while the star is off, so a star already taken gets no further
        // taps through it.
        Get<OnTapSprite>()?.IsEnabled = !isOn;
    }
}
