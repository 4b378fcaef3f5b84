using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Shooting;

/// <summary>That of an ordinary song. The gun needs the middle of the lower edge, so the pause button makes room.</summary>
internal static class ShootingHud
{
    /// <summary>Over the rating.</summary>
    private const float SkillsAbove = 100;

    private const Key GunKey = Key.Tab;

    public static void Add(ShottingGameController game)
    {
        PlayingHud.Add(game);
        var hud = game.gameUI!;
        var pause = hud.buttonPause!.At(Anchor.BottomLeft, Space.Edge, Space.Edge);
        game.timeBar!.txtTimeLeft!.At(Anchor.BottomLeft, Space.Edge + Space.IconButton, 39);
        var trial = GunTrialLook.Add(game);
        AddGunButton(pause.Parent!).Clicked.Bind(() => hud.OnPauseButtonClick(trial));
        game.skillContainer = game.IsWide ? GameScene.AddSkills(game) : AddSkills(pause.Parent!);
        hud.listStartGame.Add(game.skillContainer.GameObject);
    }

    /// <summary>It has a key of its own, since the arrows turn the gun.</summary>
    private static Button AddGunButton(GameObject screen)
    {
        var button = screen.AddIconButton(Icon.Blaster, Skin.Violet);
        button.At(Anchor.BottomLeft, Space.Edge, Space.Edge + Space.IconButton + Space.Gap);
        button.IsForFingers = true;
        button.GameObject.Add(new ButtonKey { key = GunKey });
        button.GameObject.AddKeyCap(GunKey.ToString(), new(54, 32)).At(Anchor.Right, -58);
        return button;
    }

    private static SkillContainerController AddSkills(GameObject screen)
    {
        var skills = SkillButtons.Add(screen);
        skills.GameObject.At(Anchor.BottomRight, Space.Edge, SkillsAbove);
        skills.Get<Row>()!.Align = Anchor.Right;
        return skills;
    }
}
