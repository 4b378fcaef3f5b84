/*
 * Runs one boost item through waiting, being taken and coming again. Init sets up the waiting look
 * and starts the tweens, OnFrame listens for the key, and ShowTaken swaps the look once OnActivate
 * in the base class has accepted the item. The same object is used again, so Init has to restore
 * whatever an earlier round changed.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>Waits beside the health bar for a tap, which comes through the sprite's button, or for its key.</summary>
public sealed class LuckyStarBoostItem : LuckyItem
{
    /// <summary>Arrows sing, so they can't lead to it.</summary>
    private static readonly Key[] StarKeys = [Key.LeftShift, Key.RightShift];

    private const float HandHigh = -0.5f;
    private const float HandLow = -0.8f;
    private const float HandTime = 0.3f;
    private const int HandTimes = 10;

    public SpriteRenderer iconOn = null!;
    public SpriteRenderer iconOff = null!;

    /// <summary>Points at it until the player knows.</summary>
    public SpriteRenderer iconHand = null!;

    /// <summary>Names the key while it waits.</summary>
    public GameObject keyCap = null!;
    public AudioClip? activateSoundEff;

    public override void Init(LuckyItemInfo info)
    {
        base.Init(info);
        Transform.Position = HealthBarAnchor.Point;
        // The pulse of an earlier round may have stopped at any size.
        Transform.LocalScale = new(0.5f);
        Show(isOn: false);
        iconOff.FadeTo(0.5f, 1).Yoyo();
        iconHand.GameObject.SetActive(true);
        var hand = iconHand.Transform;
        // ShowTaken can stop the hand halfway, so it is put back to its low point before it moves
        // again.
        hand.LocalPosition = hand.LocalPosition with { Y = HandLow };
        hand.LocalMoveYTo(HandHigh, HandTime)
            .Yoyo(2 * HandTimes)
            .OnComplete(() => iconHand.GameObject.SetActive(false));
    }

    protected override void OnFrame()
    {
        // The base class ends the help when its time is up, so this call must stay.
        base.OnFrame();
        if (IsStarted && GameStatic.Game?.isPlaying() == true && IsKeyPressed())
            OnActivate();
    }

    /// <summary>
    /// A shift key that the player sings with is ignored here; if only the left one sings, the
    /// right one still takes the item.
    /// </summary>
    private bool IsKeyPressed() =>
        StarKeys.Any(key =>
            World.Input.Keys.WasPressed(key) && !GameInputManager.Instance.Plays(key)
        );

    protected override void ShowTaken()
    {
        // The fade and the hand would otherwise go on while hidden and run into those that the
        // next Init starts.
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
        // The cap is hidden once the item is taken, or when both shift keys are used for singing
        // and neither could take it.
        keyCap.SetActive(!isOn && !StarKeys.All(GameInputManager.Instance.Plays));
        Get<OnTapSprite>()?.IsEnabled = !isOn;
    }
}
