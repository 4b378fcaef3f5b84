/*
 * Builds the popup in which the player leafs through the guns, and wires it to the game. Add hands
 * the picture, labels and answer buttons to a SelectGunController, which then lives on the layer.
 * A changed gun goes to game.TakeGun and also to GoOn, which passes the layer to the play handler
 * of the pause screen; the Play button and a click outside the sheet lead to GoOn directly.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Shooting;

/// <summary>The sheet on which another gun is taken. The song waits behind it.</summary>
internal static class GunTrialLook
{
    private const float Width = 500;
    /// <summary>
    /// As wide as the sheet without its insets; the labels and answers take their width from here
    /// too, so all line up.
    /// </summary>
    private static readonly Vector2 Stage = new(Width - 2 * Space.Inset, 330);
    private static readonly Vector2 Gun = new(214, 270);

    /// <returns>The darkened screen around it, switched off.</returns>
    public static GameObject Add(ShottingGameController game)
    {
        var layer = Screens.AddCanvas("Gun trial", order: 12).AddPopupLayer();
        // Only the sheet moves onto the stage in a wide window; the layer around it is returned
        // either way.
        var place = game.IsWide ? OnStage.Add(layer) : layer;
        var sheet = place.AddPopup(Icon.Blaster, Skin.Violet, Width);
        var stage = sheet.AddPiece("stage", Stage, new Hole(Ground.Night, 44)).GameObject;
        stage.AddPiece("table", new(230, 54), new RoundTable()).At(Anchor.Bottom, 0, 20);
        var trial = new SelectGunController { picture = stage.AddPicture(Gun) };
        trial.picture.At(Anchor.Bottom, 0, 46);
        stage.AddIconButton(Icon.Back, Skin.Paper).At(Anchor.Left, 14).Clicked.Bind(trial.PrevGun);
        stage
            .AddIconButton(Icon.Forward, Skin.Paper)
            .At(Anchor.Right, 14)
            .Clicked.Bind(trial.NextGun);
        var name = TextStyle.Headline with { Size = 40 };
        trial.gunName = sheet.AddLabel("", name, Stage.X, 0.5f);
        var remark = TextStyle.Remark with { Size = 21 };
        trial.guideText = sheet.AddLabel("", remark, Stage.X, 0.5f);
        trial.btnGoOn = AddAnswer("Play", null, GoOn);
        trial.btnSelectGun = AddAnswer("Try it", Icon.Ad, trial.SelectGun);
        trial.btnUseGun = AddAnswer("Use", null, trial.UseGun);
        trial.onGunChanged.Bind(game.TakeGun);
        trial.onGunChanged.Bind(GoOn);
        layer.Find("outside")!.Get<Button>()!.Clicked.Bind(GoOn);
        // Comes last, so that the controller joins the layer with its picture, labels, buttons and
        // listeners already set.
        layer.Add(trial);
        return layer;

        // Looks up gameUI at the click, not while the sheet is built, so it has to be set by then.
        void GoOn() => game.gameUI!.OnPauseScreenPlayButtonClick(layer);

        GameObject AddAnswer(string english, Icon? icon, Action act)
        {
            var button = sheet.AddButton(english, new(Stage.X, Space.MainButton), Skin.Amber, icon);
            button.Clicked.Bind(act);
            return button.GameObject;
        }
    }
}
