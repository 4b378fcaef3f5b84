using Lanternfall.Art.Pictures;

namespace Lanternfall.Art.Skins;

/// <summary>The card of the pause screen, on which the game writes and hangs its buttons.</summary>
public abstract class PauseSet : SkinSet
{
    /// <summary>Words and buttons need it free.</summary>
    protected static readonly SKRect Card = new(-450, -380, 450, 404);

    protected sealed override string Kind => "pause";

    protected sealed override void Fill(Album album) =>
        album.Add("card", new(-530, -650, 530, 450), Draw);

    protected abstract void Draw(SKCanvas canvas);
}
