using Lanternfall.Art.Pictures;

namespace Lanternfall.Art.Skins;

/// <summary>The last beats before a song: 3, 2, 1, Go. From one picture to the next, something happens.</summary>
public abstract class CountdownSet : SkinSet
{
    protected sealed override string Kind => "countdown";

    protected sealed override bool IsSoft => false;

    protected sealed override void Fill(Album album)
    {
        foreach (var (step, name) in new[] { "3", "2", "1", "go" }.Index())
            album.Add(name, new(-300, -290, 300, 400), canvas => Draw(canvas, step));
    }

    /// <param name="step">From 0 for "3" to 3 for "Go!".</param>
    protected abstract void Draw(SKCanvas canvas, int step);

    protected static SKPath Letters(int step, float y = 0, float size = 340) =>
        step == 3
            ? Words.Outline("Go!", 0, y, size * .62f, Fonts.Title, .5f)
            : Words.Outline($"{3 - step}", 0, y, size, Fonts.Title, .5f);
}
