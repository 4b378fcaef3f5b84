/*
 * Shows the songs that brought one player the most points, with the chosen row opened to show
 * details. Open fills the header, shows the board cached for that player and then asks the server,
 * whose answer replaces both the cache and the list. The scroll list calls back for the count,
 * height and cell of its rows, which are all taken from songs and chosen. The counter question
 * tells a current answer from one that comes too late.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>The songs that brought a player the most points, over the ranking of the players.</summary>
internal sealed class SongPPRankingController : Component, IListSource
{
    public const string Path = "Prefabs/SongPPRanking";
    public const float RowHeight = 96;

    /// <summary>How much higher the chosen one is.</summary>
    private const float DetailsHeight = 104;

    private static SongPPRankingController? instance;

    public ScrollList scroller = null!;
    public SongPPRankingItemUI songPPRankingItemTemplate = null!;
    public Label playerNameTxt = null!;
    public PlayerFace avatar = null!;
    public GameObject playerStatisticsBtn = null!;

    private LeaderboardSongPP[] songs = [];
    private string shownPlayerId = "";
    private string frameId = "";
    /// <summary>
    /// Number of the latest request. It goes up with each load and whenever the screen is disabled,
    /// so a callback that holds an older number knows that it is stale.
    /// </summary>
    private int question;
    /// <summary>
    /// Index into songs of the opened row. Open sets it to 0, so the first song starts out opened.
    /// </summary>
    private int chosen;

    /// <summary>
    /// A static field would outlive a reset of the process state, so it is emptied there and the
    /// next use makes a new screen.
    /// </summary>
    static SongPPRankingController() => ProcessState.OnReset(() => instance = null);

    /// <summary>Made when it is first needed, and kept from then on.</summary>
    public static SongPPRankingController Instance =>
        instance.OrNone() ?? (instance = Templates.MakeLasting<SongPPRankingController>(Path));

    public int GetNumberOfCells(ScrollList list) => songs.Length;

    /// <summary>
    /// The opened row is 96 + 104 = 200 high, the others 96. GetCellView must use the same test, or
    /// details would show without room for them.
    /// </summary>
    public float GetCellViewSize(ScrollList list, int row) =>
        row == chosen ? RowHeight + DetailsHeight : RowHeight;

    public ListCell GetCellView(ScrollList list, int row, int cell)
    {
        var item = list.TakeCell(songPPRankingItemTemplate);
        item.SetInfo(songs[row], row, PPRankingService.GetWeight(row));
        item.details.SetActive(row == chosen);
        return item;
    }

    /// <summary>Shows all that there is to know of a song.</summary>
    /// <returns>Whether that was seen already.</returns>
    public bool Choose(int row)
    {
        if (row == chosen)
            return true;
        chosen = row;
        // Two rows change their height, so the list has to be laid out again; keeping the position
        // stops it from jumping under the player's finger. The item leads to the song only when
        // this method returns true, that is on the second press.
        scroller.Reload(keepPosition: true);
        return false;
    }

    public void Open(string tableKey, string playerId, string name, string frame, Sprite? face)
    {
        (shownPlayerId, frameId, chosen) = (playerId, frame, 0);
        GameObject.SetActive(true);
        playerNameTxt.Text = name;
        avatar.image.Sprite = face;
        avatar.frame.SetFrame(frame);
        playerStatisticsBtn.SetActive(PlayerInfoController.IsPlayerInfoCloudEnable);
        var json = LocalProgressStore.GetCachedSongPPList(playerId);
        // Shown even when nothing is cached: the empty list then clears away the songs of the
        // player who was shown before.
        Show(JsonRecords.ReadOrNull<GetPlayerPPLeaderboardResponse>(json)?.board ?? []);
        LoadSongPPRankingData(tableKey, playerId);
    }

    public void OpenPlayerStatisticsScreen() =>
        PlayerStatisticsCanvasManager.Instance.Open(
            shownPlayerId,
            playerNameTxt.Text,
            frameId,
            avatar.image.Sprite
        );

    public void Close() => GameObject.SetActive(false);

    protected override void OnDisabled()
    {
        // Makes a running request stale. Its callbacks then leave the loading sign alone, so it
        // has to be hidden here.
        question++;
        SmallLoadingUI.Instance.HideLoading();
    }

    private void LoadSongPPRankingData(string tableKey, string playerId)
    {
        // If player A is asked for as 1 and B as 2, A's late answer finds 1 != 2 and is neither
        // shown nor cached. Counting comes before the check below, so older requests become stale
        // even when no new one is sent.
        int current = ++question;
        if (!PPRankingService.IsEnabled)
            return;
        SmallLoadingUI.Instance.ShowLoading(withBackground: false);
        ApplicationClient.Instance.LeaderboardClient.GetPlayerPPLeaderboard(
            new GetPlayerPPLeaderboardRequest(tableKey)
            {
                leaderboardKey = GetPlayerPPLeaderboardRequest.MakeLeaderboardKey(
                    tableKey,
                    playerId
                ),
            },
            answer =>
            {
                if (current != question)
                    return;
                SmallLoadingUI.Instance.HideLoading();
                LocalProgressStore.SetCachedSongPPList(
                    playerId,
                    JsonRecords.Write(answer, indented: false)
                );
                Show(answer.board);
            },
            () =>
            {
                // After a failure the cached songs stay on view.
                if (current == question)
                    SmallLoadingUI.Instance.HideLoading();
            }
        );
    }

    private void Show(LeaderboardSongPP[] board)
    {
        // Songs and source must be set before Reload, which makes the list ask for its rows. The
        // chosen index is kept: if row 3 was opened in the cached list, row 3 of the new board is
        // opened.
        songs = board;
        scroller.Source = this;
        scroller.Reload();
    }
}
