using Lanternfall.Engine;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Online;

/// <summary>Who plays whom on which song. There is one, and it outlives every scene.</summary>
public sealed class BattleGameConfiguration
{
    private static BattleGameConfiguration? instance;

    static BattleGameConfiguration() => ProcessState.OnReset(Forget);

    private BattleGameConfiguration()
    {
        var player = new OfflinePlayer();
        Player = player;
        try
        {
            player.LoadOfflineIdentity();
            DebugLog.Log("BattleGameConfiguration: Initialized OfflinePlayer");
        }
        catch (Exception error)
        {
            DebugLog.LogError(
                "BattleGameConfiguration: Failed to initialize OfflinePlayer: " + error.Message
            );
        }
    }

    public static BattleGameConfiguration Instance => instance ??= new BattleGameConfiguration();

    /// <summary>Somebody else plays here from now on.</summary>
    public static void Forget() => instance = null;

    public BaseUser? Foe { get; set; }

    public Player Player { get; set; }

    /// <summary>1 when the player sings the opponent's part.</summary>
    public int IsSwapCharacter { get; set; }

    public MatchRoom Room { get; set; } = MatchRoom.Empty;

    /// <summary>There are trophies to win and to lose.</summary>
    public bool IsTrophyMatch { get; set; } = true;

    /// <summary>A friend asked for this battle.</summary>
    public bool IsInvitationMatch { get; set; }

    /// <summary>With whom the player wants to battle again; an <see cref="EmptyFriend"/> for anybody, none if he doesn't.</summary>
    public Friend? NextFoe { get; set; }

    /// <summary>How the player looked for anybody last.</summary>
    public SearchWay Search { get; set; } = new();

    public MatchSettings Settings { get; set; } = new DefaultMatchSettings();

    public UnlockWeekCollection UnlockWeeks { get; set; } = new EmptyUnlockWeekCollection();

    public bool IsTrainingMatch => Foe is TrainerFoe;

    public bool IsOfflinePlayer => Player is OfflinePlayer;

    /// <summary>Reads the table from the configuration. One that cannot be read leaves the table as it is.</summary>
    public void FillUnlockWeekCollection()
    {
        var answer = JsonRecords.Read<GetWeekDetailResponse>(GameConfig.Online.WEEK_CONFIGURATION);
        UnlockWeeks = new UnlockWeekCollection { unlockWeeks = answer?.weeks ?? [] };
        DebugLog.Log(
            "FillUnlockWeekCollection: " + JsonRecords.Write(UnlockWeeks, indented: false)
        );
    }

    /// <summary>Nobody is met any more. What the player chose stays.</summary>
    public void ResetMatch()
    {
        Room = MatchRoom.Empty;
        Foe = null;
        IsInvitationMatch = false;
    }

    /// <summary>Begins the game. A song that was agreed on for an earlier battle would be played in place of this one.</summary>
    public void Begin(string songId, bool isSwapCharacter, GameDifficulty difficulty)
    {
        if (Settings.songId.Length > 0 && Settings.songId != songId)
            Settings = MatchSettings.ForWeek(Settings.week, Settings.difficulty);
        IsSwapCharacter = isSwapCharacter ? 1 : 0;
        PresentPlay.ins!.Begin(
            new(GameMode.Online, songId) { Difficulty = difficulty, IsSwapped = isSwapCharacter }
        );
    }

    public GameDifficulty GetFoeDifficulty() =>
        Foe switch
        {
            FakeFoe foe => foe.difficulty.OrNormal(),
            FoundMatchInfo foe => foe.difficulty.OrNormal(),
            _ => GameDifficulty.normal,
        };
}
