using Lanternfall.Engine;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>Leads the screen on which players find songs of other players.</summary>
public sealed class CloudSongController : SceneController
{
    public TextField? txtSearchSong;
    public GameObject? loadingCircle;
    public NetworkErrorController? networkErrorController;
    public TabBar? tabs;

    /// <summary>In the order of their tabs.</summary>
    public List<CloudSongsHeaderController> headers = [];

    private IAuthenticationService? authentication;

    private static IApplicationServer? Server => ApplicationMonoServer.Instance?.Server;

    public void OnChangeCloudSongHeader(CloudSongHeaderType type) => Open(type, keyword: "");

    public void OnTabChosen(int place) => OnChangeCloudSongHeader(headers[place].HeaderType);

    /// <summary>Looks among all songs that the server has.</summary>
    public void OnSearchSongButtonClicked() =>
        Open(CloudSongHeaderType.All, txtSearchSong?.Value ?? "");

    /// <summary>
    /// What is typed sorts the list that is open. To ask the server for a word takes the button, but without one all are there
    /// again.
    /// </summary>
    public void OnSearchTyped(string keyword)
    {
        var open = headers.Find(header => header.IsActive);
        if (keyword == "" || open is not AllCloudSongsController)
            open?.OnSearchSong(keyword);
    }

    public void OnTryAgainButtonClicked() => headers.Find(header => header.IsActive)?.LoadAgain();

    /// <summary>The songs belong to the lobby of online play. Who is not online has nothing to do there.</summary>
    public void OnBackButtonClicked() =>
        LoadScene(Server == null ? SCENE_MODE_SELECT : SongScenes.GetLobby(SCENE_MODE_SELECT));

    public void Authentiate()
    {
        if (Server?.Authentication is not { } service)
        {
            OnAuthenticationFailed();
            return;
        }
        Listen(service);
        service.Authenticate();
    }

    /// <summary>Whoever is here for the first time learns what the songs are.</summary>
    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        StartRoutine(PaintAhead());
        loadingCircle?.SetActive(false);
        var storage = LocalStoreHub.Instance.GetPlayerDataStorage();
        if (storage.IsCloudSongAboutShown())
            OnChangeCloudSongHeader(CloudSongHeaderType.Hottest);
        else
        {
            OnChangeCloudSongHeader(CloudSongHeaderType.About);
            storage.SetCloudSongAboutShown();
        }
        AdsManager.ins?.showBannerView(checkInGame: false);
        AlphaLoading.Instance.EndLoading();
        SceneLoadingIcon.Instance.EndLoading();
        Authentiate();
    }

    protected override void OnDestroyed() => Listen(null);

    private void Open(CloudSongHeaderType type, string keyword)
    {
        foreach (var header in headers)
            header.Blur();
        txtSearchSong?.Value = keyword;
        int place = headers.FindIndex(header => header.HeaderType == type);
        tabs?.Chosen = place;
        headers[place].Show(keyword);
    }

    /// <summary>The service outlives the scene: whoever listens takes himself out again.</summary>
    private void Listen(IAuthenticationService? service)
    {
        authentication?.Authenticated -= OnAuthenticated;
        authentication?.AuthenticationFailed -= OnAuthenticationFailed;
        authentication = service;
        service?.Authenticated += OnAuthenticated;
        service?.AuthenticationFailed += OnAuthenticationFailed;
    }

    private void OnAuthenticated(string playerId)
    {
        Log.Info("Authentication successfull with user id: " + playerId);
        AlphaLoading.Instance.EndLoading();
        SceneLoading.Instance.EndLoading();
    }

    private void OnAuthenticationFailed()
    {
        SceneLoading.Instance.EndLoading();
        networkErrorController?.Show(Authentiate);
    }
}
