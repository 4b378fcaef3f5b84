using Lanternfall.Art.Pictures;

namespace Lanternfall.Art.Skins;

/// <summary>
/// What one kind of thing looks like in one theme. Its pictures bear the names of those that everybody has, so that they can
/// take their place.
/// </summary>
public abstract class SkinSet
{
    /// <summary>The name of its sheet.</summary>
    protected abstract string Kind { get; }

    /// <summary>Whether it shows light and shadow, which need more room.</summary>
    protected virtual bool IsSoft => true;

    public virtual void Save(string content, string theme)
    {
        var album = new Album(SheetOf(theme), IsSoft);
        Fill(album);
        album.Save(content);
    }

    public string SheetOf(string theme) => $"skins/{theme}/{Kind}";

    protected abstract void Fill(Album album);
}
