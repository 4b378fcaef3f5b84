/*
 * Builds the canvas that toasts lie on and the toast itself, a paper sheet with a paragraph in its
 * middle. The text starts empty, and the Toast component receives both parts.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>A small note.</summary>
internal static class ToastTemplates
{
    private static readonly TextStyle Writing = new(21, Palette.Ink);

    public static void BuildHolder(GameObject root) =>
        root.BecomeCanvas(OverlayTemplates.ToastOrder);

    public static void BuildToast(GameObject root)
    {
        // Longer texts grow upwards, away from what was pressed.
        root.Add<Rectangle>().Place(Anchor.Bottom, default, default);
        // The padding is read from Toast, so a change there reaches the sheet too.
        var look = new Sheet(Skin.Paper, Radius: 26, Lift: 12, Padding: Toast.Padding);
        var paper = root.AddPiece("paper", default, look).Rectangle.Fill();
        var text = paper.GameObject.AddParagraph("", Writing, 100).At(Anchor.Middle);
        root.Add(new Toast { text = text, paper = paper });
    }
}
