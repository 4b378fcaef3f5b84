namespace Lanternfall.Game.Stage;

/// <summary>What happens frame by frame, on layers of which the first is in front.</summary>
public sealed class TimeLine
{
    public List<Layer> Layers = [];

    /// <summary>In frames; that of the longest layer.</summary>
    public int TimelineDuration;
}

public sealed class Layer
{
    public string Name = "";

    /// <summary>Its sprites only cut out those of other layers, and are never seen themselves.</summary>
    public bool IsMask;
    public List<Frame> Frames = [];

    /// <summary>What its objects are called.</summary>
    public string KeyName => Name.Length == 0 ? "BlankLayer" : Name;

    public int Duration =>
        Frames.Select(frame => frame.Index + frame.Duration).DefaultIfEmpty().Max();
}

/// <summary>A picture that stands for some frames.</summary>
public sealed class Frame
{
    public string? Label;
    public int Index;
    public int Duration;

    /// <summary>The last one is in front.</summary>
    public List<Element> Elements = [];

    public bool Contains(int frame) => frame >= Index && frame < Index + Duration;
}

/// <summary>One of the two; one with neither shows nothing.</summary>
public sealed record Element(AtlasSprite? Sprite, InstanceProperties? Instance);

/// <summary>A sprite of the atlas, with the place of its upper left corner in pixels, y downwards.</summary>
public sealed record AtlasSprite(string Name, Vector3 Position);

/// <summary>A symbol that was put somewhere.</summary>
public sealed class InstanceProperties
{
    public string SymbolName = "";
    public string InstanceName = "";

    /// <summary>Stands in place of the symbol's own timeline.</summary>
    public AtlasSprite? Bitmap;
    public SymbolPlayback Playback;

    /// <summary>Counted from 0.</summary>
    public int FirstFrame;
    public Matrix4x4 Matrix = Matrix4x4.Identity;
    public DecomposedMatrix Transform = new();

    /// <summary>None when it takes the colours of what is around it.</summary>
    public ColorTransform? Color;
}

/// <summary>Which frames of its timeline an instance shows.</summary>
public enum SymbolPlayback
{
    None,

    /// <summary>Runs on by itself and resumes where it stopped.</summary>
    MovieClip,

    /// <summary>From its first frame over and over.</summary>
    Loop,
    PlayOnce,
    SingleFrame,
}
