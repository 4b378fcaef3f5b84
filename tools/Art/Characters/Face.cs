namespace Lanternfall.Art.Characters;

public enum Eyes
{
    Open,
    Happy,
    Calm,
    Shut,
    Angry,
    Sad,
    Half,
    Sleepy,
}

public enum Mouth
{
    Smile,
    Closed,
    Cat,
    Smirk,
    Frown,
    Wobble,
    Chuckle,
    Pout,
    Grin,
    Ah,
    Ee,
    Oh,
    Oo,
    Cry,
    Howl,
    Yell,
    Mew,
    Beam,
    Whistle,
    Fang,
    Raspberry,
}

/// <summary>Measures of a face, from the point between the eyes.</summary>
public sealed record Face
{
    /// <summary>Where on the limb that point lies.</summary>
    public required float X { get; init; }
    public required float Y { get; init; }

    /// <summary>From the middle to one eye.</summary>
    public required float EyeGap { get; init; }
    public float EyeY { get; init; }

    /// <summary>Half the width of an eye.</summary>
    public required float EyeWidth { get; init; }

    /// <summary>Half the height of an eye.</summary>
    public required float EyeHeight { get; init; }
    public required float MouthY { get; init; }
    public float MouthSize { get; init; } = 1;
    public required SKColor Iris { get; init; }
    public SKColor Lid { get; init; }
    public bool Lashes { get; init; }
    public SKColor? Lipstick { get; init; }

    public required SKColor Cheek { get; init; }
    public float CheekGap { get; init; } = 80;
    public float CheekY { get; init; } = 28;

    public float BrowY { get; init; } = 48;
    public float BrowLength { get; init; } = 15;
    public float BrowWidth { get; init; } = 9;

    /// <summary>How far it slides over the glass when the head turns.</summary>
    public float Slide { get; init; } = 15;

    /// <summary>How far it slides over the glass when the head nods.</summary>
    public float Drop { get; init; } = 11;

    /// <summary>What it shows when a pose asks for plain open eyes.</summary>
    public Eyes RestingEyes { get; init; } = Eyes.Open;

    /// <summary>What it shows when a pose asks for a plain smile.</summary>
    public Mouth RestingMouth { get; init; } = Mouth.Smile;

    /// <summary>Instead of a whole row, wherever a mouth shows teeth.</summary>
    public SKPath? Teeth { get; init; }

    /// <summary>Brows as thick as a part of their own, which never come off.</summary>
    public Part? Brow { get; init; }
    public Part[] Beard { get; init; } = [];
}
