using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Game.TilesHop;

/// <summary>
/// Draws the canal: first what lies on the water, then all that stands, from far to near. It covers the whole screen and
/// counts in its pixels, so that the scenery is copied and not scaled.
/// </summary>
public sealed partial class HopRoad : Drawable
{
    /// <summary>Pixels across the canal.</summary>
    private const float Finest = 760;

    private const float StripDepth = 1.5f;

    /// <summary>Where the canal is only looked at, nobody hops there.</summary>
    public TilesHopGameManager? manager;

    /// <summary>How far the eye has come where nobody hops.</summary>
    public float along;

    private readonly SKPaint paint = new();
    private readonly List<Standing> standing = [];
    private Func<HopPictures>? paintPictures;
    private Task<HopPictures>? painting;

    /// <summary>Painted, and on their way to the graphics card.</summary>
    private HopPictures? arriving;
    private HopPictures? pictures;

    /// <summary>There is something to be seen, if it could be painted.</summary>
    public bool IsPainted => pictures != null || painting is { IsFaulted: true };

    /// <summary>The size of the pictures. On very fine screens they are stretched, or they would take too much memory.</summary>
    private SKSize Painted
    {
        get
        {
            var screen = World.Renderer.ScreenSize;
            float share = MathF.Min(1, Finest / HopView.Of(screen, 0).Width);
            return new(MathF.Round(screen.X * share), MathF.Round(screen.Y * share));
        }
    }

    protected override bool IsInPixels => true;

    /// <summary>Paints all that is seen of the canal, in the colours of this run. That takes a moment, in the background.</summary>
    /// <param name="signs">What the platforms show.</param>
    public void Paint(HopSigns? signs = null)
    {
        var theme = new HopTheme(GameTheme.Instance.currentGameColor);
        bool isPlayed = manager != null;
        paintPictures = () => new(new HopView(Painted, 0), theme, signs, isPlayed);
        painting = World.Resources.Read(paintPictures);
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (pictures is not { } from)
            return;
        var screen = World.Renderer.ScreenSize;
        canvas.Scale(screen.X / from.Screen.Width, screen.Y / from.Screen.Height);
        var view = new HopView(from.Screen, manager?.player.Along ?? along);
        paint.Color = SKColors.White;
        canvas.DrawImage(from.Scenery.Image, 0, 0, HopSeries.SamplingOn(canvas, isLarge: true));
        DrawWater(canvas, view, from);
        if (manager != null)
            DrawLight(canvas, view, from.Ball, manager.player);
        CollectStanding(view);
        foreach (var one in standing)
            Draw(canvas, view, from, one);
        // Above the drum that it has left, which is a little nearer to the eye.
        if (manager == null)
            return;
        DrawBall(canvas, view, from.Ball, manager.player);
        DrawSplashes(canvas, view);
        DrawSparks(canvas, view, from.Spark, manager.levelGenerator.Platforms);
    }

    protected override void OnDestroyed()
    {
        Clear(pictures);
        Clear(arriving);
        paint.Dispose();
    }

    /// <summary>In a window of a new size the old pictures are stretched until there are others.</summary>
    protected override void OnFrame()
    {
        if (painting is { IsCompletedSuccessfully: true } done)
        {
            (arriving, painting) = (done.Result, null);
            foreach (var picture in arriving.All)
                World.Renderer.Bring(picture);
        }
        if (arriving != null && !World.Renderer.IsBringing)
        {
            Clear(pictures);
            (pictures, arriving) = (arriving, null);
        }
        if (painting == null && arriving == null && pictures != null && pictures.Screen != Painted)
            painting = World.Resources.Read(paintPictures!);
    }

    private static void Clear(HopPictures? old)
    {
        foreach (var picture in old?.All ?? [])
            picture.Clear();
    }

    /// <summary>Places in a row that stands still while the ball passes it, from far to near.</summary>
    private static IEnumerable<int> Row(HopView view, float step, float nearest)
    {
        int last = (int)MathF.Floor((view.Ball + HopView.Sight) / step);
        int first = (int)MathF.Ceiling((view.Ball - HopView.Behind + nearest) / step);
        for (int i = last; i >= first; i--)
            yield return i;
    }

    private void CollectStanding(HopView view)
    {
        standing.Clear();
        CollectBanks(view);
        if (manager != null)
            CollectDrums(view, manager.levelGenerator);
        standing.Sort(static (one, other) => other.Distance.CompareTo(one.Distance));
    }

    private void Draw(SKCanvas canvas, HopView view, HopPictures from, Standing one)
    {
        switch (one.Kind)
        {
            case Kind.House:
                DrawHouse(canvas, view, from, one);
                break;
            case Kind.Lamp:
                from.Lamp.Draw(canvas, OnBank(view, one, aside: 0.35f), one.Distance, paint);
                break;
            case Kind.Folk:
                DrawFolk(canvas, view, from, one);
                break;
            default:
                DrawDrum(canvas, view, from, one);
                break;
        }
    }

    private enum Kind
    {
        House,
        Lamp,
        Folk,
        Drum,
    }

    /// <param name="Side">Below 0 on the left; houses of further streets have higher numbers.</param>
    private readonly record struct Standing(
        Kind Kind,
        float Distance,
        int Side,
        int Number,
        Drum Drum
    );
}
