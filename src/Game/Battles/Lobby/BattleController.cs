using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Battles;

/// <summary>Leads the place where battles begin. What the player chose there stays as long as the game runs.</summary>
internal sealed partial class BattleController : SceneController
{
    /// <summary>The music while the player chooses.</summary>
    public const string Theme = "battleTheme";

    public PlayerUI playerUI = null!;
    public NetworkErrorController networkErrorController = null!;
    public NetworkErrorController somethingWentWrong = null!;
    public CustomBattleController customBattleController = null!;
    public FriendController friendController = null!;
    public NotificationController notificationController = null!;

    /// <summary>Keeps how hard the player wants to battle.</summary>
    public DifficultyController difficultyController = null!;
    public WeekDropdown weekDropdown = null!;
    public GameObject findBattleBtn = null!;
    public GameObject circleLoading = null!;

    /// <summary>Seen in place of everything else while nobody can be met.</summary>
    public GameObject gClosed = null!;
    public GameVersionController door = null!;

    private IApplicationServer? applicationServer;
    private IAuthenticationService? authentication;

    private static BattleGameConfiguration Battle => BattleGameConfiguration.Instance;
    private static LevelController Level => LevelController.ins!;

    /// <summary>Songs are told to others by their place in the list, which has to be the same for all.</summary>
    protected override void OnWake()
    {
        base.OnWake();
        Level.Play.SetMode(GameMode.Online);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        StartRoutine(PaintAhead());
        applicationServer = ApplicationMonoServer.Instance?.Server;
        AudioManager2.Instance.PlayBGMusic(Theme);
        EndLoading();
        AdsManager.ins?.showBannerView(checkInGame: false);
        lobbyStage.InviteSingers();
        if (applicationServer == null)
        {
            gClosed.SetActive(true);
            return;
        }
        // Until the server has told what is open.
        findBattleBtn.SetActive(false);
        previewWeekBtn.SetActive(false);
        gUnlockByCoin.SetActive(false);
        difficultyController.SetDifficulty(Battle.Settings.difficulty);
        Enter();
    }

    /// <summary>Whoever has met the server already need not be asked again.</summary>
    public void Enter()
    {
        if (Battle.IsOfflinePlayer)
            door.Check(applicationServer!, SetUp);
        else
            SetUp();
    }

    public void BeginAnew()
    {
        Newcomer.Become();
        World.Scenes.Load(World.Scenes.Active.Name);
    }

    protected override void OnDestroyed()
    {
        ListenTo(null);
        WeekPurchase.GiveBack();
    }

    private void SetUp()
    {
        ListenTo(applicationServer!.Authentication);
        FillWeeksAndLoadPlayer();
    }

    /// <summary>The service outlives the scene: whoever listens takes himself out again.</summary>
    private void ListenTo(IAuthenticationService? service)
    {
        authentication?.Authenticated -= OnAuthenticated;
        authentication?.AuthenticationFailed -= OnAuthenticationFailed;
        authentication = service;
        service?.Authenticated += OnAuthenticated;
        service?.AuthenticationFailed += OnAuthenticationFailed;
    }

    private void OnAuthenticated(string playerId)
    {
        ListenTo(null);
        FillWeeksAndLoadPlayer();
    }

    private void OnAuthenticationFailed()
    {
        ListenTo(null);
        somethingWentWrong.Show(SetUp);
    }

    private void FillWeeksAndLoadPlayer()
    {
        Guard.Run(Battle.FillUnlockWeekCollection);
        LoadPlayer();
    }

    /// <summary>The server is asked once for as long as the game runs.</summary>
    private void LoadPlayer()
    {
        playerInformationPopup.SetActive(false);
        Battle.ResetMatch();
        if (Battle.IsOfflinePlayer)
        {
            applicationServer!.GetPlayer(
                new GetPlayerRequest { playerId = Player.DefaultPlayerId },
                player =>
                {
                    WeekPurchase.Settle(player.playerTrophy?.maxWeek ?? 0);
                    OnLoadedPlayerSuccessfully(player);
                },
                OnPlayerNotLoaded
            );
            return;
        }
        Battle.Player.LoadIdentity();
        TellLook();
        DebugLog.Log("BattleController.LoadPlayer: Initialized Player");
        OnLoadedPlayerSuccessfully(Battle.Player);
    }

    private void OnLoadedPlayerSuccessfully(Player? player)
    {
        if (IsDestroyed)
            return;
        EndLoading();
        if (player == null)
        {
            somethingWentWrong.Show(LoadPlayer);
            return;
        }
        Guard.Run(Welcome, player);
        ApplyAbandonedGamePenalty();
        SendVictoriesAgain();
        GoOnBattling();
    }

    /// <summary>A lobby that is gone must not try again: that would end the battle which the player is in by now.</summary>
    private void OnPlayerNotLoaded()
    {
        if (!IsDestroyed)
            networkErrorController.Show(LoadPlayer);
    }

    private void Welcome(Player player)
    {
        Battle.Player = player;
        SyncPlayerName();
        SyncPlayerAvatar();
        playerUI.UpdateUI(player);
        notificationController.StartListening();
        ShowWeeks(
            Battle.Settings is DefaultMatchSettings
                ? Level.Songs.GetWeekAtPlace(1)
                : Battle.Settings.week
        );
    }

    private static void EndLoading()
    {
        SceneLoading.Instance.EndLoading();
        SceneLoadingIcon.Instance.EndLoading();
    }
}
