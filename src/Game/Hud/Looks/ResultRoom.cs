using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Hud;

/// <summary>
/// Shares the screen between the stage and the bill below it. Where the neighbours' news take some of it, the stage gives way, so
/// that all of the bill is seen.
/// </summary>
internal sealed class ResultRoom : Component
{
    /// <summary>Of the buttons at the foot.</summary>
    private const float Foot = 134;
    private const float Air = 12;

    /// <summary>How far the page goes on behind the ground of the buttons.</summary>
    public const float Hidden = 30;

    /// <summary>Where the bill begins as long as there is room.</summary>
    private const float Top = 506;

    /// <summary>Where the night has come as long as there is room.</summary>
    private const float NightEnd = 596;

    /// <summary>From the upper edge to what is called out over the stage.</summary>
    public const float ShoutTop = 50;

    /// <summary>The share of what goes up over the stage that would hide the singers' faces.</summary>
    private const float Covered = 1.15f;

    /// <summary>Of the grade where it has the place of the stage, and how much of it lies on the bill then.</summary>
    private const float LargestGrade = 340;
    private const float OnBill = 50;

    /// <summary>Of the grade on a bill that goes up to the singers' chins.</summary>
    private const float SmallGrade = 164;
    private const float ShoutFoot = 165;

    /// <summary>How high the bill is.</summary>
    public required float bill;
    public required ScrollArea page;

    /// <summary>Gets smaller with the singers, whose eyes it would hide.</summary>
    public required Rectangle shout;
    public required Painting night;

    /// <summary>Lies before the stage as soon as something is pulled up there.</summary>
    public required Painting haze;

    /// <summary>Has the stage's place where that is seen beside the screen.</summary>
    public required Rectangle grade;

    /// <summary>Behind it then.</summary>
    public required Rectangle rays;

    /// <summary>How far the page reaches up over the stage, for a bill that goes up there.</summary>
    public float rise;

    private (float, bool) shown;

    protected override void OnFrame()
    {
        haze.color = haze.color.WithAlpha(
            Math.Clamp((page.Position.Y - rise) / EveningHaze.Height, 0, 1)
        );
        bool isAside = StageBeside.HasRoom(World);
        float top = MathF.Min(Top, Transform.Rectangle!.Height - Foot - bill - 12);
        if ((top, isAside) == shown)
            return;
        shown = (top, isAside);
        float end = top - PlaceGrade(top, isAside) - Air - rise;
        page.Rectangle.Fill(new(0, Foot - Hidden, 0, end));
        haze.At(Anchor.Top, 0, end - EveningHaze.Height / 2);
        float stage = top - rise * Covered;
        float part = stage / Top;
        // Has come where the stage ends, which would be seen as an edge otherwise.
        night.At(Anchor.Top, 0, NightEnd * part - night.Rectangle.Height);
        shout.At(Anchor.Top, 0, ShoutTop * part).Transform.LocalScale = new(part);
        World.FindFirst<Encore>()?.Shrink(part);
    }

    /// <summary>Gives back how far it reaches over the bill.</summary>
    private float PlaceGrade(float top, bool isAside)
    {
        // A bill that goes up over the stage needs the place itself.
        bool isLarge = isAside && rise == 0;
        float size =
            isLarge ? MathF.Min(LargestGrade, top + OnBill - ShoutFoot * top / Top)
            : rise > 0 ? SmallGrade
            : ResultSeal.Across;
        float above = isLarge ? size - OnBill : ResultSeal.Above * size / ResultSeal.Across;
        grade.Transform.LocalScale = new(size / ResultSeal.Across);
        grade.At(Anchor.Top, 0, -above);
        rays.AnchoredPosition = new(0, above - size / 2 - top);
        rays.GameObject.SetActive(isAside);
        var column = page.content!.Get<Column>()!;
        column.Padding = column.Padding with { Top = above + Air + rise };
        return above;
    }
}
