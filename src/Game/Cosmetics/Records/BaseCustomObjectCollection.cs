/*
 * Holds the skins of one kind with the address and items of their cloud assets. The properties
 * read and write the public fields directly, so a change through either shows in both.
 */
using Lanternfall.Engine;
using Lanternfall.Game.Content;

namespace Lanternfall.Game.Cosmetics;

/// <summary>All skins of one kind. Its id is the name of its file.</summary>
public abstract class BaseCustomObjectCollection<T> : Asset, ICustomObjectCollection<T>
    where T : CustomObjectResource
{
    public List<T> collection = [];
    public string _cloudAssetUrl = "";
    public List<CloudAssetItem> cloudAssetItems = [];

    /// <summary>
    /// Follows the asset's name, so renaming the asset changes the id.
    /// </summary>
    public string Id => Name;

    public List<T> Collection
    {
        get => collection;
        set => collection = value;
    }

    public string CloudAssetUrl
    {
        get => _cloudAssetUrl;
        set => _cloudAssetUrl = value;
    }

    public List<CloudAssetItem> CloudAssetItems
    {
        get => cloudAssetItems;
        set => cloudAssetItems = value;
    }
}

public class CustomObjectCollection : BaseCustomObjectCollection<CustomObjectResource>;
