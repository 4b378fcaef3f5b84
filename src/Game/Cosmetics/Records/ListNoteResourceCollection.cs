/*
 * Keeps the looks of notes and their cloud details in fields of its own and offers them through
 * the same interface as BaseCustomObjectCollection, each property passing straight to its field.
 */
using Lanternfall.Engine;

namespace Lanternfall.Game.Cosmetics;

/// <summary>All looks of notes.</summary>
public sealed class ListNoteResourceCollection
    : Asset,
        ICustomObjectCollection<NoteThemeDataResource>
{
    public List<NoteThemeDataResource> listNotesThemeData = [];
    public string cloudAssetUrl = "";
    public List<CloudAssetItem> cloudAssetItems = [];

    /// <summary>
    /// Fixed to the type's name, whatever the asset is called.
    /// </summary>
    public string Id => nameof(ListNoteResourceCollection);

    public List<NoteThemeDataResource> Collection
    {
        get => listNotesThemeData;
        set => listNotesThemeData = value;
    }

    public string CloudAssetUrl
    {
        get => cloudAssetUrl;
        set => cloudAssetUrl = value;
    }

    public List<CloudAssetItem> CloudAssetItems
    {
        get => cloudAssetItems;
        set => cloudAssetItems = value;
    }
}
