using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Brings everything that can be worn up to date, behind the loading overlay.</summary>
public sealed partial class SelectedCharacterResource
{
    /// <summary>The list of what players built and shared was asked for, whether it came or not.</summary>
    public static bool AreAllResourcesLoaded { get; private set; }

    /// <summary>Whether the choice was brought up to date since the last reset, or is being so.</summary>
    public static bool AreResourcesLoading { get; private set; }

    static SelectedCharacterResource() =>
        ProcessState.OnReset(() => AreAllResourcesLoaded = AreResourcesLoading = false);

    private static string Downloading => "Downloading data".Translated();

    /// <summary>The next check looks again.</summary>
    public static void ResetResourceLoadedState()
    {
        AreAllResourcesLoaded = AreResourcesLoading = false;
        DebugLog.Log("SelectedCharacterResource :: Resource loaded state has been reset");
    }

    /// <summary>A routine that looks for newer collections once. It goes on even when whoever asked does not wait.</summary>
    /// <param name="callback">Called at the end, and before it when the player does not want to wait.</param>
    public IEnumerator CheckAndDownloadResources(Action? callback)
    {
        yield return StartRoutine(DownloadAllResourcesCor(callback));
    }

    public IEnumerator DownloadResourceManagerCor()
    {
        DebugLog.Log("SelectedCharacterResource :: DownloadResourceManagerCor");
        return Adopt(ResourceManager.DownloadResourceManager(this));
    }

    public IEnumerator LoadResourceManagerCor()
    {
        DebugLog.Log("SelectedCharacterResource :: LoadResourceManagerCor");
        return Adopt(ResourceManager.LoadCachedResourceManager());
    }

    /// <summary>Brings the characters that players built and shared.</summary>
    public IEnumerator DownloadCustomCharacterCor()
    {
        var address = GameConfig.CUSTOM_CHARACTER_CLOUD_URL;
        var client = ApplicationClient.Instance;
        object? last = null;
        if (address.Length > 0)
            foreach (
                var step in client
                    .AssetClient.Download(
                        address,
                        client.FileDownloaderClient.GetLocalPath(address),
                        GameConfig.NUM_HOUR_EXPIRE_SONGDATA,
                        isLoadData: true,
                        backupUrl: "",
                        isClearExpire: true
                    )
                    .Steps()
            )
            {
                last = step;
                yield return step;
            }
        if (last is HttpTextResult list)
            if (SharedCharacters.Read(list.Text) is { } read)
                customCharacters = read;
            else
                CloudCopy.Delete(address);
        AreAllResourcesLoaded = true;
        DebugLog.Log(
            "SelectedCharacterResource :: All character resources have been loaded successfully"
        );
    }

    /// <summary>What players built stays.</summary>
    public void DeleteAllDownloadedAssetFiles()
    {
        foreach (var collection in new[] { boyfriends, girlfriends, opponents })
        foreach (var one in collection?.characterResources ?? [])
            one.DeleteCachedData();
        foreach (var one in WonSingers)
            one.DeleteCachedData();
        ResourceManager.DeleteCachedData();
    }

    private IEnumerator DownloadAllResourcesCor(Action? callback)
    {
        if (AreResourcesLoading)
            yield break;
        AreResourcesLoading = true;
        if (GameConfig.IS_CALL_API_REQUEST > 0)
        {
            SceneLoading.Instance.ShowCustomLoadingTextWithSkipButton(
                Downloading,
                () => AskToSkip(callback),
                endOnSkip: false
            );
            yield return DownloadAll();
            DebugLog.Log(
                $"HomeController :: CheckAndDownloadResources :: All resources downloaded successfully: {AreAllResourcesLoaded}"
            );
            callback?.Invoke();
            CommonPopup.ins.OrNone()?.Hide();
        }
        else
            callback?.Invoke();
        yield return null;
    }

    private IEnumerator DownloadAll()
    {
        Tell(" characters...".Translated());
        var before = resourceManager;
        yield return DownloadResourceManagerCor();
        // Without a connection, the last list on the device is still good.
        if (resourceManager == before)
            yield return LoadResourceManagerCor();
        var lists = SkinKinds.Preload(World.Resources, SkinKinds.All);
        yield return Wait.Until(() => lists.IsCompleted);
        foreach (var kind in SkinKinds.All)
            if (kind.Skins is { } skins)
            {
                Tell(skins.Loading);
                yield return skins.DownloadCollectionCor();
            }
        Tell(" custom characters...".Translated());
        yield return DownloadCustomCharacterCor();

        static void Tell(string what) =>
            SceneLoading.Instance.ShowCustomLoadingText(Downloading + what);
    }

    /// <summary>The download goes on without being waited for.</summary>
    private static void AskToSkip(Action? callback)
    {
        if (CommonPopup.ins.OrNone() is not { } popup)
        {
            callback?.Invoke();
            return;
        }
        popup.Show(
            "",
            "Skip download data will be missing latest song or character data, are you sure?".Translated(),
            "Yes".Translated(),
            () =>
            {
                popup.Hide();
                SceneLoading.Instance.EndLoading();
                callback?.Invoke();
            },
            "No".Translated(),
            popup.Hide,
            close: true
        );
    }

    /// <summary>Takes the newer list that a routine yields.</summary>
    private IEnumerator Adopt(IEnumerator loading)
    {
        foreach (var step in loading.Steps())
        {
            if (step is LoadedObjectResult { Object: ResourceManager newer })
            {
                resourceManager = newer;
                (boyfriends, girlfriends, opponents) = (
                    newer.boyfriends,
                    newer.girlfriends,
                    newer.opponents
                );
                foreach (var role in new[] { boyfriends, girlfriends, opponents })
                    if (role != null)
                        UnlockRules.CloseDownloaded(role.Resources, Load(role.Name)?.Resources);
            }
            yield return step;
        }
    }
}
