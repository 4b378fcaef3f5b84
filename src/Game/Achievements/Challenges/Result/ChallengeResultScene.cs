/*
 * Builds the screen that follows a challenge song. Prepare preloads the road map, the character
 * icons and the bill for the song held by PresentPlay, and hands back the result reading. Build
 * makes the camera, the controller with its three boost popups, the challenge map and two result
 * panels. The controller ties these together: it holds both panels, and the map's callback leads
 * back to it.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Achievements;

/// <summary>The scene after a challenge.</summary>
public static class ChallengeResultScene
{
    public static readonly SceneDefinition Definition = new(
        SceneController.SCENE_CHALLENGE_GAME_RESULT,
        Build,
        Prepare: world =>
        {
            world.Resources.Preload<ChallengeRoadMap>(ChallengeRoadMap.Path);
            world.Resources.Preload<SpriteSheet>("characters/icons");
            ChallengeBill.Preload(world, PresentPlay.ins?.Song);
            return SongReading.ReadResult(world);
        }
    );

    private static void Build(Scene scene)
    {
        LevelController.FindOrMake();
        Screens.AddCamera();
        var controller = new ChallengeGameResultController
        {
            itemBoostUseAutoPopup = BoostLook.AddHealth(),
            itemGhostTappingBoostUseAutoPopup = BoostLook.AddGhostTap(),
            itemLuckyStarBoostUseAutoPopup = BoostLook.AddLuckyStar(),
        };
        // The menu would open the map once more.
        var map = ChallengesScreen.Build(() =>
        {
            controller.CloseSubScreenOf(SongScenes.Menu);
            controller.OnBtnHomeClick();
        });
        controller.challengeGameResult = AddPanel(new ChallengeGameResult());
        controller.challengeBrokenGameResult = AddPanel(new ChallengeBrokenGameResult());
        // The map's callback captured the variable, not the object in it, so from here on it acts
        // on the instance that Add returns.
        controller = new GameObject("Result").Add(controller);
        controller.GameObject.Add(new SeenBeside { topic = StageTopic.OfLastSong });
        new GameObject("GachaController").Add<GachaController>();

        T AddPanel<T>(T panel)
            where T : ChallengeResultPanel
        {
            var canvas = Screens.AddCanvas(typeof(T).Name);
            // Both panels start on an inactive canvas, so neither shows until its canvas is
            // activated. They share the one map built above.
            canvas.SetActive(false);
            canvas.AddNight();
            panel.challengeController = map;
            return canvas.Add(panel);
        }
    }
}
