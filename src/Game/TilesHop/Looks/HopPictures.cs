using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.TilesHop;

/// <summary>
/// Everything that the canal is drawn with, painted for one size of screen and one theme. That takes a moment on all
/// processor cores, so it belongs to the loading of the song.
/// </summary>
/// <param name="isPlayed">Behind a list nobody hops, and what is near is only larger, not finer: it is there sooner.</param>
internal sealed class HopPictures(HopView view, HopTheme theme, HopSigns? signs, bool isPlayed)
{
    private const float NearestBehindList = 24;

    /// <summary>From the first note's lane to the last one's.</summary>
    public const int Lanes = 4;

    /// <summary>One for each lane, and none.</summary>
    public const int Signs = Lanes + 1;

    public SKSize Screen => view.Screen;
    public Picture Scenery { get; } = HopScenery.Paint(view, theme);
    public HopBall Ball { get; } = new(view);
    public Picture Spark { get; } = PaintSpark();
    public Picture Strip { get; } = HopWave.PaintStrip();
    public HopSeries Wave { get; } =
        new(
            view,
            HopWave.Room,
            (canvas, distance) => HopWave.Paint(canvas, view, theme, distance),
            theme.Haze,
            veil: 0.3f,
            nearest: isPlayed ? HopView.Nearest : NearestBehindList,
            isLarge: true
        );
    public HopSeries Lamp { get; } =
        new(
            view,
            HopBank.LampRoom,
            (canvas, distance) => HopBank.PaintLamp(canvas, view.SlantAt(distance)),
            theme.Haze,
            nearest: 11,
            isLarge: true
        );

    /// <summary>Nobody where the banks are narrow.</summary>
    public HopSeries[] Folk { get; } =
    [
        .. Enumerable
            .Range(0, view.IsWide ? HopBank.Folk : 0)
            .Select(who => new HopSeries(
                view,
                HopBank.FolkRoom,
                (canvas, distance) => HopBank.PaintFolk(canvas, view.SlantAt(distance), who),
                theme.Haze,
                nearest: 8
            )),
    ];
    public HopSeries[] Houses { get; } =
    [
        .. Enumerable
            .Range(0, HopBank.Houses)
            .Select(kind => new HopSeries(
                view,
                HopBank.HouseRoom,
                (canvas, _) => HopBank.PaintHouse(canvas, theme, kind),
                theme.Haze,
                nearest: isPlayed ? 12 : NearestBehindList,
                isLarge: true
            )),
    ];

    /// <summary>One for each sign, and the same again in boats.</summary>
    public HopSeries[] Drums { get; } =
    [
        .. Enumerable
            .Range(0, isPlayed ? 2 * Signs : 0)
            .Select(kind => new HopSeries(
                view,
                HopDrum.Room,
                (canvas, distance) =>
                    HopDrum.Paint(
                        canvas,
                        view.SlantAt(distance),
                        theme,
                        kind % Signs,
                        signs,
                        isAfloat: kind >= Signs
                    ),
                theme.Haze,
                veil: 0.12f
            )),
    ];

    public IEnumerable<Picture> All =>
        Houses
            .Concat(Folk)
            .Concat(Drums)
            .Append(Lamp)
            .Append(Wave)
            .SelectMany(static series => series.Pictures)
            .Concat(Ball.Pictures)
            .Concat([Scenery, Spark, Strip]);

    private static Picture PaintSpark()
    {
        const int size = 64;
        return Picture.Paint(
            size,
            size,
            static canvas =>
            {
                canvas.Glow(size / 2, size / 2, size / 2, Palette.Amber, 1);
                using var star = Shapes.Star(size * 0.4f, 0.36f, 4, 0.1f).At(size / 2, size / 2);
                canvas.Fill(star, SKColors.White);
            }
        );
    }
}

/// <summary>What the notes of the player's choice look like, by lane.</summary>
public sealed record HopSigns(IReadOnlyList<Sprite?> Pictures);
