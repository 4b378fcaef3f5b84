using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Paper;

/// <summary>
/// Shows where the arrow keys have led, over everything else. While a song is sung they are its lanes, unless a question lies
/// over it: a battle goes on behind that.
/// </summary>
internal sealed class KeyRing : Component
{
    private const int OverEverything = 30000;

    /// <summary>Between what is chosen and the line around it.</summary>
    private const float Room = 2;

    /// <summary>How far the ring and its glow may reach out of a list, whose upper and lower edge may lie under a bar.</summary>
    private const float Reach = 18;

    private Canvas canvas = null!;
    private ClipArea sight = null!;
    private Painting frame = null!;

    public static void Add(World world)
    {
        var holder = new GameObject("key ring");
        holder.KeepAcrossScenes();
        var ring = holder.Add<KeyRing>();
        ring.canvas = holder.Add(new Canvas { sortingOrder = OverEverything });
        holder.Add<CanvasScaleMatchModifier>();
        ring.sight = new GameObject("sight", holder).Add<ClipArea>();
        ring.frame = new GameObject("frame", ring.sight.GameObject).Add(
            new Painting { Artwork = new KeyFrame() }
        );
    }

    protected override void OnLateFrame()
    {
        var chosen = SceneLoadingIcon.CoversScreen ? null : World.Presses.Cursor.Place;
        frame.GameObject.SetActive(chosen != null);
        if (chosen == null)
            return;
        var part = chosen.Get<RingedPart>()?.part ?? chosen.Rectangle;
        var place = Canvas.Of(chosen.GameObject).WorldToScreen(part.WorldBounds);
        float unit = canvas.ScaleFactor;
        var (bottom, top) = FindSight(chosen, unit);
        sight.Rectangle.Place(
            default,
            new(0, bottom),
            new(World.Screen.Size.X / unit, top - bottom)
        );
        var corner = place.Min / unit - new Vector2(Room, Room + bottom);
        frame.Rectangle.Place(default, corner, place.Size / unit + new Vector2(2 * Room));
    }

    /// <summary>The wheel may have turned a part of what is chosen out of sight.</summary>
    private (float Bottom, float Top) FindSight(Control chosen, float unit)
    {
        var list = chosen.GameObject.Parent?.InParents<ScrollArea>();
        if (list is not { isVertical: true })
            return (0, World.Screen.Size.Y / unit);
        var seen = Canvas.Of(list.GameObject).WorldToScreen(list.Sight);
        return (seen.Min.Y / unit - Reach, seen.Max.Y / unit + Reach);
    }
}

/// <summary>What the ring goes around in place of a whole control.</summary>
internal sealed class RingedPart : Component
{
    public required Rectangle part;
}

internal static class RingedParts
{
    /// <summary>For a control whose edge would lie on something that the player wants to see.</summary>
    /// <param name="anchor">Of the part, on the control.</param>
    public static void AddRingedPart(this Control control, Vector2 anchor, Vector2 size)
    {
        var part = new GameObject("ringed", control.GameObject).Add<Rectangle>();
        control.GameObject.Add(new RingedPart { part = part.Place(anchor, default, size) });
    }
}
