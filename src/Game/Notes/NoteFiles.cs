/*
 * Registers the record and component types that stage and note files can use. Records go into the
 * Resources that is passed in, while components go into ComponentTypes, which is reached
 * statically and does not depend on the argument.
 */
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Notes;

/// <summary>What the files of stages, notes and their looks may be made of.</summary>
public static class NoteFiles
{
    public static void Register(Resources resources)
    {
        // These belong to the given Resources only, so another instance needs its own call.
        resources.RegisterRecord<TestGameConfig>();
        resources.RegisterRecord<AutoPlaySkill>();
        resources.RegisterRecord<HealingSkill>();
        resources.RegisterRecord<IncreaseCoinSkill>();
        // A second call of this method registers the same component types again, whichever
        // Resources it is given.
        ComponentTypes.Register<BoxBase>(weight: 20);
        ComponentTypes.Register<BattleBoxBase>(weight: 20);
        ComponentTypes.Register<TapAreaController>(weight: 20);
        ComponentTypes.Register<TapAreaGroupButton>();
        ComponentTypes.Register<TouchEffect>();
        ComponentTypes.Register<TextScoreBonusEffect>();
        ComponentTypes.Register<ComboTextEffect>();
        ComponentTypes.Register<MoveToLane>();
        ComponentTypes.Register<OnTapSprite>(weight: 100);
        ComponentTypes.Register<ButtonController>();
        // The weight comes from RememberedName instead of a number written here, so changing it
        // there changes this registration too.
        ComponentTypes.Register<OneTimeClick>(RememberedName.Weight);
        ComponentTypes.Register<PlayerHealth2>();
        ComponentTypes.Register<HealthBar>();
        ComponentTypes.Register<LogicTrigger>();
        ComponentTypes.Register<DifficultyTrigger>();
        ComponentTypes.Register<BeatTrigger>();
        ComponentTypes.Register<TimeMusicTrigger>();
        ComponentTypes.Register<TimeLevelLoadTriggerManager>();
        ComponentTypes.Register<ButtonTrigger>();
        ComponentTypes.Register<GameAccuracyHandler>();
        ComponentTypes.Register<GameHealthChangeEventHandler>();
    }
}
