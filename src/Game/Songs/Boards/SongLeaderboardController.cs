using System.Collections.Immutable;
using Lanternfall.Engine;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Songs;

/// <summary>Shows who sang a song best, over whichever screen asks.</summary>
internal sealed class SongLeaderboardController : BoardController
{
    public const string Path = "Prefabs/SongLeaderboard";

    /// <summary>In which songs are compared. The story shares the boards of free play.</summary>
    public static readonly ImmutableArray<GameMode> AvailableGameModes =
    [
        .. GameModes.Where(mode => mode.IsRanked),
    ];

    private static SongLeaderboardController? instance;

    public Label title = null!;
    public GameMode gameMode = GameMode.FreePlay;

    private Song? song;

    static SongLeaderboardController() => ProcessState.OnReset(() => instance = null);

    /// <summary>Made when it is first needed, and kept from then on.</summary>
    public static SongLeaderboardController Instance =>
        instance.OrNone() ?? (instance = Templates.MakeLasting<SongLeaderboardController>(Path));

    public static bool IsSongLeaderboardEnable =>
        GameConfig.IS_ENABLE_SONG_LEADERBOARD >= 1 && GameConfig.IS_CALL_API_REQUEST > 0;

    /// <summary>Whether a song has a board when it is sung in this way.</summary>
    public static bool HasBoard(Song? song, GameMode mode) =>
        song != null
        && !song.id.Equals(Song.TutorialId, StringComparison.OrdinalIgnoreCase)
        && IsSongLeaderboardEnable
        && AvailableGameModes.Contains(mode);

    public void Show(Song shown)
    {
        song = shown;
        title.Text = shown.songName;
        GameObject.SetActive(false);
        GameObject.SetActive(true);
    }

    public void Close() => GameObject.SetActive(false);

    /// <summary>It is made before it knows its first song.</summary>
    protected override void OnEnabled()
    {
        if (song != null)
            base.OnEnabled();
    }

    protected override void Submit(Action next) =>
        BestSongScore.Post(song!, gameMode, song!.id, next);

    protected override void Load(Action<SongLeaderboardPlayer[]> onLoaded, Action onFailed)
    {
        if (IsSongLeaderboardEnable)
            ApplicationClient.Instance.LeaderboardClient.GetSongLeaderboard(
                new GetSongLeaderboardRequest(song!.id, GameMode.FreePlay),
                answer => onLoaded(answer.board),
                onFailed
            );
        else
            onFailed();
    }
}
