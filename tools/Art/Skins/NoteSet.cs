using Lanternfall.Art.Pictures;

namespace Lanternfall.Art.Skins;

/// <summary>
/// Notes, their tails and their targets. Every set keeps the four shapes, because players find their lanes by them, and the
/// lanes' colours.
/// </summary>
public abstract class NoteSet : SkinSet
{
    private const float TargetSize = 1.08f;
    private const float Side = 60;

    /// <summary>Further than any tail is seen.</summary>
    private const float Far = 600;

    /// <summary>Leaves nothing but cold grey light.</summary>
    private static readonly float[] Cold =
    [
        .16f,
        .31f,
        .06f,
        0,
        .1f,
        .14f,
        .27f,
        .05f,
        0,
        .07f,
        .2f,
        .39f,
        .07f,
        0,
        .22f,
        0,
        0,
        0,
        1,
        0,
    ];

    protected sealed override string Kind => "notes";

    protected sealed override void Fill(Album album)
    {
        for (int i = 0; i < 4; i++)
        {
            int lane = i;
            album.Add($"note-{lane}", canvas => Draw(canvas, lane));
            album.Add($"gone-{lane}", canvas => DrawGone(canvas, lane));
            album.Add($"target-{lane}", canvas => DrawTarget(canvas, lane, isLit: false));
            album.Add($"target-lit-{lane}", canvas => DrawTarget(canvas, lane, isLit: true));
            // One unit long, to be stretched to the length of the note.
            album.Add(
                $"body-{lane}",
                new(-Side, -Album.WindowUnit, Side, 0),
                canvas => DrawTail(canvas, lane, Far, Far),
                bleed: 2
            );
            album.Add(
                $"end-{lane}",
                new(-Side, 0, Side, Side),
                canvas => DrawTail(canvas, lane, Far, 40),
                bleed: 2
            );
        }
    }

    /// <param name="shape">The lane's, about 150 wide.</param>
    protected abstract void DrawNote(SKCanvas canvas, int lane, SKPath shape);

    /// <summary>Calm: it waits there all the time, and notes have to be seen over it. 12 beyond the shape is free lane.</summary>
    /// <param name="isLit">While it is pressed.</param>
    protected abstract void DrawTarget(SKCanvas canvas, int lane, SKPath shape, bool isLit);

    /// <summary>From so far above 0 down to its end so far below. It is stretched: nothing may lie across it.</summary>
    protected abstract void DrawTail(SKCanvas canvas, int lane, float above, float below);

    private void Draw(SKCanvas canvas, int lane)
    {
        using var shape = NoteShapes.Of(lane);
        DrawNote(canvas, lane, shape);
    }

    /// <summary>A note that was missed is cold and has fallen over.</summary>
    private void DrawGone(SKCanvas canvas, int lane)
    {
        using var cold = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix(Cold) };
        canvas.SaveLayer(cold);
        canvas.At(0, 0, .96f, () => Draw(canvas, lane), 11);
        canvas.Restore();
    }

    private void DrawTarget(SKCanvas canvas, int lane, bool isLit)
    {
        using var shape = NoteShapes.Of(lane);
        canvas.At(0, 0, TargetSize, () => DrawTarget(canvas, lane, shape, isLit));
    }
}
