/*
 * Teaches aiming by example until the player first shoots. OnWake makes the hand and, where
 * touches are not fingers, the keys of the lanes, then gathers their tinted parts. OnFrame keeps
 * the hint below the sight and swings the hand until game.IsShining is true; then it fades the
 * parts and destroys the object.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Shooting;

/// <summary>Shows until the first shot how the light is led: a hand drags it, and the keys of the lanes.</summary>
internal sealed class FirstShotHint(ShottingGameController game) : Component
{
    private const int Order = 118;
    private const float BelowLine = 1.1f;
    private const float HandBelow = -0.9f;
    private const float Reach = 1.5f;
    private const float Pace = 2.2f;
    private const float FadeSeconds = 0.3f;

    private readonly List<ITinted> parts = [];
    private SpriteRenderer hand = null!;
    private bool isUnderstood;

    protected override void OnWake()
    {
        var picture = PlayPictures.Find(World, "luck#hand");
        hand = PlayPictures.Add(GameObject, "hand", picture, Order + 2);
        if (!World.Input.Touches.AreFingers)
            foreach (var (lane, x) in LaneTemplate.Places.Index())
                LaneTemplate
                    .AddKey("key", GameObject, lane, ControlState.Normal, Order)
                    .LocalPosition = new(x, 0);
        parts.AddRange(GameObject.AllInChildren<ITinted>(includeInactive: true));
    }

    protected override void OnFrame()
    {
        if (game.currentGun.OrNone() is not { } gun)
            return;
        // Stands before the check below, so that the hint still follows the height of the sight
        // while it fades.
        Transform.Position = new(0, gun.Aim.Y - BelowLine);
        if (isUnderstood)
            return;
        // Swings between -1.5 and 1.5, there and back in 2π / 2.2, about 2.9 seconds of game time.
        float x = Reach * MathF.Sin((float)Clock.GameTime * Pace);
        hand.Transform.LocalPosition = new(x, HandBelow);
        if (!game.IsShining)
        {
            // The sight swings along with the hand, unless the mouse leads it: the two would pull
            // it to different places.
            if (!game.IsAimedByMouse)
                gun.AimAt(x);
            return;
        }
        // Frames go on during the fade; without this mark each of them could start the fade again.
        isUnderstood = true;
        foreach (var part in parts)
            part.FadeTo(0, FadeSeconds);
        World.Tweens.Call(FadeSeconds, GameObject.Destroy);
    }
}
