using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Content;

/// <summary>Where the object itself comes from: pictures of a player, the content network, or the game's own content.</summary>
public partial class CharacterResource
{
    private const string GifTemplate = "Prefabs/bf-gif-prefab";

    /// <summary>The bundle that the last download came in.</summary>
    [NonSerialized]
    public ResourceBundle? assetBundle;

    private string TemplatePath => $"{templateFolder}/{Id}";

    /// <summary>Whether it can be worn without a download.</summary>
    public virtual bool IsCached()
    {
        if (IsGifCharacter)
            return gifCharacterData!.AreGifsCached();
        if (CloudAssetUrl.Length > 0)
            return FromCloud().IsCached();
        return LocalProgressStore.isDebugMode
            || World.Current.Resources.Exists<Template>(TemplatePath);
    }

    /// <summary>Brings its bundle to the device, if it has one.</summary>
    public virtual void DownloadCloudAsset(Action? onSuccess, Action? onFailed)
    {
        Log.Info($"HEHEHE: {Id}, {CloudAssetUrl}");
        if (CloudAssetUrl.Length == 0)
        {
            onSuccess?.Invoke();
            return;
        }
        var client = ApplicationClient.Instance;
        client.AssetClient.Download(
            CloudAssetUrl,
            client.FileDownloaderClient.GetLocalPath(CloudAssetUrl),
            _ => onSuccess?.Invoke(),
            onFailed,
            onProgress: null,
            allowToCache: true,
            backupUrl: ""
        );
    }

    /// <summary>Brings the face of somebody made of animated pictures, who has none of his own in the game.</summary>
    public void FetchFace(Action<Sprite> onArrived)
    {
        if (gifCharacterData is { FaceAddress: { Length: > 0 } address })
            ApplicationClient.Instance.StartRoutine(
                BuiltPictures.FetchFaces(address, faces => onArrived(iconSprite = faces[0]))
            );
    }

    /// <summary>Deletes what was downloaded for it.</summary>
    public void DeleteCachedData()
    {
        if (IsGifCharacter)
            gifCharacterData!.DeleteCachedGifs();
        else if (CloudAssetUrl.Length > 0)
            this.DeleteCachedFile();
    }

    /// <summary>A routine that yields its character, in a <see cref="LoadedObjectResult"/>, as a template to copy.</summary>
    /// <param name="host">On whose behalf it is loaded.</param>
    public virtual IEnumerator Load(Component host)
    {
        Log.Info($"is gif character : {IsGifCharacter} id: {gifCharacterData?.id}");
        if (IsGifCharacter)
            return LoadGif();
        return CloudAssetUrl.Length > 0
            ? LoadFromCloud<Character>()
            : Sources(host).Load<Character>();
    }

    protected ResourceCollectionLoader Sources(Component host)
    {
        var sources = ResourceCollectionLoader.Create(host);
        if (LocalProgressStore.isDebugMode)
            sources.Add(LocalAssetBundleFileLoader.FromStreamingAssets(assetBundleFilePath, Id));
        return sources
            .Add(new StreamingAssetObjectLoader(assetBundleFilePath, Id))
            .Add(new ResourcesObjectLoader(TemplatePath));
    }

    protected IEnumerator LoadFromCloud<T>()
        where T : class
    {
        var loader = FromCloud();
        foreach (var step in loader.Load<T>().Steps())
            yield return step;
        assetBundle = loader.Bundle ?? assetBundle;
    }

    private RemoteBundleLoader FromCloud() =>
        new(CloudAssetUrl, Id, false, true, GameConfig.NUM_HOUR_EXPIRE_DOWNLOAD_DATA);

    /// <summary>All are made from one template, so each gets a copy of it that nobody else fills with another record.</summary>
    private IEnumerator LoadGif()
    {
        var world = World.Current;
        var reading = world.Resources.Preload<Template>(GifTemplate);
        while (!reading.IsCompleted)
            yield return null;
        if (world.Resources.Load<Template>(GifTemplate) is not { } template)
            yield break;
        DebugLog.Log("Load gif character: " + Id);
        var own = world.Scenes.MakeTemplate(Id, _ => { }, template.Object).Get<CharacterGif>()!;
        own.characterData = gifCharacterData;
        yield return new LoadedObjectResult(own);
    }
}
