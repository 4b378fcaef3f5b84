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
    private const float Above = ResultSeal.Above + 12;

    /// <summary>How far the page goes on behind the ground of the buttons.</summary>
    public const float Hidden = 30;

    /// <summary>Where the bill begins as long as there is room.</summary>
    private const float Top = 506;

    /// <summary>The same where the stage is seen beside the screen: there is more room for the songs below the bill.</summary>
    private const float BelowShout = 280;

    /// <summary>Where the night has come as long as there is room.</summary>
    private const float NightEnd = 596;

    /// <summary>From the upper edge to what is called out over the stage.</summary>
    public const float ShoutTop = 50;

    /// <summary>The share of what goes up over the stage that would hide the singers' faces.</summary>
    private const float Covered = 0.7f;

    /// <summary>How high the bill is.</summary>
    public required float bill;
    public required ScrollArea page;

    /// <summary>Gets smaller with the singers, whose eyes it would hide.</summary>
    public required Rectangle shout;
    public required Painting night;

    /// <summary>Lies before the stage as soon as something is pulled up there.</summary>
    public required Painting haze;

    /// <summary>How far the page reaches up over the stage, for a bill that goes up there.</summary>
    public float rise;

    private float shown;

    protected override void OnFrame()
    {
        haze.color = haze.color.WithAlpha(
            Math.Clamp((page.Position.Y - rise) / EveningHaze.Height, 0, 1)
        );
        bool isAlone = !StageBeside.HasRoom(World);
        float top = !isAlone
            ? BelowShout
            : MathF.Min(Top, Transform.Rectangle!.Height - Foot - bill - 12);
        if (top == shown)
            return;
        shown = top;
        float end = top - Above - rise;
        page.Rectangle.Fill(new(0, Foot - Hidden, 0, end));
        haze.At(Anchor.Top, 0, end - EveningHaze.Height / 2);
        float stage = top - rise * Covered;
        float part = stage / Top;
        // Has come where the stage ends, which would be seen as an edge otherwise.
        night.At(Anchor.Top, 0, NightEnd * part - night.Rectangle.Height);
        float size = isAlone ? part : 1;
        shout.At(Anchor.Top, 0, ShoutTop * size).Transform.LocalScale = new(size);
        World.FindFirst<Encore>()?.Shrink(part);
    }
}
