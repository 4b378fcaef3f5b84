/*
 * Builds what is seen over a battle and hands the pieces to the controller and to a BattleGameUI.
 * Add makes the canvas, and Build fills it with signs, cloth, health bar, emojis, foot row,
 * notices and results. A wide screen puts these over the stage and the controls over the lanes;
 * otherwise they stay within the owner and the given screen. The order counts, since later steps
 * read what earlier ones have set, such as the cloth, the bar and the signs.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Battles;

/// <summary>
/// What lies over a battle: a sign for each side, their shares on the cloth, and emojis. All of it is at home on the stage,
/// where it hides no note and takes no press from the lanes.
/// </summary>
internal static class BattleHud
{
    private const float SignWidth = 196;

    public static void Add(BattleGameController game)
    {
        var canvas = Screens.AddCanvas("Hud");
        GameObject.Build("hud", canvas, owner => Build(owner, canvas.SafeArea(), game));
    }

    private static void Build(GameObject owner, GameObject screen, BattleGameController game)
    {
        owner.Add<Rectangle>().Fill();
        // The cloth and the health bar go into front, the time, signs, song and emojis into
        // theatre. On a wide screen the two are one object.
        var front = game.IsWide ? owner.AddOverStage() : owner;
        var theatre = game.IsWide ? front : PlayingHud.AddTheatre(owner, isBelow: false);
        // From here on the foot row, the countdown and the skip button land over the lanes too.
        if (game.IsWide)
            screen = screen.AddOverLanes();
        game.timeBar = LampTimeBar.Add(theatre);
        var hud = new BattleGameUI
        {
            hudContainer = owner.Transform,
            battleTextInfo = AddSign(theatre, Anchor.TopLeft),
            textInfo = AddSign(theatre, Anchor.TopRight),
            songName = AddSongName(theatre),
            cloth = front.AddPiece("cloth", new(0, Cloth.Height), new Cloth()).Rectangle,
        };
        PlayingHud.PlaceCloth(hud.cloth, game);
        game.healthBar = BattleHealthLook.Add(front, isAtFoot: game.IsWide);
        // The bar is placed by the same helper as the cloth, so that the two stay together.
        PlayingHud.PlaceCloth(game.healthBar.Transform.Rectangle!, game);
        // On a wide screen the bar is at the foot, where nothing below it would be seen, so the
        // rule goes above it (-29) and not below (41).
        game.healthBar.GameObject.AddRule(game, "The larger share wins")
            .At(Anchor.Top, 0, game.IsWide ? -29 : 41);
        game.tapScoreCenterController = TapScoreCenterController.Add(
            theatre,
            player: hud.textInfo.GameObject.Parent!,
            foe: hud.battleTextInfo.GameObject.Parent!
        );
        game.foeEmojiController = theatre.AddFoeEmojis();
        game.playerEmojiController = theatre.AddPlayerEmojis(isOverBar: game.IsWide);
        var row = FootRow.Add(screen, game);
        hud.listStartGame =
        [
            game.timeBar.GameObject,
            game.healthBar.GameObject,
            ComboCounter.Add(row, game),
        ];
        CountdownLook.Add(screen, hud);
        // The exit stands in for the pause button and also takes the back key, so both ways end in
        // OnPauseScreenPlay.
        hud.buttonPause = row.AddExit(hud).TakesBackKey().GameObject;
        hud.gButtonSkip = PlayingHud.AddSkip(screen, game).At(Anchor.BottomRight, Space.Edge, 26);
        BattleNotices.Add(game, hud);
        game.battleResult = BattleEndLook.AddResult(Outcome.Win, game);
        game.battleDrawResult = BattleEndLook.AddResult(Outcome.Draw, game);
        game.battleLoseResult = BattleEndLook.AddLoss(game);
        // The hud joins the owner last, when its buttons, signs and lists are filled in.
        game.gameUI = owner.Add(hud);
    }

    /// <summary>Nobody can pause a battle: the button in the middle leads out of it.</summary>
    internal static Button AddExit(this GameObject screen, BattleGameUI hud)
    {
        var exit = screen.AddIconButton(Icon.Exit, Skin.Paper).At(Anchor.Bottom, 0, 18);
        // Bound to OnPauseScreenPlay and not to the popup, so that Escape can close the emoji
        // panel first. The waiting notices use this button as well.
        exit.Clicked.Bind(hud.OnPauseScreenPlay);
        return exit;
    }

    private static Label AddSign(GameObject theatre, Vector2 corner)
    {
        var sign = theatre.AddScoreSign("", SignWidth).At(corner, 14, 34);
        // The label is searched for inside the sign, inactive objects included; a sign without one
        // would fail at the next line.
        var words = sign.GameObject.InChildren<Label>(includeInactive: true)!;
        words.IsPlain = true;
        return words;
    }

    private static Label AddSongName(GameObject theatre)
    {
        var tag = theatre.AddPiece("song", new(192, 34), new Sheet(Skin.Night, Lift: 7));
        return tag.At(Anchor.Top, 0, 42).GameObject.AddLabel("", new(18, Palette.Paper), 168, 0.5f);
    }
}
