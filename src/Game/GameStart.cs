/*
 * Sets up the game in a given world and opens its home scene. Begin is the whole start: it calls
 * Prepare, adds what belongs to the world, defines the scenes and loads the first one at the end.
 * Prepare does the part without scenes: fonts, record types, templates and, through Connect, the
 * static hooks between folders. RegisterRecords needs nothing but the resources and can be called
 * alone.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Battles;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.DeveloperTools;
using Lanternfall.Game.Duel;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Events;
using Lanternfall.Game.Food;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Home;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Shooting;
using Lanternfall.Game.Simulator;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using Lanternfall.Game.TilesHop;
using Lanternfall.Game.Town;
using Lanternfall.Game.WordGame;

namespace Lanternfall.Game;

public static class GameStart
{
    /// <summary>Tells the world of every scene and opens the first one with its first frame.</summary>
    public static void Begin(World world)
    {
        // Comes before everything else here, so that fonts, record types, templates and hooks are
        // in place by the time a scene is loaded.
        Prepare(world);
        NightTown.Add(world);
        KeyRing.Add(world);
        EasyReading.Add(world);
        GameStatic.GiveKeysToLanes(world);
        foreach (var scene in GameModes.Scenes)
            world.Scenes.Define(scene);
        // Scenes that no row of GameModes names, such as menus and results. A scene that belongs
        // to a mode comes in through the loop above and needs no line here.
        world.Scenes.Define(HomeScene.Definition);
        world.Scenes.Define(DuelResultScene.Definition);
        world.Scenes.Define(FoodResultScene.Definition);
        world.Scenes.Define(BattleScene.Definition);
        world.Scenes.Define(SelectCharacterScene.Definition);
        world.Scenes.Define(ModeSelectScene.Definition);
        world.Scenes.Define(ResultScene.Definition);
        world.Scenes.Define(ChallengeResultScene.Definition);
        world.Scenes.Define(CloudSongScene.Definition);
        world.Scenes.Define(EventRegularScene.Definition);
        world.Scenes.Define(TrainingScene.Definition);
        ClosedScenes.Define(world.Scenes);
        TestScenes.Define(world.Scenes);
        BackupFiles.Settle();
        AchievementEventHandler.Begin();
        // Has to stay behind the definitions: the home scene is loaded by its name, which the
        // world knows only once it is defined.
        world.Scenes.Load(SceneController.SCENE_HOME);
    }

    /// <summary>Makes everything available that the game names, but for its scenes.</summary>
    public static void Prepare(World world)
    {
        Fonts.Content = world.ContentFolder;
        InterfaceFonts.Use(world);
        RegisterRecords(world.Resources);
        OverlayTemplates.Define(world);
        HudTemplates.Define(world);
        Templates.Define(world, IntroText.Path, IntroText.Build);
        EconomyTemplates.Define(world);
        BoostPanelLook.Define(world);
        Templates.Define(world, PlayerStatisticsCanvasManager.Path, PlayerStatisticsLook.Build);
        Templates.Define(world, SongLeaderboardController.Path, LeaderboardScreen.BuildForSong);
        PPRankingLook.Define(world);
        WeekArt.Define(world);
        NellsStall.Define(world);
        ThemeTemplates.Define(world);
        WordGameLook.Define(world);
        LyricsLook.Define(world);
        Connect();
    }

    /// <summary>Gives folders what they ask of those that build on them.</summary>
    private static void Connect()
    {
        // These hooks are static and assigned, not added to, so preparing another world replaces
        // them and does not make them run twice.
        SceneController.ShowAd = AdsManager.ShowBetweenScenes;
        UnlockableKinds.Looks = new UnlockableLooks();
        SettingController.DeleteLooks = SkinKinds.DeleteDownloads;
        PlayerNameButtonController.ChooseFace = SelectPlayerAvatarPopup.Open;
    }

    /// <summary>Makes the game's own kinds of data loadable by their paths.</summary>
    public static void RegisterRecords(Resources resources)
    {
        // One line for each record type; a new kind of data that is to be loaded by path needs its
        // own.
        resources.RegisterRecord<SongData>();
        resources.RegisterRecord<NoteMappingData>();
        resources.RegisterRecord<ListFrameDataMaster>();
        resources.RegisterRecord<ActionEvent>();
        resources.RegisterRecord<EventCatalogue>();
        resources.RegisterRecord<BannerCatalogue>();
        resources.RegisterRecord<AchievementCollection>();
        resources.RegisterRecord<ChallengeRoadMap>();
        resources.RegisterRecord<SongTilesHop>();
        // From here on, each folder registers its own kinds, so a new one of theirs belongs in
        // that class.
        StageFiles.Register(resources);
        NoteFiles.Register(resources);
        EconomyFiles.Register(resources);
        CosmeticFiles.Register(resources);
        GunsConfig.Register(resources);
    }
}
