using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>
/// Who sang a shared song best. A score of somebody with a name is sent there first. While no server answers, the player's
/// own best score stands there alone.
/// </summary>
public sealed class CloudSongBoard : Component
{
    /// <summary>How far the bill before it goes up to show it.</summary>
    public const float Rise = 120;

    private const int Most = 5;
    private const float Seconds = 0.8f;

    public GameObject? list;

    /// <summary>On which it lies, below the bill.</summary>
    public ScrollArea? page;
    public GameResultPopup? result;

    private bool isRevealed;

    private static LevelController Level => LevelController.ins!;

    private static ILeaderboardClient Boards => ApplicationClient.Instance.LeaderboardClient;

    protected override void OnFirstFrame()
    {
        if (Level.Play.Song is not { } song)
            return;
        int best = Level.Score.GetBest(0, song.id);
        Show([MakeOwn(best)]);
        bool hasName = LocalStoreHub.Instance.GetPlayerDataStorage().HasPlayerName();
        if (best > 0 && hasName && DataTransaction.Instance.IsWin())
            Boards.PostSongScore(new(song, Level.Play.Mode, best), _ => Load(song.id, best), null);
        else
            Load(song.id, best);
    }

    /// <summary>Nobody looks for it before all is written.</summary>
    protected override void OnFrame()
    {
        if (isRevealed || result is not { isResultShown: true })
            return;
        isRevealed = true;
        page?.ScrollTo(new(0, Rise), Seconds);
    }

    private void Load(string songId, int best) =>
        Boards.GetSongLeaderboard(
            new GetSongLeaderboardRequest(songId, Level.Play.Mode),
            answer => Show(AddOwn(answer.board, best)),
            null
        );

    /// <summary>The player is on the board whether the server knows him or not.</summary>
    private static IEnumerable<LeaderboardPlayer> AddOwn(
        IEnumerable<LeaderboardPlayer> board,
        int best
    ) => board.Where(player => !player.IsMainPlayer).Append(MakeOwn(best));

    private static LeaderboardPlayer MakeOwn(int best)
    {
        var own = new LeaderboardPlayer { score = best };
        own.LoadLocalIdentity();
        return own;
    }

    /// <summary>The player's own place, and below it the best of the others.</summary>
    private void Show(IEnumerable<LeaderboardPlayer> players)
    {
        if (!this.Exists() || list == null)
            return;
        list.DestroyChildren();
        var ranked = players.OrderByDescending(player => player.score).Index();
        foreach (
            var (place, player) in ranked.OrderByDescending(one => one.Item.IsMainPlayer).Take(Most)
        )
            CloudResultLook.AddRow(list, place + 1, player);
    }
}
