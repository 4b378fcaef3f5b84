using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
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
        if (game.IsWide)
        {
            AddFootOfStage(owner.AddOverStage());
            owner = owner.AddOverLanes();
        }
        game.healthBar = DuelRibbon.Add(owner, game.isFaceToFace, out var pause);
        // The ribbon lies where its numbers come.
        CountdownLook.Add(owner, hud);
        PlayingHud.AddScreens(pause, hud, game);
        game.gameUI = owner.Add(hud);
    }

    /// <summary>Where other songs have the health of both sides.</summary>
    private static void AddFootOfStage(GameObject stage)
    {
        var cloth = stage.AddPiece("cloth", new(0, Cloth.Height), new Cloth()).Rectangle;
        (cloth.AnchorMin, cloth.AnchorMax) = (default, Anchor.BottomRight);
        cloth.Pivot = Anchor.Bottom;
    }
}
