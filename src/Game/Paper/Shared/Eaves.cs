using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>The shadow of what lies above a list. What is pulled up there goes away under it.</summary>
internal sealed class Eaves : Component
{
    private const float Height = 40;

    public required ScrollArea list;
    public required GameObject shadow;

    public static void Add(ScrollArea list)
    {
        var shadow = list.GameObject.AddPiece("eaves", new(0, Height), new Dusk());
        shadow.Across(Anchor.Top, 0, 0);
        list.GameObject.Add(new Eaves { list = list, shadow = shadow.GameObject });
    }

    /// <summary>The list has its rows now, over which it falls.</summary>
    protected override void OnFirstFrame() =>
        shadow.SiblingIndex = list.GameObject.Children.Count - 1;

    protected override void OnFrame() => shadow.SetActive(list.Position.Y > 1);

    private sealed record Dusk : PaperPiece
    {
        private static readonly SKColor[] Soft =
        [
            SKColors.Transparent,
            SKColors.Black,
            SKColors.Black,
            SKColors.Transparent,
        ];

        protected override void Cut(SKCanvas canvas, SKRect box)
        {
            // A list in the middle of a screen ends where nothing else does.
            float edge = Space.Edge / box.Width;
            using var dusk = Paints.Vertical(
                box.Top,
                box.Bottom,
                Palette.Night0.Opacity(.75f),
                Palette.Night0.Opacity(0)
            );
            using var sides = Paints
                .Linear(box.Left, 0, box.Right, 0, Soft, [0, edge, 1 - edge, 1])
                .Blend(SKBlendMode.DstIn);
            canvas.SaveLayer();
            canvas.DrawRect(box, dusk);
            canvas.DrawRect(box, sides);
            canvas.Restore();
        }
    }
}
