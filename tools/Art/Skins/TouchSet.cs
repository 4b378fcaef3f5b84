using Lanternfall.Art.Pictures;

namespace Lanternfall.Art.Skins;

/// <summary>
/// What a touch leaves behind: over after 0.4 seconds, and never beyond its lane, because the neighbours have to be read.
/// </summary>
public abstract class TouchSet : SkinSet
{
    private const int Frames = 8;

    protected sealed override string Kind => "touch";

    protected sealed override bool IsSoft => false;

    /// <summary>How the pieces fly.</summary>
    protected abstract Flight Flight { get; }

    public sealed override void Save(string content, string theme)
    {
        base.Save(content, theme);
        TouchFiles.Save(content, theme, SheetOf(theme), Flight);
    }

    protected sealed override void Fill(Album album)
    {
        var lane = new SKRect(-135, -135, 135, 135);
        for (int i = 0; i < Frames; i++)
        {
            float time = i / (float)Frames;
            album.Add($"hit_{i}", lane, canvas => DrawHit(canvas, time));
            album.Add($"hold_{i}", lane, canvas => DrawHold(canvas, time));
        }
        album.Add("spark", DrawPiece);
    }

    /// <summary>A note was met. time runs from 0 to 1.</summary>
    protected abstract void DrawHit(SKCanvas canvas, float time);

    /// <summary>A long note is being held: time runs in a circle.</summary>
    protected abstract void DrawHold(SKCanvas canvas, float time);

    /// <summary>One of the pieces that fly about, about 60 wide; white, because it takes the colour of its lane.</summary>
    protected abstract void DrawPiece(SKCanvas canvas);
}
