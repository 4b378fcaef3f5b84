using Lanternfall.Art.Pictures;
using Lanternfall.Art.Stages;

namespace Lanternfall.Art.Building;

/// <summary>What of a stage's drawing the game's window can show, and how its lengths become those of the world.</summary>
public static class View
{
    /// <summary>Pixels of the window for each unit of the drawing.</summary>
    private const float Scale = .75f;

    /// <summary>Of the drawing, in the world.</summary>
    public const float Unit = Scale / Album.WindowUnit;

    /// <summary>The height of the drawing that lies in the middle of the window, far below the stage.</summary>
    private const float Middle = 1399.33f;

    /// <summary>With some room for what moves.</summary>
    private static readonly SKRect Area = new(Stage.Left - 40, -20, Stage.Right + 40, Stage.Below);

    /// <summary>Leads from the drawing to the pixels of a picture.</summary>
    public static readonly SKMatrix Placement = SKMatrix.CreateScaleTranslation(
        Scale,
        Scale,
        -Area.Left * Scale,
        -Area.Top * Scale
    );

    public static readonly SKSizeI Size = new(
        (int)(Area.Width * Scale),
        (int)(Area.Height * Scale)
    );

    /// <summary>The pixel that lies at 0, 0 in the world.</summary>
    public static readonly SKPoint Origin = Placement.MapPoint(Stage.Middle, Middle);

    /// <summary>Where a pixel lies in the world.</summary>
    public static SKPoint ToWorld(SKPoint pixel) =>
        new((pixel.X - Origin.X) / Album.WindowUnit, (Origin.Y - pixel.Y) / Album.WindowUnit);
}
