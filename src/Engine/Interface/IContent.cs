namespace Lanternfall.Engine.Interface;

/// <summary>Something on a rectangle that knows how much room it would like: text, a picture, arranged children.</summary>
public interface IContent
{
    float PreferredWidth { get; }

    /// <summary>The height that it needs where it has this width.</summary>
    float PreferredHeight(float width);
}
