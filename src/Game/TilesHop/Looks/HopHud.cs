using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.TilesHop;

/// <summary>
/// What the player reads while he steers. It keeps to the gate, where he looks anyway: nothing lies where a finger draws, and
/// nothing hides a platform.
/// </summary>
internal static class HopHud
{
    private const float Bar = 300;
    private const float Health = 400;

    /// <summary>How much larger everything is in a wide window, which is seen from further away.</summary>
    private const float Larger = 1.25f;

    /// <summary>The same for small letters.</summary>
    private const float MuchLarger = 1.6f;
    private const float BesidePause = 96;

    /// <summary>What a sign hangs on.</summary>
    private const float Cord = 34;

    /// <summary>The parts of the song that bring a star each.</summary>
    private static readonly float[] StarsAt = [0.3f, 0.6f, 1];
    private static readonly TextStyle Score = TextStyle.Figure with { Size = 38 };

    public static GameUI Add(TilesHopGameController game)
    {
        GameUI? run = null;
        var canvas = Screens.AddCanvas("Hud");
        GameObject.Build("hud", canvas, owner => run = Build(owner, canvas.SafeArea(), game));
        return run!;
    }

    /// <summary>For what else there is to watch: beside the gate or, in a wide window, below the score.</summary>
    public static GameObject AddCorner(TilesHopGameController game)
    {
        var hud = game.gameUI!.GameObject;
        bool isWide = IsWide(hud);
        var corner = new GameObject("corner", isWide ? hud.AddLarger(MuchLarger) : hud);
        corner.Add<Rectangle>().SizeOffset = new(190, 200);
        return corner.At(Anchor.TopLeft, 0, isWide ? -24 : 0);
    }

    private static GameUI Build(GameObject owner, GameObject screen, TilesHopGameController game)
    {
        owner.Add<Rectangle>().Fill();
        bool isWide = IsWide(owner);
        var front = isWide ? screen.AddLarger(Larger) : screen;
        var hud = new Hud.GameUI();
        AddHealth(front, game);
        var run = AddStars(front, isWide);
        List<GameObject> signs = [run.progressStar.GameObject, game.healthBar!.GameObject];
        if (isWide)
            signs.AddRange(
                NumberSign.AddScore(front, game).At(Anchor.TopLeft, 12, Cord),
                NumberSign.AddCombo(front, game).At(Anchor.TopRight, BesidePause, Cord)
            );
        else
            signs.Add(AddScore(front, run));
        hud.listStartGame = [.. signs];
        CountdownLook.Add(screen, hud);
        var pause = front.AddIconButton(Icon.Pause, Skin.Amber).TakesBackKey();
        PlayingHud.AddScreens(pause.At(Anchor.TopRight, Space.Edge, 20), hud, game);
        hud.gGameOver = GameOverLook.Add(hud);
        hud.gReplayScreen = RevivalLook.Add(hud, isAuto: false);
        hud.gReplayAutoScreen = RevivalLook.Add(hud, isAuto: true);
        game.gameUI = owner.Add(hud);
        HopHint.Add(screen, game);
        return owner.Add(run);
    }

    private static bool IsWide(GameObject hud) => HopView.Of(hud.World.Screen.Size, 0).IsWide;

    /// <summary>At the foot of the gate, where the platforms come from.</summary>
    private static void AddHealth(GameObject front, TilesHopGameController game)
    {
        game.healthBar = HealthLook.Add(front);
        var health = game.healthBar.Transform.Rectangle!;
        health.At(Anchor.Top, 0, HopScenery.Threshold * 640 - 18);
        health.SizeOffset = health.SizeOffset with { X = Health };
        var view = HopView.Of(front.World.Screen.Size, 0);
        if (!view.IsWide)
            return;
        health.AnchorMin = health.AnchorMax = new(0.5f, 1 - view.Horizon / view.Screen.Height);
        health.AnchoredPosition = new(0, 18);
    }

    private static GameObject AddScore(GameObject front, GameUI run)
    {
        var plaque = front.AddPiece("score", new(186, 52), new Sheet(Skin.Paper, 26, 8));
        run.scoreText = plaque.At(Anchor.Top, 0, 84).GameObject.AddLabel("0", Score, 164, 0.5f);
        return plaque.GameObject;
    }

    /// <summary>How far the run is, and the stars on the way.</summary>
    private static GameUI AddStars(GameObject screen, bool isWide)
    {
        var bar = screen.AddBar(new(Bar, 22), Skin.Amber);
        if (isWide)
            bar.At(Anchor.TopLeft, NumberSign.Room + Space.Gap, Cord + 21);
        else
            bar.At(Anchor.Top, 0, 40);
        var stars = new GameObject[3];
        for (int i = 0; i < stars.Length; i++)
        {
            AddStar(i, isWon: false);
            stars[i] = AddStar(i, isWon: true);
        }
        foreach (var star in stars)
            star.SetActive(false);
        return new GameUI
        {
            progressStar = bar,
            star1 = stars[0],
            star2 = stars[1],
            star3 = stars[2],
        };

        GameObject AddStar(int place, bool isWon)
        {
            var star = bar.GameObject.AddPiece("star", new(46), new HopStar(isWon));
            float x = Bar * StarsAt[place] - 23;
            return star.At(Anchor.Left, MathF.Min(x, Bar - 29), 2).GameObject;
        }
    }
}
