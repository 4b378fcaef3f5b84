/*
 * Shows a table in two steps: ShowPPRankingScreen puts up the cached answer for the key at once,
 * then LoadPPRankingData asks the server, shows what comes and caches it. Both go through Show,
 * which divides an answer between the winners' blocks and the list below. The number in question
 * ties each answer to its request, and switching the screen off makes the open one void.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>
/// Shows the players with the most performance points, over whichever screen asks. The last answer of the server stands there
/// until a newer one comes.
/// </summary>
internal sealed class PlayerPPRankingController : Component
{
    public const string Path = "Prefabs/PlayerPPRanking";

    private static PlayerPPRankingController? instance;

    /// <summary>The best one first.</summary>
    public List<PlayerPPRankingItemUI> winners = [];
    public RankedList list = null!;

    /// <summary>Asks for a name: without one nobody is ranked.</summary>
    public GameObject setNameBtn = null!;
    public PlayerNamePopup playerNamePopup = null!;

    /// <summary>
    /// Replaced at each opening, so a caller that gives none also clears the one before.
    /// </summary>
    private Action? onCloseAction;
    private string loadedEventId = "";

    /// <summary>Counts what was asked for: an answer that comes late is not for the next question.</summary>
    private int question;

    /// <summary>
    /// After a reset the next use of Instance makes a new screen.
    /// </summary>
    static PlayerPPRankingController() => ProcessState.OnReset(() => instance = null);

    /// <summary>Made when it is first needed, and kept from then on.</summary>
    public static PlayerPPRankingController Instance =>
        instance.OrNone() ?? (instance = Templates.MakeLasting<PlayerPPRankingController>(Path));

    private static bool HasName => LocalStoreHub.Instance.GetPlayerDataStorage().HasPlayerName();

    /// <param name="tableKey">A live event, or the usual table.</param>
    public void ShowPPRankingScreen(string tableKey, Action? onClose = null)
    {
        (loadedEventId, onCloseAction) = (tableKey, onClose);
        GameObject.SetActive(true);
        // Every row that Show makes carries its player, so it can be relied on here.
        list.onChosen = row => ShowSongs(row.player!, row.avatar.image.Sprite);
        playerNamePopup.onClose = OnPlayerNamePopupClosed;
        // Clears what another table left behind, in case nothing is cached for this one.
        Show(new GetTotalPPLeaderboardResponse());
        ShowCachedData(tableKey);
        setNameBtn.SetActive(!HasName);
        playerNamePopup.GameObject.SetActive(!HasName);
        LoadPPRankingData(tableKey);
    }

    public void LoadPPRankingData(string tableKey)
    {
        // The first request gets 1, the second 2. When the answer to 1 comes late it finds 2 here,
        // and changes neither the screen nor the cache.
        int current = ++question;
        // The cached table stays in view when the ranking is switched off; the player is told that
        // no newer one could be had.
        if (!PPRankingService.IsEnabled)
        {
            TellFailure();
            return;
        }
        SmallLoadingUI.Instance.ShowLoading(withBackground: false);
        ApplicationClient.Instance.LeaderboardClient.GetTotalPPLeaderboard(
            new GetTotalPPLeaderboardRequest(tableKey),
            answer =>
            {
                // Returns before the loading sign is touched, since that may now belong to a newer
                // request.
                if (current != question)
                    return;
                SmallLoadingUI.Instance.HideLoading();
                Show(answer);
                // Stored under the key that was asked for. PPRankingEventController reads it from
                // there when the screen closes.
                LocalProgressStore.SetCachedTotalPPList(
                    tableKey,
                    JsonRecords.Write(answer, indented: false)
                );
            },
            () =>
            {
                if (current != question)
                    return;
                SmallLoadingUI.Instance.HideLoading();
                TellFailure();
            }
        );
    }

    /// <summary>What brought a player his points.</summary>
    public void ShowSongs(SongLeaderboardPlayer player, Sprite? avatar) =>
        SongPPRankingController.Instance.Open(
            loadedEventId,
            player.PlayerId,
            player.Name,
            player.FrameId,
            avatar
        );

    public void OnClickSetName() => playerNamePopup.GameObject.SetActive(true);

    public void OnClickHelp() => World.Device.OpenLink(GameConfig.PP_RANKING_HELP_URL);

    public void Hide()
    {
        // Runs while the screen is still active, before OnDisabled.
        onCloseAction?.Invoke();
        GameObject.SetActive(false);
    }

    protected override void OnDisabled()
    {
        // An answer still on its way is now outdated and will return early, so the loading sign
        // has to be taken away here.
        question++;
        SmallLoadingUI.Instance.HideLoading();
    }

    private void OnPlayerNamePopupClosed()
    {
        // The popup can close while the screen itself is off, and then there is nothing to renew.
        if (!GameObject.IsActive)
            return;
        setNameBtn.SetActive(!HasName);
        ShowCachedData(loadedEventId);
    }

    private void ShowCachedData(string tableKey)
    {
        var json = LocalProgressStore.GetCachedTotalPPList(tableKey);
        if (JsonRecords.ReadOrNull<GetTotalPPLeaderboardResponse>(json) is { } answer)
            Show(answer);
    }

    /// <summary>Those around the player follow the best ones, unless they are among them.</summary>
    private void Show(GetTotalPPLeaderboardResponse answer)
    {
        var board = answer.board;
        // With two players on the board the third block gets none and shows its unknown name.
        for (int i = 0; i < winners.Count; i++)
            winners[i].SetInfo(board.ElementAtOrDefault(i));
        var rows = board.Skip(winners.Count);
        // The neighbours are added only when the board fills all the blocks; otherwise someone
        // could stand in the list while a block is empty. If the board holds places 1 to 10 and
        // playerPosition 9 to 12, the list shows 4 to 10, then 11 and 12.
        if (board.Length >= winners.Count)
        {
            var known = board.Select(player => player.PlayerId).ToHashSet();
            rows = rows.Concat(answer.playerPosition.Where(one => !known.Contains(one.PlayerId)));
        }
        // Tells the list that the player's own entry is already seen on a block.
        list.Show(
            [.. rows.Select(player => new RankedPlayer(player.index, player))],
            isOwnAbove: board.Take(winners.Count).Any(player => player.IsMainPlayer)
        );
    }

    private static void TellFailure() =>
        CommonPopup.ins.Show(
            "",
            "Could not load the leaderboard, please try again later!".Translated(),
            "OK".Translated(),
            CommonPopup.ins.Hide,
            close: true
        );
}
