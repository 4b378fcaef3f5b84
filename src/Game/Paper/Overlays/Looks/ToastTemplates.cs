using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>A note that is pushed up from the foot of the screen, where otherwise the neighbours say something.</summary>
internal static class ToastTemplates
{
    private const string Foot = "foot";

    /// <summary>Where toasts start from it, so much lower, only their first line looks over the edge.</summary>
    private const float FootHeight = 373;

    /// <summary>All of what lies there, however short the text is.</summary>
    private static readonly Vector2 Paper = new(Space.Width, 200);

    private static readonly TextStyle Writing = new(21, Palette.Ink);

    public static void BuildHolder(GameObject root)
    {
        root.BecomeCanvas(OverlayTemplates.ToastOrder);
        root.Add(new BesideCanvas { isOverVeils = true });
        new GameObject(Foot, root).Add<Rectangle>();
    }

    /// <summary>In a wide window the neighbours talk beside the screens, at the other end of the stage.</summary>
    /// <returns>The part of the holder on which toasts stand.</returns>
    internal static GameObject PlaceFoot(GameObject holder)
    {
        var foot = holder.Find(Foot)!;
        bool isBeside = holder.Get<BesideCanvas>()!.IsBeside;
        foot.Transform.Rectangle!.Place(
            isBeside ? Anchor.BottomRight : Anchor.Bottom,
            new(isBeside ? -Paper.X / 2 - Space.Edge : 0, FootHeight),
            default
        );
        return foot;
    }

    public static void BuildToast(GameObject root)
    {
        // Longer texts grow upwards: their last line would be cut off below.
        root.Add<Rectangle>().Pivot = Anchor.Bottom;
        root.AddPiece("paper", Paper, new Sheet(Skin.Paper, 60, Lift: 12)).At(Anchor.Top, 0, -9);
        var text = root.AddParagraph("", Writing, 100).At(Anchor.Middle);
        root.Add(new Toast { text = text });
    }
}
