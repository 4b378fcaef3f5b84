using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Cosmetics;

/// <summary>All skins of one kind, and the one that the player has chosen.</summary>
public abstract class SelectedSkinResource<TSelf, TCollection, TSkin> : Singleton<TSelf>
    where TSelf : SelectedSkinResource<TSelf, TCollection, TSkin>, new()
    where TCollection : class, ICustomObjectCollection<TSkin>
    where TSkin : CustomObjectResource
{
    protected TCollection? Skins { get; private set; }
    protected abstract SkinKind Kind { get; }

    public IEnumerable<string> Ids => Skins?.Collection.Select(one => one.Id) ?? [];

    private TCollection? BuiltIn => World.Resources.Load<TCollection>(Kind.CollectionPath);

    private string CloudUrl =>
        Kind.GetCloudUrl() is { Length: > 0 } configured ? configured : Skins?.CloudAssetUrl ?? "";

    protected static IPlayerDataStorage Choices => LocalStoreHub.Instance.GetPlayerDataStorage();

    /// <summary>Takes a newer one in place of what is built in.</summary>
    public void OnCollectionLoaded(TCollection? collection)
    {
        UnlockRules.CloseDownloaded(collection?.Collection, BuiltIn?.Collection);
        Skins = collection ?? Skins;
    }

    /// <summary>A routine that takes a newer collection, if there is one.</summary>
    public IEnumerator DownloadCollectionCor() =>
        Skins.LoadOrDownload<TCollection>(
            Kind.AssetName,
            CloudUrl,
            breakWhenHaveCached: true,
            OnCollectionLoaded,
            onFailed: null
        );

    public void DeleteAllDownloadedAssetFiles()
    {
        foreach (var skin in Skins?.Collection ?? [])
            skin.DeleteCachedData();
        CloudCopy.Delete(CloudUrl);
    }

    protected override void Init()
    {
        base.Init();
        Skins ??= BuiltIn;
    }

    protected TSkin? Find(string id) =>
        Skins?.Collection.Find(one => one.Id.Equals(id, StringComparison.OrdinalIgnoreCase));

    /// <summary>Yields the template of the chosen one. Ends at once while that is what everybody has.</summary>
    protected IEnumerator LoadInUse()
    {
        var id = Kind.GetInUse(Choices);
        if (id == Kind.DefaultId)
            yield break;
        DebugLog.Log($"Use {Kind.Name}: {id}");
        var skin = Find(id) ?? World.Resources.Load<TSkin>(Kind.ItemFolder + id);
        if (skin == null)
            yield break;
        foreach (var step in skin.Load(this).Steps())
            yield return step;
    }
}
