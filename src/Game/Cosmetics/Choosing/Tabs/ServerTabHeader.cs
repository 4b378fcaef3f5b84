/*
 * Opens a tab once the server has told its resources and then its details. The path runs from
 * SetActive through LoadResources, OnResourcesLoaded and LoadDetails to Activate, and a request is
 * skipped when its flag in the shared TabHeaderItem is already set. The strip's wanted tab decides
 * whether a late answer may still open this one. A failure opens the tab with what is there and
 * offers a retry.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Cosmetics;

/// <summary>
/// A tab of which the server knows something too. It asks until it is answered, and opens then. What the device knows is there
/// without a server too.
/// </summary>
/// <param name="key">Of its <see cref="TabHeaderItem"/>.</param>
public class ServerTabHeader(
    string key,
    Func<GetGameResourceRequest> askResources,
    Func<GetGameResourceDetailRequest> askDetails
) : TabHeader
{
    /// <summary>Seen while it waits for an answer.</summary>
    public GameObject? circleLoading;
    public NetworkErrorController? networkErrorController;

    protected static IApplicationServer? Server => ApplicationMonoServer.Instance?.Server;

    /// <summary>
    /// Looked up anew at each use, so a reset of the list is noticed. The key must be one that
    /// TabHeaderItemList holds, or the lookup throws.
    /// </summary>
    protected TabHeaderItem Item => TabHeaderItemList.Instance.GetItem(key);

    public override void SetActive(bool isOpen)
    {
        if (!isOpen)
            networkErrorController?.Hide();
        if (!isOpen || Server is not { } server)
        {
            base.SetActive(isOpen);
            return;
        }
        // Set before anything is asked, because Activate compares against it when the answer
        // comes.
        Strip?.wanted = this;
        if (Item.ResourcesLoaded)
            OnResourcesLoaded();
        else
            LoadResources(server);
    }

    /// <summary>
    /// An override has to end in LoadDetails, as CharacterTabHeader does, or the tab does not open.
    /// </summary>
    protected virtual void OnResourcesLoaded() => LoadDetails();

    protected void LoadDetails()
    {
        if (Item.DetailsLoaded || Server is not { } server)
        {
            Activate();
            return;
        }
        circleLoading?.SetActive(true);
        // A retry starts again here and not at SetActive, since the resources are already kept.
        server.GetGameResourceDetail(askDetails(), OnDetailsLoaded, () => OnFailed(LoadDetails));
    }

    /// <summary>Whoever went on to another tab meanwhile stays there.</summary>
    private void Activate()
    {
        circleLoading?.SetActive(false);
        // If the player opened tab A and then tab B, A's late answer finds B wanted and leaves A
        // closed. The answer is kept all the same.
        if (Strip is not { } strip || strip.wanted == this)
            base.SetActive(true);
    }

    private void LoadResources(IApplicationServer server)
    {
        var request = askResources();
        request.playerId = BattleGameConfiguration.Instance.Player.playerId;
        circleLoading?.SetActive(true);
        // The retry goes through SetActive, which makes this tab the wanted one again and checks
        // anew for a server.
        server.GetGameResource(request, Keep, () => OnFailed(() => SetActive(true)));

        void Keep(GetGameResourceResponse answer)
        {
            Item.Resources.AddRange(answer.resources ?? []);
            // Set only after the list is filled, so whoever sees the flag finds the resources too.
            Item.ResourcesLoaded = true;
            OnResourcesLoaded();
        }
    }

    /// <summary>An answer without a list is as good as an empty one.</summary>
    private void OnDetailsLoaded(GetGameResourceDetailResponse answer)
    {
        Item.Details.AddRange(answer.detail ?? []);
        Item.DetailsLoaded = true;
        Activate();
        // Raised last, when the details are stored and their flag is set, so that listeners can
        // read them.
        OnLoadedResourceEvent.Raise();
    }

    private void OnFailed(Action retry)
    {
        // Comes before the check of active: the error belongs only to a tab that is open, not to
        // one the player has left.
        Activate();
        if (active)
            networkErrorController?.Show(retry);
    }
}

/// <summary>
/// Like the tabs below, it brings only its key and its two requests; the steps are those of the
/// base class.
/// </summary>
public sealed class GirlFriendTabHeader()
    : ServerTabHeader(
        CharacterSelect.CHARACTER_SELECT_ID_GF,
        () => new GirlFriendGameResourceRequest(),
        () => new GirlFriendGameResourceDetailRequest()
    );

public sealed class OpponentTabHeader()
    : ServerTabHeader(
        CharacterSelect.CHARACTER_SELECT_ID_OP,
        () => new OpponentGameResourceRequest(),
        () => new OpponentGameResourceDetailRequest()
    );

public sealed class NoteTabHeader()
    : ServerTabHeader(
        CharacterSelect.CHARACTER_SELECT_ID_NOTE,
        () => new NoteGameResourceRequest(),
        () => new NoteGameResourceDetailRequest()
    );

public sealed class StageTabHeader()
    : ServerTabHeader(
        CharacterSelect.CHARACTER_SELECT_ID_MAP,
        () => new StageGameResourceRequest(),
        () => new StageGameResourceDetailRequest()
    );
