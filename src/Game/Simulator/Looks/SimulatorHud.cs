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

    public static void Add(GameController game)
    {
        var canvas = Screens.AddCanvas("Hud");
        GameObject.Build("hud", canvas, owner => Build(owner, canvas.SafeArea(), game));
    }

    private static void Build(GameObject owner, GameObject screen, GameController game)
    {
        var sign = screen.AddScoreSign("").GameObject;
        var hud = new CharacterTestGameUI
        {
            textInfo = sign.InChildren<Label>(includeInactive: true),
            listStartGame = [sign, AddRule(screen)],
        };
        game.healthBar = owner.Add<CharacterTestHealthBar>();
        CountdownLook.Add(screen, hud);
        var pause = screen.AddIconButton(Icon.Pause, Skin.Paper).TakesBackKey();
        PlayingHud.AddScreens(pause.At(Anchor.TopRight, Space.Edge, 112), hud, game);
        game.gameUI = owner.Add(hud);
    }

    /// <summary>Below the sign.</summary>
    private static GameObject AddRule(GameObject screen)
    {
        var rule = screen.AddText(Rule, new(24, Palette.Paper), 440, 0.5f);
        return rule.At(Anchor.Top, 0, 118).GameObject;
    }
}
