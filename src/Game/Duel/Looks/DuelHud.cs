using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Duel;

/// <summary>What lies over the lanes of two players: the ribbon between them, and all that opens over a song.</summary>
internal static class DuelHud
{
    public static void Add(TwoBrawlerGameController game)
    {
        var canvas = Screens.AddCanvas("Hud");
        GameObject.Build("hud", canvas, owner => Build(owner, canvas, game));
    }

    private static void Build(GameObject owner, GameObject canvas, TwoBrawlerGameController game)
    {
        owner.Add<Rectangle>().Fill();
        var hud = new GameUI();
        game.healthBar = DuelRibbon.Add(owner, game.isFaceToFace, out var pause);
        CountdownLook.Add(canvas.SafeArea(), hud);
        PlayingHud.AddScreens(pause, hud, game);
        game.gameUI = owner.Add(hud);
    }
}
