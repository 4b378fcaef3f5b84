namespace Lanternfall.Art.Characters;

/// <summary>A filled shape. Marks lie on it and never leave it.</summary>
public sealed record Part(SKPath Shape, Wash Wash, params Mark[] Marks)
{
    /// <summary>Whether a fine line runs around it, inside the heavy one of the limb.</summary>
    public bool Line { get; init; } = true;
}

/// <summary>How a shape is coloured.</summary>
public abstract record Wash;

public sealed record Flat(SKColor Colour) : Wash;

/// <summary>Colours that change from top to bottom.</summary>
public sealed record Fall(float Top, float Bottom, params SKColor[] Colours) : Wash;

/// <summary>Light from within, brightest at x, y.</summary>
public sealed record Lit(float X, float Y, float Radius, params SKColor[] Colours) : Wash;

/// <summary>Something drawn on a part.</summary>
public abstract record Mark;

public sealed record Patch(SKPath Shape, Wash Wash) : Mark;

public sealed record Seam(SKPath Shape, SKColor Colour, float Width) : Mark
{
    /// <summary>Lengths of stitch and gap; none for a whole line.</summary>
    public float[]? Dash { get; init; }
}

/// <summary>A seam that fades where the light behind it is brightest, so that it never crosses the face.</summary>
public sealed record Rib(SKPath Shape, SKColor Colour, float Width = 5) : Mark;

/// <summary>The one shade of a part: a crescent away from the light at the upper left.</summary>
public sealed record Shade(SKColor Colour, float X, float Y) : Mark;

/// <summary>Light that the surface throws back.</summary>
public sealed record Gleam(SKPath Shape, float Width = 14, float Strength = .85f) : Mark;
