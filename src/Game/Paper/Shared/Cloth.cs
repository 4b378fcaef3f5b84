using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>A rail with lamps between stage and lanes, and the cloth that hangs from it.</summary>
public sealed record Cloth : PaperPiece
{
    /// <summary>In units of the canvas.</summary>
    public const float Height = 62;

    private const float Rail = 22;
    private const float Beyond = 20;
    private const float Lamps = 60;

    /// <summary>Hangs another cloth in place of the usual one.</summary>
    public static void Hang(Rectangle place, Sprite cloth)
    {
        place.GameObject.Get<Painting>()!.IsEnabled = false;
        // Not before the lanes that stand beside a wide stage.
        var stage = new GameObject("stage", place.GameObject).Add<ClipArea>();
        stage.Rectangle.Fill(new(0, -Height));
        var picture = new GameObject("cloth", stage.GameObject).Add(new Image { Sprite = cloth });
        picture.TakeOwnSize();
        var area = picture.Rectangle;
        var size = area.SizeOffset;
        // It goes on beyond both edges, and on wide windows it is stretched.
        (area.AnchorMin, area.AnchorMax) = (Anchor.TopLeft, Anchor.TopRight);
        area.Pivot = new(0.5f, cloth.Pivot.Y);
        area.SizeOffset = new(size.X * cloth.Pivot.X * 2, size.Y);
        area.AnchoredPosition = new(0, -Height);
    }

    protected override Margins Margins => new(0, 40, 0, 20);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        var (left, right) = (box.Left - Beyond, box.Right + Beyond);
        int bows = (int)MathF.Round(box.Width / 112);
        using (var cloth = Shapes.Scallops(left, 10, right, 88, bows, 34))
        using (var trim = Shapes.Scallops(left, 10, right, 80, bows, 32))
        {
            canvas.Sheet(cloth, "#C2416A", "#7D2461", lift: 14, shadow: .8f, lip: 0);
            canvas.Inside(cloth, () => canvas.Stroke(trim, Palette.AmberLight.Opacity(.9f), 5));
        }
        using (var rail = Shapes.Between(left, 0, right, Rail, 8))
            canvas.Sheet(rail, Palette.AmberLight, Palette.Hex("#E4873A"), lift: 6, lip: .5f);
        for (int i = 0; 30 + i * Lamps < box.Width; i++)
            Lamp(canvas, 30 + i * Lamps, isLit: i % 2 == 0);
    }

    private static void Lamp(SKCanvas canvas, float x, bool isLit)
    {
        const float middle = Rail / 2;
        if (isLit)
            canvas.Glow(x, middle, 22, Palette.Glow, .9f);
        using var lamp = Shapes.Circle(x, middle, 5);
        canvas.Fill(lamp, isLit ? SKColors.White : Palette.Hex("#9A5A3C"));
    }
}
