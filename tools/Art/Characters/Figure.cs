namespace Lanternfall.Art.Characters;

/// <summary>Shapes, colours and joints: a tree of limbs, a face and two hands. A body is about 324 wide.</summary>
public sealed record Figure
{
    public required Limb Body { get; init; }
    public required Face Face { get; init; }
    public required HandStyle Hands { get; init; }

    /// <summary>The second of a pair, drawn in front.</summary>
    public Figure? Partner { get; init; }

    public Figure WithoutHands =>
        this with
        {
            Hands = Hands with { Left = false, Right = false },
            Partner = Partner?.WithoutHands,
        };

    /// <summary>x, y is where the middle of the body goes.</summary>
    public void Draw(SKCanvas canvas, Pose pose, float x, float y, float scale, bool glow = true) =>
        canvas.At(
            x,
            y,
            scale,
            () =>
            {
                new Puppet(canvas, this, pose, glow).Draw();
                Partner?.Draw(canvas, pose.Partner ?? pose, 0, 0, 1, glow);
            }
        );
}

public sealed record HandStyle(SKColor Colour, SKColor Shade)
{
    /// <summary>What both hands hold.</summary>
    public Part[] Held { get; init; } = [];

    /// <summary>What is drawn out between them.</summary>
    public Bellows? Bellows { get; init; }
    public bool Left { get; init; } = true;
    public bool Right { get; init; } = true;
}
