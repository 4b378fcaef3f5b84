/*
 * Builds the game over screen on a blackout and wires it to a GameOverController. The controller
 * is made before the screen, because Furnish fills its fields and binds the main button to it,
 * while replay and home go to the GameUI.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Hud;

/// <summary>The player's lantern has gone out.</summary>
internal static class GameOverLook
{
    /// <summary>The way on is shown at this part of its size.</summary>
    private const float Shown = 0.6f;
    /// <summary>
    /// Divided by the scale it is shown at, so the width of 470 becomes about 783 here and 470
    /// again on the screen.
    /// </summary>
    private static readonly Vector2 Next = new Vector2(470, Space.MainButton) / Shown;

    public static GameObject Add(GameUI hud)
    {
        var loss = new GameOverController();
        var screen = Blackout.Add("GameOver", order: 11, furnish => Furnish(furnish, loss, hud));
        screen.Add(loss);
        return screen;
    }

    private static void Furnish(GameObject screen, GameOverController loss, GameUI hud)
    {
        var lantern = DarkLantern.Add(screen).At(Anchor.Middle, 0, 130);
        var next = screen.AddButton("Continue", Next, Skin.Amber).At(Anchor.Middle, 0, -150);
        next.Clicked.Bind(loss.OnClickNextBtn);
        loss.charSprite = lantern.Rectangle;
        loss.btnNext = next.Rectangle;
        loss.music = screen.World.Resources.Load<AudioClip>("Audio/gameOver");
        next.Transform.LocalScale = new(Shown);
        // The backdrop is looked for beside the screen, even while inactive, and has to exist: its
        // object is used without a check.
        var backdrop = screen.Parent!.InChildren<Backdrop>(includeInactive: true)!;
        loss.listGameOverObject = [lantern.GameObject, backdrop.GameObject];
        var again = screen.AddIconButton(Icon.Replay, Skin.Paper, 78).At(Anchor.Bottom, -83, 44);
        again.Clicked.Bind(hud.OnBtnReplayClick);
        var home = screen.AddIconButton(Icon.Home, Skin.Paper, 78).At(Anchor.Bottom, 83, 44);
        // The back key does the same as home, not replay or continue.
        home.TakesBackKey().Clicked.Bind(hud.OnBtnHomeClick);
        loss.waysOut = [again, home];
    }
}
