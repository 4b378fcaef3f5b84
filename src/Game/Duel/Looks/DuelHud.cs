using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Duel;

/// <summary>What lies over the lanes of two players: the ribbon between them, and all that opens over a song.</summary>
internal static class DuelHud
{
    /// <summary>Above and below the ribbon at the foot of the stage.</summary>
    private const float FootEdge = 20;

    public static void Add(TwoBrawlerGameController game)
    {
        var canvas = Screens.AddCanvas("Hud");
        GameObject.Build("hud", canvas, owner => Build(owner, game));
    }

    private static void Build(GameObject owner, TwoBrawlerGameController game)
    {
        owner.Add<Rectangle>().Fill();
        var hud = new GameUI();
        if (game.IsWide)
            owner = owner.AddUpright("stage", SideBySide.Share, 1 - 2 * SideBySide.Share);
        var place = game.IsWide ? AddFootOfStage(owner) : owner;
        bool isFaceToFace = game.isFaceToFace && !game.IsWide;
        game.healthBar = DuelRibbon.Add(place, isFaceToFace, out var pause);
        // The ribbon lies where its numbers come.
        CountdownLook.Add(owner, hud);
        PlayingHud.AddScreens(pause, hud, game);
        game.gameUI = owner.Add(hud);
    }

    /// <summary>Why a note is not worth the same to both. Whoever sits opposite reads it too.</summary>
    public static void AddRules(TwoBrawlerGameController game)
    {
        const string rule = "Whoever has fewer notes gets more for each";
        const float away = DuelRibbon.Height / 2 + 28;
        var hud = game.healthBar!.GameObject.Parent!;
        if (game.IsWide)
        {
            hud.Parent!.AddRule(game, rule).At(Anchor.Bottom, 0, DuelRibbon.Height + 2 * FootEdge);
            return;
        }
        hud.AddRule(game, rule).At(Anchor.Middle, 0, -away);
        if (game.isFaceToFace)
            hud.AddRule(game, rule).At(Anchor.Middle, 0, away).Transform.LocalRotation = 180;
    }

    /// <summary>Where other songs have the health of both sides. The ribbon ends where the lanes begin.</summary>
    private static GameObject AddFootOfStage(GameObject stage)
    {
        var foot = new GameObject("foot", stage).Add<ClipArea>().Rectangle;
        (foot.AnchorMin, foot.AnchorMax) = (default, Anchor.BottomRight);
        (foot.Pivot, foot.SizeOffset) = (Anchor.Bottom, new(0, DuelRibbon.Height + 2 * FootEdge));
        return foot.GameObject;
    }
}
