using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

internal static class ToastTemplates
{
    private static readonly TextStyle Writing = new(20, Palette.Ink);

    public static void BuildHolder(GameObject root) =>
        root.BecomeCanvas(OverlayTemplates.ToastOrder);

    public static void BuildToast(GameObject root)
    {
        root.Add<Rectangle>();
        // The toast becomes a little larger than its text; the paper needs round ends besides.
        root.AddPiece("paper", default, new Sheet(Skin.Paper, 1000, Lift: 12))
            .Rectangle.Fill(new(-26, -11));
        var text = root.AddParagraph("", Writing, 100).At(Anchor.Middle);
        root.Add(new Toast { text = text });
    }
}
