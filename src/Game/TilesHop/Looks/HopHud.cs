using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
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

    /// <summary>Beside the gate, for what else there is to watch.</summary>
    public static GameObject AddCorner(TilesHopGameController game)
    {
        var corner = new GameObject("corner", game.gameUI!.GameObject).Add<Rectangle>();
        corner.SizeOffset = new(190, 200);
        return corner.At(Anchor.TopLeft).GameObject;
    }

    private static GameUI Build(GameObject owner, GameObject screen, TilesHopGameController game)
    {
        owner.Add<Rectangle>().Fill();
        var hud = new Hud.GameUI();
        game.healthBar = HealthLook.Add(screen);
        var health = game.healthBar.Transform.Rectangle!;
        health.At(Anchor.Top, 0, HopScenery.Threshold * 640 - 18);
        health.SizeOffset = health.SizeOffset with { X = Health };
        var run = AddStars(screen);
        var plaque = screen.AddPiece("score", new(186, 52), new Sheet(Skin.Paper, 26, 8));
        run.scoreText = plaque.At(Anchor.Top, 0, 84).GameObject.AddLabel("0", Score, 164, 0.5f);
        hud.listStartGame =
        [
            run.progressStar.GameObject,
            plaque.GameObject,
            game.healthBar.GameObject,
        ];
        CountdownLook.Add(screen, hud);
        var pause = screen.AddIconButton(Icon.Pause, Skin.Amber).TakesBackKey();
        PlayingHud.AddScreens(pause.At(Anchor.TopRight, Space.Edge, 20), hud, game);
        hud.gGameOver = GameOverLook.Add(hud);
        hud.gReplayScreen = RevivalLook.Add(hud, isAuto: false);
        hud.gReplayAutoScreen = RevivalLook.Add(hud, isAuto: true);
        game.gameUI = owner.Add(hud);
        HopHint.Add(screen, game);
        return owner.Add(run);
    }

    /// <summary>How far the run is, and the stars on the way.</summary>
    private static GameUI AddStars(GameObject screen)
    {
        var bar = screen.AddBar(new(Bar, 22), Skin.Amber).At(Anchor.Top, 0, 40);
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
