using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Economy;

/// <summary>
/// Stands where a banner would be: a neighbour who has something new to say in each scene, and more for whoever presses him. In
/// a wide window he does so from the foot of the stage beside the screens, and takes no room from them. During a song only a
/// face looks on from the edge of the stage: who presses it looks in on somebody, away from the game as if he had followed a
/// link.
/// </summary>
public sealed class StandInBanner : Component, IBannerAd
{
    public const string Path = "Ads/StandInBanner";

    /// <summary>To hide it: its words would show on a sheet that comes up from below.</summary>
    private const float DarkEnough = 0.6f;

    public Rectangle? strip;
    public Button? button;
    public Neighbour? neighbour;

    /// <summary>Goes while a dialog darkens the screens or a film hides them, and lets the finger through to the dialog.</summary>
    public AlphaGroup? group;

    public event Action? Loaded;
    public event Action<string>? FailedToLoad;
    public event Action? Clicked;
    public event Action? Resized;

    private (string Who, string Says) news;
    private int turn;
    private bool isShown;
    private bool isInSong;
    private NeighbourBeside? beside;
    private GameObject? listener;

    /// <summary>For which there is room.</summary>
    private Vector2 size;

    public float Width => strip!.WorldBounds.Size.X;
    public float Height => isInSong || IsBeside ? 0 : strip!.WorldBounds.Size.Y;

    private bool IsBeside => !World.Screen.BesideArea.IsEmpty;

    internal static StandInBanner Make() => Templates.MakeLasting<StandInBanner>(Path);

    public void Show() => Turn(isOn: true);

    public void Hide() => Turn(isOn: false);

    void IBannerAd.Destroy() => GameObject.Destroy();

    protected override void OnWake()
    {
        World.Scenes.ActiveChanged += Change;
        beside = NeighbourBeside.Make(Answer);
    }

    protected override void OnFirstFrame()
    {
        turn = LocalProgressStore.GetNumberTimePlayGame();
        Change(World.Scenes.Active);
        button?.Clicked.Add(Answer);
        if (StandInNetwork.Outcome is StandInOutcome.NotReady or StandInOutcome.Failed)
            StandInNetwork.Report(() => FailedToLoad?.Invoke("It was meant to fail"));
        else
            StandInNetwork.Report(Loaded);
    }

    protected override void OnFrame()
    {
        var room = new Vector2(Width, Height);
        if (size != room)
        {
            size = room;
            Turn(isShown);
            Resized?.Invoke();
        }
        float darkness = Veil.Below(Canvas.Of(GameObject));
        float film = GameIntroController.ins?.Cover ?? 0;
        group?.alpha = MathF.Max(1 - darkness / DarkEnough, 0) * (1 - film);
        group?.holdsPresses = darkness == 0;
        if (isShown && isInSong && GameStatic.Game is { } game)
            Follow(game);
    }

    protected override void OnDestroyed()
    {
        World.Scenes.ActiveChanged -= Change;
        beside.OrNone()?.GameObject.Destroy();
    }

    private void Turn(bool isOn)
    {
        isShown = isOn;
        strip?.GameObject.SetActive(isOn && !isInSong && !IsBeside);
        beside?.GameObject.SetActive(isOn && !isInSong && BesideCanvas.HasPlace(World));
        if (!isOn)
            listener.OrNone()?.Destroy();
    }

    private void Change(Scene scene)
    {
        isInSong = SongScenes.IsInSong;
        news = Gossip.Hear(turn);
        var teller = Gossip.TellerOf(turn++);
        foreach (var one in new[] { neighbour, beside?.neighbour }.OfType<Neighbour>())
            if (isInSong)
                one.Leave();
            else
                one.Say(teller, news.Says);
        Turn(isShown);
        Resized?.Invoke();
    }

    /// <summary>Nobody drops in for the moment of an opening or a pause, or looks on when the lights are out.</summary>
    private void Follow(GameController game)
    {
        if (game.gameState == GameState.GAME_OVER)
            listener.OrNone()?.Destroy();
        else if (game.isPlaying() && !listener.Exists())
            Join(game);
    }

    /// <summary>Whoever stands on the stage is no listener.</summary>
    private void Join(GameController game)
    {
        var singers = World.FindAll<Character>();
        while (singers.Any(singer => IsFaceOf(singer.icon, news.Who)))
            news = Gossip.Hear(turn++);
        listener = StandInLook.AddListener(game, news.Who, Answer);
    }

    /// <summary>Singers have it on their own sheet, guests on the one with the faces of all.</summary>
    private static bool IsFaceOf(Sprite? icon, string who) =>
        icon != null && (icon.Name == who || System.IO.Path.GetFileName(icon.Picture.Name) == who);

    private void Answer()
    {
        if (isInSong)
            StartRoutine(LookIn());
        else
            Change(World.Scenes.Active);
    }

    private IEnumerator LookIn()
    {
        StandInNetwork.Report(Clicked);
        // The game hears of it in its next frame, and what it makes of it depends on what is being played.
        yield return null;
        yield return null;
        World.TurnAway();
        var visit = Templates.MakeLasting<StandInAd>(StandInAd.VisitPath);
        visit.length = GameConfig.TIME_OUT_GAME_AFTER_CLICK_BANNER;
        visit.GameObject.InChildren<Commercial>()!.chosen = news;
        visit.Show(_ => World.TurnBack());
    }
}
