/*
 * Turns a finished row of lanes into pads by changing it in place. LayOut first stops the row's
 * own layout and hides its paper parts by name, then gives the "key up" and "key down" objects of
 * each lane a new face and sign through MakePad. Both faces are only redrawn here; the lane's
 * animator stays as it is. A row should pass through once, since scales are multiplied and a child
 * is removed each time.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Simulator;

/// <summary>Makes a large pad of every target of an ordinary row. What answers there to a hit stays.</summary>
internal static class Pads
{
    private const float Radius = 52;
    private const float SignSize = 92;

    /// <summary>The size of one that gives way to a finger.</summary>
    private const float Pressed = 0.94f;
    private const int KeyOrder = 14;
    private const float KeyDown = -0.74f;
    private const float KeySize = 0.8f;
    private static readonly Vector2 Size = new(146, 156);
    /// <summary>
    /// Skins and Signs are indexed by lane, so these four entries serve lanes 0 to 3; a further
    /// lane needs one more in both.
    /// </summary>
    private static readonly Skin[] Skins = [Skin.Sky, Skin.Berry, Skin.Gold, Skin.Leaf];
    private static readonly Icon[] Signs = [Icon.Moon, Icon.Heart, Icon.Flame, Icon.Star];

    /// <summary>Parts of lanes of paper, by their names.</summary>
    private static readonly string[] Unseen =
    [
        "paper",
        "light",
        "line",
        "fold",
        "border",
        "target",
        "lit",
    ];

    public static void LayOut(GameObject row)
    {
        row.Get<LaneLayout>()?.IsEnabled = false;
        row.Get<BeatFolds>()?.IsEnabled = false;
        // Only the renderer is disabled, not its object, so children and other components of a
        // hidden part go on working. Inactive parts are included, as they may be shown later.
        foreach (var part in row.AllInChildren<SpriteRenderer>(includeInactive: true))
            if (Unseen.Contains(part.GameObject.Name))
                part.IsEnabled = false;
        foreach (
            var (lane, animator) in (row.Get<TapAreaController>()?.laneAnimators ?? []).Index()
        )
        {
            // The pressed face is the same pad at 0.94 of the size, so the pad seems to shrink
            // under a finger.
            MakePad(animator.GameObject.Find("key up"), lane);
            MakePad(animator.GameObject.Find("key down"), lane, Pressed);
            // Key signs are left out where the game is played with fingers.
            if (!row.World.Input.Touches.AreFingers)
                AddKey(animator.GameObject, lane);
        }
    }

    /// <summary>Which key plays it, on its lower edge.</summary>
    private static void AddKey(GameObject pad, int lane)
    {
        var key = LaneTemplate.AddKey("key", pad, lane, ControlState.Normal, KeyOrder);
        key.LocalPosition = new(0, KeyDown);
        key.LocalScale *= KeySize;
    }

    private static void MakePad(GameObject? key, int lane, float scale = 1)
    {
        // A lane without this object, or one whose object has no Painting, is left as it was.
        if (key?.Get<Painting>() is not { } face)
            return;
        face.Artwork = new Pressable(Skins[lane], Radius, false, ControlState.Normal);
        face.Rectangle.SizeOffset = Size;
        key.Transform.LocalPosition = default;
        key.Transform.LocalScale *= scale;
        // The first child makes way for the new icon, so it must go before AddIcon and the key
        // must have a child. The icon is sorted one above the face to be seen on it.
        key.Children[0].Destroy();
        key.AddIcon(Signs[lane], SignSize, SKColors.White).sortingOrder = face.sortingOrder + 1;
    }
}
