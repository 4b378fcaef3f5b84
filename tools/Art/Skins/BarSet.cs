using Lanternfall.Art.Pictures;

namespace Lanternfall.Art.Skins;

/// <summary>The health of both sides, on the band between stage and lanes.</summary>
public abstract class BarSet : SkinSet
{
    /// <summary>The band, beyond which a window may be wider.</summary>
    protected const float Left = -40,
        Right = 1120,
        Height = 104;

    /// <summary>How far a trough may reach beyond the shares.</summary>
    private const float RimX = 24,
        RimY = 22;

    /// <summary>Where the shares of both sides lie.</summary>
    protected static readonly SKRect Bar = new(91, 40, 989, 68);

    protected sealed override string Kind => "health";

    protected sealed override void Fill(Album album)
    {
        album.Add("band", new(Left, -20, Right, Height + 24), DrawBand, bleed: 2);
        album.Add("trough", SKRect.Inflate(Bar, RimX, RimY), DrawTrough);
        album.Add("share", new(0, 0, Bar.Width, Bar.Height), DrawShare);
        album.Add("meeting", DrawMeeting);
    }

    /// <summary>What the bar lies on. The faces cover 85 to both sides of 59 and 1021.</summary>
    protected abstract void DrawBand(SKCanvas canvas);

    /// <summary>What the shares lie in. It comes and goes with them.</summary>
    protected abstract void DrawTrough(SKCanvas canvas);

    /// <summary>One side's share, from 0, 0; white, because it takes the colour of a singer.</summary>
    protected abstract void DrawShare(SKCanvas canvas);

    /// <summary>What stands where the shares meet, and goes towards the one who loses.</summary>
    protected abstract void DrawMeeting(SKCanvas canvas);
}
