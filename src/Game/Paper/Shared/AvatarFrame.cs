using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>What a player earned to wear around his portrait.</summary>
internal enum FrameKind
{
    /// <summary>The lace that is bought with a ticket.</summary>
    Ticket,

    /// <summary>Leaves, from an event where points are gathered.</summary>
    Leaves,

    /// <summary>Rays, from an event that ranks the best singers.</summary>
    Rays,
}

/// <summary>It lies behind the portrait.</summary>
/// <param name="Rank">1 to 3, or 4 for the places up to the tenth.</param>
internal sealed record AvatarFrame(FrameKind Kind, int Rank = 4) : PaperPiece
{
    /// <summary>That of <see cref="FrameKind.Ticket"/>.</summary>
    public const string TicketId = "vip-ticket";
    private const string Farming = "farming-event-";
    private const string Ranking = "pp-ranking-event-";

    protected override Margins Margins => new(60);

    /// <summary>None for the id of the bare face. Those of events end in the rank, "410" for the places from 4 to 10.</summary>
    public static AvatarFrame? Of(string frameId) =>
        frameId switch
        {
            TicketId => new(FrameKind.Ticket),
            _ when frameId.StartsWith(Farming, StringComparison.Ordinal) => new(
                FrameKind.Leaves,
                RankOf(frameId)
            ),
            _ when frameId.StartsWith(Ranking, StringComparison.Ordinal) => new(
                FrameKind.Rays,
                RankOf(frameId)
            ),
            _ => null,
        };

    private static int RankOf(string frameId) =>
        frameId[(frameId.LastIndexOf('-') + 1)..] switch
        {
            "1" => 1,
            "2" => 2,
            "3" => 3,
            _ => 4,
        };

    /// <summary>Everything is drawn for a portrait with a radius of 100.</summary>
    protected override void Cut(SKCanvas canvas, SKRect box) =>
        canvas.At(box.MidX, box.MidY, box.Width / 200, () => Draw(canvas));

    private void Draw(SKCanvas canvas)
    {
        var skin = Medal.SkinOf(Rank);
        if (Rank == 1)
            canvas.Glow(0, 0, 190, Palette.Amber, .55f);
        if (Kind == FrameKind.Leaves)
            canvas.OnBothSides(0, () => DrawLeaves(canvas, skin));
        using var lace =
            Kind == FrameKind.Rays
                ? Shapes.Star(136, .8f, 14, .05f)
                : Shapes.Star(118, .93f, 18, .1f);
        canvas.Sheet(lace, skin.Top, skin.Bottom, lift: 5, shadow: .5f, lip: .5f);
        if (Rank < 4)
            DrawGem(canvas, skin);
    }

    private static void DrawLeaves(SKCanvas canvas, Skin skin)
    {
        for (int i = 0; i < 5; i++)
        {
            float angle = 78 - i * 27;
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            canvas.At(
                cos * 116,
                sin * 116,
                1 - i * .07f,
                () =>
                {
                    using var leaf = Shapes.Svg("M0 26 C-24 8 -18 -22 0 -40 C18 -22 24 8 0 26 Z");
                    canvas.Sheet(leaf, skin.Top, skin.Bottom, lift: 4, shadow: .45f, lip: .5f);
                },
                angle + 38
            );
        }
    }

    /// <summary>A small light at the lower edge, where no head hides it.</summary>
    private static void DrawGem(SKCanvas canvas, Skin skin)
    {
        using var seat = Shapes.Circle(0, 112, 22);
        using var gem = Shapes.Circle(0, 112, 13);
        canvas.Sheet(seat, Palette.Paper, Palette.PaperLow, lift: 4, shadow: .45f, lip: .6f);
        canvas.Sheet(gem, skin.Top, skin.Bottom, lift: 0, shadow: 0, lip: .5f);
    }
}
