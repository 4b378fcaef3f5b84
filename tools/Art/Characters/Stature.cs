using Lanternfall.Art.Sheets;

namespace Lanternfall.Art.Characters;

/// <summary>How large a character stands on the stage: its body, without the hands, fits the room there is.</summary>
/// <param name="Scale">Pixels for each unit of the figure.</param>
/// <param name="Foot">The point of the figure that touches the ground.</param>
public sealed record Stature(float Scale, SKPoint Foot)
{
    /// <summary>
    /// A portrait window 1080 wide shows a unit with 168.75 pixels. This is somewhat more, for landscape windows and cards.
    /// </summary>
    public const float PixelsPerUnit = 200;

    /// <summary>In units of the world.</summary>
    private const float RoomWidth = 1.69f;
    private const float RoomHeight = 1.83f;

    // It is measured on a small picture: this many units to each side, at this scale.
    private const int Reach = 640;
    private const float Small = .25f;

    public static Stature Of(Character who)
    {
        var body = Extent(who.Figure.WithoutHands, who[Move.Idle]);
        float scale =
            PixelsPerUnit * who.Size * Math.Min(RoomWidth / body.Width, RoomHeight / body.Height);
        return new(scale, new(body.MidX, body.Bottom));
    }

    /// <summary>The figure in a pose, at the size in which it is played, hung from its foot.</summary>
    public Cutout Cut(Figure figure, Pose pose) =>
        Cutout.Of(
            canvas =>
                figure.Draw(canvas, pose, -Foot.X * Scale, -Foot.Y * Scale, Scale, glow: false),
            (int)(PixelsPerUnit * RoomHeight * 2)
        );

    /// <summary>The room that a figure takes in a pose, in its own measure.</summary>
    public static SKRect Extent(Figure figure, Pose pose)
    {
        var small = Cutout.Of(
            canvas => figure.Draw(canvas, pose, 0, 0, Small, glow: false),
            (int)(Reach * Small)
        );
        var (left, top) = (-small.Pivot.X / Small, -small.Pivot.Y / Small);
        return SKRect.Create(left, top, small.Picture.Width / Small, small.Picture.Height / Small);
    }
}
