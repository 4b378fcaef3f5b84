using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Simulator;

/// <summary>A sign with the numbers and the way out: there is nothing else to watch.</summary>
internal static class SimulatorHud
{
    /// <summary>All that one has to know, in English.</summary>
    public const string Rule = "Every press is the next note";

    /// <summary>Its height on the cloth at the foot of a wide window's stage: below the rail.</summary>
    public const float RuleOnCloth = 14;

    public static void Add(GameController game)
    {
        var canvas = Screens.AddCanvas("Hud");
        GameObject.Build("hud", canvas, owner => Build(owner, canvas.SafeArea(), game));
    }

    private static void Build(GameObject owner, GameObject screen, GameController game)
    {
        var front = game.IsWide ? screen.AddOverStage() : screen;
        var hud = new CharacterTestGameUI
        {
            listStartGame = game.IsWide
                ? [AddRuleOnCloth(front, game), LampTimeBar.Add(front).GameObject]
                : [],
        };
        var sign = front.AddScoreSign("", game.IsWide ? 440 : 556);
        hud.textInfo = sign.GameObject.InChildren<Label>(includeInactive: true);
        hud.listStartGame.Add(sign.GameObject);
        game.healthBar = owner.Add<CharacterTestHealthBar>();
        CountdownLook.Add(game.IsWide ? screen.AddOverLanes() : screen, hud);
        var pause = front.AddIconButton(Icon.Pause, Skin.Paper).TakesBackKey();
        pause.At(Anchor.TopRight, Space.Edge, game.IsWide ? 34 : 112);
        PlayingHud.AddScreens(pause, hud, game);
        game.gameUI = owner.Add(hud);
    }

    /// <summary>Where other songs have the health of both sides.</summary>
    private static GameObject AddRuleOnCloth(GameObject stage, GameController game)
    {
        var cloth = stage.AddPiece("cloth", new(0, Cloth.Height), new Cloth());
        PlayingHud.PlaceCloth(cloth.Rectangle, game);
        var rule = stage.AddText(Rule, new(19, Palette.Paper), 560, 0.5f);
        return rule.At(Anchor.Bottom, 0, RuleOnCloth).GameObject;
    }
}
