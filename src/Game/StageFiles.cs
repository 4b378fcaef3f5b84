/*
 * Tells the engine which types the files of characters and stages can call on. Register is the one
 * entry point and runs straight through: it hands four plain record types to the Resources it is
 * given, enters component types in the static ComponentTypes, and ends by calling SoundFiles and
 * WidgetFiles. It creates no object and reads no file itself, so its entries serve what is read
 * after it has run.
 */
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Storage;
using Lanternfall.Engine.Video;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Content;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Food;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using Lanternfall.Game.TilesHop;
using Lanternfall.Game.Town;
using Lanternfall.Game.WordGame;

namespace Lanternfall.Game;

/// <summary>What the files of characters and stages may be made of.</summary>
public static class StageFiles
{
    /// <summary>
    /// A call reaches beyond its argument: the records land in the resources passed in, while the
    /// components go through static methods that get no resources. Calling it for a second
    /// Resources would therefore run the component registrations again.
    /// </summary>
    public static void Register(Resources resources)
    {
        resources.RegisterRecord<ColorKeyframe>();
        resources.RegisterRecord<CharacterConfig>();
        resources.RegisterRecord<AnimatorImporter>();
        // The namespace is written out because, inside Lanternfall.Game, the bare name Food means
        // the namespace Lanternfall.Game.Food and not the type in it.
        resources.RegisterRecord<Food.Food>();
        ComponentTypes.Register<MapData>();
        ComponentTypes.Register<AllModLoader>();
        ComponentTypes.Register<IntroData>();
        ComponentTypes.Register<DataEventHandler>();
        ComponentTypes.Register<Character>();
        ComponentTypes.Register<CharacterDialog>();
        ComponentTypes.Register<SkeletalCharacter>();
        ComponentTypes.Register<CharacterGif>();
        ComponentTypes.Register<MainAnimation>();
        ComponentTypes.Register<AtlasPlayback>();
        ComponentTypes.Register<SheetSpriteConverter>();
        ComponentTypes.Register<AnimationTool>();
        ComponentTypes.Register<AnimationClipTrigger>();
        ComponentTypes.Register<AnimationController>();
        ComponentTypes.Register<EchoFX>();
        ComponentTypes.Register<RandomEnable>();
        ComponentTypes.Register<RandomEnableSprite>();
        ComponentTypes.Register<ChangeMaterialColor>();
        ComponentTypes.Register<ColorFromVideo>();
        ComponentTypes.Register<SetFullScreenEffect>();
        ComponentTypes.Register<ParallaxBackground>();
        // Built in code too: the boats of HopScene set range 2.4 and speed 1.4, where the
        // component itself starts with 3 and 2. A change to those defaults reaches objects that
        // leave them as they are, not the boats.
        ComponentTypes.Register<MovingLoop>();
        ComponentTypes.Register<MovingLopUI>();
        ComponentTypes.Register<CameraFollow>();
        ComponentTypes.Register<ShakeRandom>();
        ComponentTypes.Register<CameraShake>();
        ComponentTypes.Register<HealthBarAnimation>();
        ComponentTypes.Register<InGameAnimationControl>();
        ComponentTypes.Register<GameOverSubstate>();
        ComponentTypes.Register<BeatPace>();
        ComponentTypes.Register<ShowAnimation>();
        ComponentTypes.Register<ShowAnimationTranform>();
        ComponentTypes.Register<StageObjectAnimation>();
        ComponentTypes.Register<TextAnimation>();
        ComponentTypes.Register<ImageAnimate>();
        ComponentTypes.Register<CheckBoxAnimation>();
        ComponentTypes.Register<NoteSpriteList>();
        ComponentTypes.Register<NoteThemeData>();
        ComponentTypes.Register<WorldObjectPositionController>();
        ComponentTypes.Register<UIToWorld>();
        ComponentTypes.Register<FitLeftPointToScreen>();
        ComponentTypes.Register<AutoSetSortingOrderLayer>();
        ComponentTypes.Register<PlayerMoveController>();
        ComponentTypes.Register<ColliderDetector>();
        ComponentTypes.Register<UIColliderDetector>();
        // This type and ObjectEnableByPlayerPref hand over a RememberedName as well, while the
        // other component registrations here pass no argument. An entry copied from this line
        // takes that argument along.
        ComponentTypes.Register<GameCounter>(RememberedName.Weight);
        ComponentTypes.Register<ObjectEnableByGameModeCondition>();
        ComponentTypes.Register<ObjectEnableByPlayerPref>(RememberedName.Weight);
        ComponentTypes.Register<ObjectEnableByMultiGameConfig>();
        ComponentTypes.Register<ObjectEnableByScreenOrientation>();
        ComponentTypes.Register<ObjectEnableByTestBuildCondition>();
        ComponentTypes.Register<ObjectEnableManager>();
        ComponentTypes.Register<ObjectEnableController>();
        ComponentTypes.Register<GroupObjectEnableController>();
        ComponentTypes.Register<ObjectDisplayController>();
        ComponentTypes.Register<HideOnDisable>();
        ComponentTypes.Register<PlayOnEnable>();
        ComponentTypes.Register<AutoSetMainCamera>();
        ComponentTypes.Register<VideoPlayer>();
        ComponentTypes.Register<TextGameController>();
        ComponentTypes.Register<RestTrigger>();
        ComponentTypes.Register<TownLight>();
        ComponentTypes.Register<SavingHandler>();
        ComponentTypes.Register<RewardFullAutoShow>();
        ComponentTypes.Register<ApplicationWarningController>();
        SoundFiles.Register();
        WidgetFiles.Register();
    }
}
