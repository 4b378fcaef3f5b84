using Lanternfall.Art.Pictures;

namespace Lanternfall.Art.Skins;

/// <summary>What a player wears behind his portrait. Hats and flames of the cast stand out above it.</summary>
public abstract class FrameSet : SkinSet
{
    /// <summary>Of the portrait, which covers the middle.</summary>
    protected const float Radius = 100;

    protected sealed override string Kind => "frame";

    protected sealed override void Fill(Album album) =>
        album.Add("frame", new(-170, -170, 170, 170), Draw);

    protected abstract void Draw(SKCanvas canvas);
}
