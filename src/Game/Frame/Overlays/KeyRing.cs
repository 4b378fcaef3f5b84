using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Frame;

/// <summary>
/// Shows where the arrow keys have led, over everything else. While a song is sung they are its lanes, unless a question lies
/// over it: a battle goes on behind that.
/// </summary>
internal sealed class KeyRing : Component
{
    private const int OverEverything = 30000;

    /// <summary>Between what is chosen and the line around it.</summary>
    private const float Room = 2;

    private Canvas canvas = null!;
    private Painting frame = null!;

    public static void Add(World world)
    {
        var holder = new GameObject("key ring");
        holder.KeepAcrossScenes();
        var ring = holder.Add<KeyRing>();
        ring.canvas = holder.Add(new Canvas { sortingOrder = OverEverything });
        holder.Add<CanvasScaleMatchModifier>();
        ring.frame = new GameObject("frame", holder).Add(new Painting { Artwork = new KeyFrame() });
        world.Presses.Cursor.IsTaken = () =>
            world.Clock.TimeScale > 0
            && GameStatic.ins?.gameController is { isSung: true, AreLanesCovered: false }
            && !CommonPopup.ins.IsOpen;
    }

    protected override void OnLateFrame()
    {
        var chosen = World.Presses.Cursor.Place;
        frame.GameObject.SetActive(chosen != null);
        if (chosen == null)
            return;
        var part = chosen.Get<RingedPart>()?.Rectangle ?? chosen.Rectangle;
        var place = Canvas.Of(chosen.GameObject).WorldToScreen(part.WorldBounds);
        float unit = canvas.ScaleFactor;
        frame.Rectangle.Place(default, place.Min / unit - new Vector2(Room), default);
        frame.Rectangle.SizeOffset = place.Size / unit + new Vector2(2 * Room);
    }
}

/// <summary>What the ring goes around in place of a whole control.</summary>
internal sealed class RingedPart(Rectangle part) : Component
{
    public Rectangle Rectangle => part;
}

internal static class RingedParts
{
    /// <summary>For a control whose edge would lie on something that the player wants to see.</summary>
    /// <param name="anchor">Of the part, on the control.</param>
    public static void AddRingedPart(this Control control, Vector2 anchor, Vector2 size)
    {
        var part = new GameObject("ringed", control.GameObject).Add<Rectangle>();
        control.GameObject.Add(new RingedPart(part.Place(anchor, default, size)));
    }
}
