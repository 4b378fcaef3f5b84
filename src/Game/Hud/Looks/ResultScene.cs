/*
 * Defines the scene after a song and builds it. Prepare preloads sounds and pictures and returns
 * the reading of the result, while Build puts together camera, canvas, popup and controller. Build
 * makes the GameResultPopup first, lets Encore, ResultLook and, in cloud mode, CloudResultLook
 * fill it, and then adds it to the popup object. The GameResultSceneController receives that
 * object and the further popups, and joins the root last. PresentPlay.ins must be set beforehand.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Hud;

/// <summary>The scene after a song.</summary>
public static class ResultScene
{
    public static readonly SceneDefinition Definition = new(
        SceneController.SCENE_GAME_RESULT,
        Build,
        Prepare: world =>
        {
            world.Resources.Preload<AudioClip>(Music + "Perfect", Music + "Normal", Music + "Poor");
            world.Resources.Preload<AudioClip>("Audio/achievement");
            world.Resources.Preload<Sprite>("pictures/backdrops/evening", "pictures/menu/songs");
            world.Resources.Preload<GachaMasterCollection>(GachaMasterCollection.Path);
            // The road and the week's place are needed just when this song cleared a week.
            // LevelController.ins must exist by then, as it is read here without a check.
            if (DataTransaction.Instance.clearedWeek is { } week)
                world.Resources.Preload<Sprite>(
                    "pictures/backdrops/road",
                    WeekPlaces.PictureOf(LevelController.ins!.Catalogue.GetWeekId(week.Week))
                );
            Encore.Preload(world);
            return SongReading.ReadResult(world);
        }
    );

    /// <summary>
    /// The beginning of a file name, not a folder: with "Perfect" it gives "Audio/resultPerfect".
    /// Prepare and Find both build on it, so the ratings have to be spelled alike in both.
    /// </summary>
    private const string Music = "Audio/result";

    private static void Build(Scene scene)
    {
        // Comes first because the banner in ResultLook reads LevelController.ins without checking
        // for null.
        LevelController.FindOrMake();
        Screens.AddCamera();
        var root = new GameObject("Result");
        var canvas = Screens.AddCanvas("ResultCanvas");
        canvas.Add(new SeenBeside { topic = StageTopic.OfLastSong });
        var popup = new GameObject("popup", canvas.SafeArea());
        // Stays off while it is filled. Build never turns it on, but hands it to the controller as
        // gGameResult.
        popup.SetActive(false);
        popup.Add<Rectangle>().Fill();
        // In cloud mode, cloud and result are the same object. ResultButtons also looks at its
        // type to decide whether there is a way on.
        var cloud = PresentPlay.ins!.Mode == GameMode.Cloud ? new CloudGameResult() : null;
        var result = cloud ?? new GameResultPopup();
        result.bgmPerfect = Find("Perfect");
        result.bgmNormal = Find("Normal");
        result.bgmPoor = Find("Poor");
        result.groupWin = Encore.Add(root);
        ResultLook.Furnish(popup, result, DataTransaction.Instance.IsWin());
        if (cloud != null)
            CloudResultLook.Add(cloud);
        popup.Add(result);
        var controller = new GameResultSceneController
        {
            gGameResult = popup,
            itemBoostUseAutoPopup = BoostLook.AddHealth(),
            itemGhostTappingBoostUseAutoPopup = BoostLook.AddGhostTap(),
            itemLuckyStarBoostUseAutoPopup = BoostLook.AddLuckyStar(),
        };
        controller.gWeekClear = WeekClearLook.Add(controller);
        if (GameConfig.EVENT_XMAS > 0)
            controller.gWeekClearXmas = WeekClearLook.Add(controller, isSeason: true);
        new GameObject("GachaController").Add<GachaController>();
        new GameObject("NoticeNewVersion").Add<NoticeNewVersionController>();
        root.Add(controller);

        AudioClip? Find(string rating) => scene.World.Resources.Load<AudioClip>(Music + rating);
    }
}
