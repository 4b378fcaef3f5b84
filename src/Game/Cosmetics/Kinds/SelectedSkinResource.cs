using Lanternfall.Engine.Storage;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Cosmetics;

/// <summary>All skins of one kind, and the one that the player has chosen.</summary>
public interface ISelectedSkins
{
    IEnumerable<CharacterResource> All { get; }

    /// <summary>What the player reads while the collection is renewed.</summary>
    string Loading { get; }

    /// <summary>A routine that takes a newer collection, if there is one.</summary>
    IEnumerator DownloadCollectionCor();
    void DeleteAllDownloadedAssetFiles();

    /// <summary>A routine that yields the template of the chosen one. Ends at once while that is what everybody has.</summary>
    IEnumerator LoadInUse();

    /// <summary>Makes the files of the kind readable.</summary>
    static abstract void Register(Resources resources);

    /// <summary>Reads the list of those that are built in, with its pictures, in the background.</summary>
    static abstract Task Preload(Resources resources, string collection);
}

/// <inheritdoc cref="ISelectedSkins"/>
public abstract class SelectedSkinResource<TSelf, TCollection, TSkin>
    : Singleton<TSelf>,
        ISelectedSkins
    where TSelf : SelectedSkinResource<TSelf, TCollection, TSkin>, new()
    where TCollection : class, ICustomObjectCollection<TSkin>
    where TSkin : CustomObjectResource
{
    protected TCollection? Skins { get; private set; }

    /// <summary>The row of <see cref="SkinKinds"/>.</summary>
    protected abstract SkinKind<TSelf> Kind { get; }

    public IEnumerable<CharacterResource> All => Skins?.Collection ?? [];

    public string Loading => Kind.Loading();

    private TCollection? BuiltIn => World.Resources.Load<TCollection>(Kind.Collection);

    private string CloudUrl =>
        Kind.CloudUrl() is { Length: > 0 } configured ? configured : Skins?.CloudAssetUrl ?? "";

    public static void Register(Resources resources)
    {
        resources.RegisterRecord<TCollection>();
        resources.RegisterRecord<TSkin>();
    }

    public static Task Preload(Resources resources, string collection) =>
        resources.Preload<TCollection>(collection);

    /// <summary>Takes a newer one in place of what is built in.</summary>
    public void OnCollectionLoaded(TCollection? collection)
    {
        UnlockRules.CloseDownloaded(collection?.Collection, BuiltIn?.Collection);
        Skins = collection ?? Skins;
    }

    public IEnumerator DownloadCollectionCor()
    {
        bool isMissing = false;
        yield return Skins.LoadOrDownload<TCollection>(
            Kind.AssetName,
            CloudUrl,
            breakWhenHaveCached: true,
            OnCollectionLoaded,
            onFailed: () => isMissing = true
        );
        // Without a connection, the last list on the device is still good.
        if (isMissing)
            yield return Skins.Load<TCollection>(
                Kind.AssetName,
                CloudUrl,
                OnCollectionLoaded,
                onFailed: null
            );
    }

    public void DeleteAllDownloadedAssetFiles()
    {
        foreach (var skin in All)
            skin.DeleteCachedData();
        CloudCopy.Delete(CloudUrl);
    }

    public IEnumerator LoadInUse()
    {
        var id = Kind.InUse;
        if (id == Kind.DefaultId)
            yield break;
        DebugLog.Log($"Use {Kind.LogName}: {id}");
        var items = Path.GetDirectoryName(Kind.Collection) + "/items/";
        var skin = Find(id) ?? World.Resources.Load<TSkin>(items + id);
        if (skin == null)
            yield break;
        foreach (var step in skin.Load(this).Steps())
            yield return step;
    }

    protected override void Init()
    {
        base.Init();
        Skins ??= BuiltIn;
    }

    protected TSkin? Find(string id) =>
        Skins?.Collection.Find(one => one.Id.Equals(id, StringComparison.OrdinalIgnoreCase));
}
