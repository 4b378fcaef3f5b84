using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>
/// Shows a board of the server whenever it opens. Who has no name is asked for one first; what the server does not know of
/// the player yet is sent before he looks for himself.
/// </summary>
internal abstract class BoardController : Component
{
    private const float Pause = 0.5f;

    public RankedList list = null!;
    public Winners winners = null!;
    public GameObject busy = null!;

    /// <summary>In place of an empty board.</summary>
    public GameObject nobody = null!;
    public SomethingWentWrong somethingWentWrong = null!;
    public PlayerNamePopup? playerNamePopup;

    /// <summary>Counts what was asked for: an answer that comes late is not for the next question.</summary>
    private int question;

    protected static bool HasName => LocalStoreHub.Instance.GetPlayerDataStorage().HasPlayerName();

    /// <summary>Sends the player's best score.</summary>
    /// <param name="next">To be called whatever becomes of it.</param>
    protected abstract void Submit(Action next);

    protected abstract void Load(Action<SongLeaderboardPlayer[]> onLoaded, Action onFailed);

    /// <summary>For a board that knows more of the player than his row.</summary>
    protected virtual void ShowOwnRank() { }

    public void FetchLeaderboard()
    {
        int current = ++question;
        somethingWentWrong.Hide();
        nobody.SetActive(false);
        busy.SetActive(true);
        Submit(() =>
        {
            if (current == question)
                StartRoutine(LoadLeaderboardRoutine(current));
        });
    }

    protected override void OnEnabled()
    {
        Clear();
        if (HasName || playerNamePopup == null)
        {
            FetchLeaderboard();
            return;
        }
        busy.SetActive(false);
        playerNamePopup.onClose = FetchAfterNaming;
        playerNamePopup.GameObject.SetActive(true);
    }

    protected override void OnDisabled() => question++;

    protected void Clear()
    {
        list.Clear();
        winners.Clear();
    }

    /// <summary>The popup also closes with the whole screen.</summary>
    private void FetchAfterNaming()
    {
        if (GameObject.IsActive)
            FetchLeaderboard();
    }

    private IEnumerator LoadLeaderboardRoutine(int current)
    {
        yield return Wait.Seconds(Pause);
        Load(
            players =>
            {
                if (current == question)
                    OnLeaderboardLoaded(players);
            },
            () =>
            {
                if (current == question)
                    OnLeaderboardFailed();
            }
        );
    }

    private void OnLeaderboardLoaded(SongLeaderboardPlayer[] players)
    {
        busy.SetActive(false);
        nobody.SetActive(players.Length == 0);
        list.Show([.. players.Select((player, place) => new RankedPlayer(place + 1, player))]);
        if (players.Length > 0)
            winners.Show(players);
        else
            winners.ShowNobody();
        ShowOwnRank();
    }

    private void OnLeaderboardFailed()
    {
        busy.SetActive(false);
        somethingWentWrong.GameObject.SetActive(true);
        winners.ShowNobody();
    }
}
