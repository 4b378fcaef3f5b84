using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>A note that is pushed up from the foot of the screen, where otherwise the neighbours say something.</summary>
internal static class ToastTemplates
{
    /// <summary>Where toasts start from it, so much lower, only their first line looks over the edge.</summary>
    private const float FootHeight = 390;

    /// <summary>All of what lies there, however short the text is.</summary>
    private static readonly Vector2 Paper = new(Space.Width, 200);

    private static readonly TextStyle Writing = new(21, Palette.Ink);

    public static void BuildHolder(GameObject root)
    {
        root.BecomeCanvas(OverlayTemplates.ToastOrder);
        new GameObject(ToastManager.Foot, root)
            .Add<Rectangle>()
            .Place(Anchor.Bottom, new(0, FootHeight), default);
    }

    public static void BuildToast(GameObject root)
    {
        root.Add<Rectangle>();
        root.AddPiece("paper", Paper, new Sheet(Skin.Paper, 60, Lift: 12)).At(Anchor.Top, 0, -9);
        var text = root.AddParagraph("", Writing, 100).At(Anchor.Middle);
        root.Add(new Toast { text = text });
    }
}
