/*
 * Builds the stage for a song without its band from the ordinary playing parts. GameScene.Build
 * calls back with the root, where lanes and the usual HUD are added; ReplaceScores and
 * ReplaceHealth then exchange what this mode shows differently. They work on game.gameUI and
 * game.healthBar, so they have to follow PlayingHud.Add.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Simulator;

/// <summary>A song without its band, on its own stage, which is as bright as the player is loud.</summary>
public static class SimulatorSceneV2
{
    public static readonly SceneDefinition Definition = new(
        SceneController.SCENE_GAME_CHARACTER_TEST_V2,
        Build,
        Orientation: null,
        SongReading.Run
    );

    private static void Build(Scene scene)
    {
        var game = new CharacterTestSimulatorGameControllerV2();
        GameScene.Build(
            game,
            root =>
            {
                game.defaultMapObject = new GameObject("front", root);
                RestingLanes.Add(root, LaneTemplate.Places, isRising: false);
                PlayingHud.Add(game, new CharacterTestGameUI());
                ReplaceScores(game);
                ReplaceHealth(game);
            }
        );
    }

    private static void ReplaceScores(CharacterTestSimulatorGameControllerV2 game)
    {
        var theatre = game.Theatre();
        game.RemoveScoreLine();
        var dusk = new GameObject("dusk", theatre).Add(new Image { color = Palette.Night0 });
        dusk.Rectangle.Fill();
        // First among its siblings, so that the dusk lies behind the rest of the theatre and does
        // not cover it.
        dusk.GameObject.SiblingIndex = 0;
        // VoiceLight gets both the game and this image, which links the dusk to the play.
        dusk.GameObject.Add(new VoiceLight { game = game, dusk = dusk });
        var sign = theatre.AddScoreSign("").GameObject;
        // The label of the new sign takes over as the HUD's text; inactive children are searched
        // too, in case the sign is not yet shown.
        game.gameUI!.textInfo = sign.InChildren<Label>(includeInactive: true);
    }

    /// <summary>Nobody can lose. In its place there is all that one has to know.</summary>
    private static void ReplaceHealth(GameController game)
    {
        var shown = game.gameUI!.listStartGame;
        var old = game.healthBar!.GameObject;
        var rule = old.Parent!.AddText(SimulatorHud.Rule, new(19, Palette.Paper), 560, 0.5f);
        // The rule takes over the anchors and pivot of the old bar, so that the bar's anchored
        // position means the same place for it. The height is then added: 14 in a wide window, -22
        // in an upright one.
        var (from, to) = (old.Transform.Rectangle!, rule.Rectangle);
        (to.AnchorMin, to.AnchorMax, to.Pivot) = (from.AnchorMin, from.AnchorMax, from.Pivot);
        float height = game.IsWide ? SimulatorHud.RuleOnCloth : -22;
        to.AnchoredPosition = from.AnchoredPosition + new Vector2(0, height);
        // Takes the old bar's own slot, so the rule appears with the rest of the list at the
        // start. The bar has to be in the list, and is looked up before it is destroyed.
        shown[shown.IndexOf(old)] = rule.GameObject;
        old.Destroy();
        // The game still refers to the destroyed bar, so another takes its place, on the HUD's
        // object.
        game.healthBar = game.gameUI.GameObject.Add<CharacterTestHealthBar>();
    }
}
