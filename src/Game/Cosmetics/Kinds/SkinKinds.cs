/*
 * Keeps one row for each kind of look, and the shelf order, so that other code can treat the kinds
 * alike. A plain row lists its entries through Find, while a SkinKind with a type argument takes
 * them from that singleton, which can also download, preload and delete them. Static fields are
 * initialised from top to bottom, so the rows must stand above All and Roles, or the arrays would
 * hold nulls. Switches, addresses and loading texts are functions, so they are read at each use
 * and not when the rows are built.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using static Lanternfall.Game.Cosmetics.CharacterSelect;

namespace Lanternfall.Game.Cosmetics;

/// <summary>
/// Everything that can be worn, for the shelf, rewards, downloads and songs. A new thing is a record in the collection of its
/// kind, under content, and an object at the record's templateFolder and id: a file there, or one that
/// <see cref="Hud.ThemeTemplates"/> builds. A new kind is a row here and in <see cref="All"/>, a file beside this one with its
/// records and its list, and the place in a song that wears it (<see cref="Gameplay.StageSkins"/>).
/// </summary>
public static class SkinKinds
{
    /// <summary>
    /// Won singers come before those of the list, and a missing list counts as empty. The prefix is
    /// also the key under which the choice is stored, and MyOwn has the same one, so both rows read
    /// and write a single choice.
    /// </summary>
    public static readonly SkinKind Singers = new(
        CHARACTER_SELECT_ID_BF,
        Icon.Character,
        "Singers",
        "market"
    )
    {
        Single = "Singer",
        Reward = RewardType.UNLOCK_CHARACTER_BF,
        DefaultId = PlayerDataStorage.DefaultBoyfriendId,
        Find = () => [.. Cast.WonSingers, .. Cast.boyfriends?.characterResources ?? []],
        IsMany = true,
        MakeList = lists => lists.MakeSingers(CHARACTER_SELECT_ID_BF, "boyfriends"),
        MakeTab = () => new CharacterTabHeader(),
    };
    /// <summary>
    /// Find gives null while there is no list of girlfriends; SkinKind.All turns that into an empty
    /// sequence.
    /// </summary>
    public static readonly SkinKind Drummers = new(
        CHARACTER_SELECT_ID_GF,
        Icon.Drum,
        "Drummers",
        "garden"
    )
    {
        Single = "Drummer",
        Reward = RewardType.UNLOCK_CHARACTER_GF,
        DefaultId = PlayerDataStorage.DefaultGirlfriendId,
        Find = () => Cast.girlfriends?.characterResources,
        IsMany = true,
        MakeList = lists => lists.MakeSingers(CHARACTER_SELECT_ID_GF, "girlfriends"),
        MakeTab = () => new GirlFriendTabHeader(),
    };
    /// <summary>
    /// As a member of Roles, like the two rows above, it has a button that says "Use" where other
    /// kinds say "Wear", and HasSinger searches it. A row added to Roles gets both.
    /// </summary>
    public static readonly SkinKind Rivals = new(
        CHARACTER_SELECT_ID_OP,
        Icon.Crown,
        "Rivals",
        "depot"
    )
    {
        Single = "Rival",
        Reward = RewardType.UNLOCK_CHARACTER_OP,
        DefaultId = PlayerDataStorage.DefaultOpponentId,
        Find = () => Cast.opponents?.characterResources,
        IsMany = true,
        MakeList = lists => lists.MakeSingers(CHARACTER_SELECT_ID_OP, "opponents"),
        MakeTab = () => new OpponentTabHeader(),
    };

    /// <summary>Whom the player built takes one of the three roles above.</summary>
    public static readonly SkinKind MyOwn = new(
        CHARACTER_SELECT_ID_BF,
        Icon.Palette,
        "My own",
        "garden"
    )
    {
        IsOn = () =>
            GameConfig.CHARACTER_BUILDER_ENABLE > 0
            || Cast.customCharacters.Count > 0
            || CustomCharacterListController.HasStored,
        Way = "CustomCharacter",
        IsMany = true,
        MakeList = lists => lists.MakeOwn(),
    };
    /// <summary>
    /// Collection also decides where single files lie: LoadInUse looks for an id that the list
    /// lacks under "healthbars/items/". AssetName is not set, so it becomes the last part of the
    /// path, "HealthBarResourceCollection". While the switch is off, IsWorn is false, but the
    /// stored choice is kept and counts again once the switch is on.
    /// </summary>
    public static readonly SkinKind<SelectedHealthBarResource> HealthBars = new(
        CHARACTER_SELECT_ID_HEALTH_BAR,
        Icon.Heart,
        "Health",
        "harbour"
    )
    {
        IsOn = () => GameConfig.CUSTOM_HEALTH_BAR_ENABLE > 0,
        Single = "Health bar",
        Reward = RewardType.UNLOCK_HEALTH_BAR,
        RewardLog = "HEALTH BAR ::",
        LogName = "healthbar",
        Loading = () => " health bars...".Translated(),
        DefaultId = PlayerDataStorage.DefaultHealthBarId,
        Collection = "healthbars/HealthBarResourceCollection",
        CloudUrl = () => GameConfig.HEALTHBAR_CLOUD_URL,
        Way = "HealthBar",
        HasGuest = true,
        MakeList = lists => lists.OnScreen(new HealthBarListController()),
    };
    /// <summary>
    /// No switch is given, so notes are on at all times. When NOTE_CLOUD_URL is empty, the loader
    /// takes the address that the list itself carries.
    /// </summary>
    public static readonly SkinKind<SelectedNoteResource> Notes = new(
        CHARACTER_SELECT_ID_NOTE,
        Icon.Star,
        "Notes",
        "theatre"
    )
    {
        Reward = RewardType.UNLOCK_NOTE,
        RewardLog = "NOTE ::",
        LogName = "note",
        Loading = () => " notes...".Translated(),
        DefaultId = PlayerDataStorage.DefaultNoteId,
        Collection = "notes/ListNoteResourceCollection",
        CloudUrl = () => GameConfig.NOTE_CLOUD_URL,
        Way = "Note",
        MakeList = lists => lists.MakeNotes(),
        MakeTab = () => new NoteTabHeader(),
    };
    /// <summary>
    /// Find is left out, so All is empty here; the entries come from the song list that MakeList
    /// builds. No Reward is set either, so no reward brings a stage.
    /// </summary>
    public static readonly SkinKind Stages = new(
        CHARACTER_SELECT_ID_MAP,
        Icon.Stage,
        "Stages",
        "market"
    )
    {
        IsOn = () => IsAnyOf(GameConfig.ENABLE_ALL, GameConfig.CUSTOM_MAP_ENABLE),
        DefaultId = PlayerDataStorage.DefaultMapId,
        Way = "Map",
        IsMany = true,
        HasGuest = true,
        MakeList = lists => lists.MakeSongs(new MapSelect { stage = lists.Stage }),
        MakeTab = () => new StageTabHeader(),
    };
    /// <summary>
    /// Shares one setting with Stages but accepts CUSTOM_SONG_ENABLE in place of CUSTOM_MAP_ENABLE,
    /// so that setting can open either row alone or both.
    /// </summary>
    public static readonly SkinKind Songs = new(
        CHARACTER_SELECT_ID_SONG,
        Icon.Note,
        "Songs",
        "harbour"
    )
    {
        IsOn = () => IsAnyOf(GameConfig.ENABLE_ALL, GameConfig.CUSTOM_SONG_ENABLE),
        DefaultId = PlayerDataStorage.DefaultSongId,
        Way = "Song",
        IsMany = true,
        HasGuest = true,
        MakeList = lists => lists.MakeSongs(new ListSongSelectController()),
    };
    /// <summary>
    /// LogName and RewardLog serve different messages: the first is written when the chosen effect
    /// is loaded, the second when a reward names one.
    /// </summary>
    public static readonly SkinKind<SelectedTouchEffectResource> TouchEffects = new(
        CHARACTER_SELECT_ID_TOUCH_EFFECT,
        Icon.Touch,
        "Touch",
        "gate"
    )
    {
        IsOn = () => GameConfig.CUSTOM_TOUCH_EFFECT_ENABLE > 0,
        Single = "Touch effect",
        Reward = RewardType.UNLOCK_TOUCH_EFFECT,
        RewardLog = "TOUCH EFFECT ::",
        LogName = "touch effect",
        Loading = () => " touch effects...".Translated(),
        DefaultId = PlayerDataStorage.DefaultTouchEffectId,
        Collection = "toucheffects/TouchEffectResourceCollection",
        CloudUrl = () => GameConfig.TOUCH_EFFECT_CLOUD_URL,
        Way = "TouchEffect",
        HasGuest = true,
        MakeList = lists => lists.MakeTouch(),
    };
    /// <summary>
    /// The choice made here also shows in the preview of TurnTexts, whose default entry borrows the
    /// look of the praise that is worn.
    /// </summary>
    public static readonly SkinKind<SelectedComboTextResource> ComboTexts = new(
        CHARACTER_SELECT_ID_COMBO_TEXT,
        Icon.Chat,
        "Praise",
        "gate"
    )
    {
        IsOn = () => GameConfig.CUSTOM_COMBO_TEXT_ENABLE > 0,
        Reward = RewardType.UNLOCK_COMBO_TEXT,
        RewardLog = "COMBO TEXT ::",
        LogName = "combo text",
        Loading = () => " combo texts...".Translated(),
        DefaultId = PlayerDataStorage.DefaultComboTextId,
        Collection = "combotexts/ComboTextResourceCollection",
        CloudUrl = () => GameConfig.COMBO_TEXT_EFFECT_CLOUD_URL,
        Way = "ComboText",
        HasGuest = true,
        MakeList = lists =>
            lists.OnStage(new ComboTextListController { customScale = 1.8f }, LookLists.Line),
    };
    /// <summary>
    /// AssetName has to be given, because the list in the downloaded bundle is sought as
    /// "ComboTextResourceCollection", while the path would yield
    /// "ComboTextEachTurnResourceCollection". RewardLog is the same as for ComboTexts, so only
    /// LogName tells the two apart in the log.
    /// </summary>
    public static readonly SkinKind<SelectedComboTextEachTurnResource> TurnTexts = new(
        CHARACTER_SELECT_ID_COMBO_TEXT_EACH_TURN,
        Icon.Flame,
        "Combo",
        "market"
    )
    {
        IsOn = () => GameConfig.CUSTOM_COMBO_TEXT_EACH_TURN_ENABLE > 0,
        Reward = RewardType.UNLOCK_COMBO_TEXT_EACH_TURN,
        RewardLog = "COMBO TEXT ::",
        LogName = "combo text each turn",
        Loading = () => " combo texts...".Translated(),
        DefaultId = PlayerDataStorage.DefaultComboTextEachTurnId,
        Collection = "ComboTextEachTurns/ComboTextEachTurnResourceCollection",
        AssetName = "ComboTextResourceCollection",
        CloudUrl = () => GameConfig.COMBO_TEXT_EACH_TURN_CLOUD_URL,
        Way = "ComboTextEachTurn",
        HasGuest = true,
        MakeList = lists =>
            lists.OnStage(new ComboTextEachTurnListController(), LookLists.Line - 2.1f),
    };
    /// <summary>
    /// Without a Reward no reward brings a countdown, and without HasGuest no singer dances beside
    /// it.
    /// </summary>
    public static readonly SkinKind<SelectedCountDownStartGameResource> Countdowns = new(
        CHARACTER_SELECT_ID_COUNT_DOWN_START_GAME,
        Icon.Clock,
        "Countdown",
        "depot"
    )
    {
        IsOn = () => GameConfig.COUNT_DOWN_START_GAME_ENABLE > 0,
        LogName = "countdown",
        Loading = () => " count down start game...".Translated(),
        DefaultId = PlayerDataStorage.DefaultCountdownId,
        Collection = "countdownstartgame/CountDownStartGameResourceCollection",
        CloudUrl = () => GameConfig.COUNT_DOWN_START_GAME_CLOUD_URL,
        Way = "CountDownStartGame",
        MakeList = lists => lists.OnStage(new CountDownStartGameListController(), LookLists.Middle),
    };
    /// <summary>
    /// A plain row: Find asks Resources for the collection at each call, and Skins is null. Preload
    /// therefore does nothing for pauses, and DeleteDownloads passes them by. Its switch is a
    /// remote feature key and not a number in GameConfig.
    /// </summary>
    public static readonly SkinKind Pauses = new(
        CHARACTER_SELECT_ID_PAUSE,
        Icon.Pause,
        "Pause",
        "harbour"
    )
    {
        Find = () =>
            World
                .Current.Resources.Load<CustomPauseCollection>(
                    "CustomPause/CustomPauseResourceCollection"
                )
                ?.Collection,
        IsOn = () => RemoteConfig.IsOn(RemoteFeatureKey.CUSTOM_PAUSE_ENABLE),
        Way = "CustomPause",
        MakeList = lists => lists.OnScreen(new CustomPauseListController()),
    };

    /// <summary>In the order of the shelf.</summary>
    public static readonly SkinKind[] All =
    [
        Singers,
        Drummers,
        Rivals,
        MyOwn,
        HealthBars,
        Notes,
        Stages,
        Songs,
        TouchEffects,
        ComboTexts,
        TurnTexts,
        Countdowns,
        Pauses,
    ];

    /// <summary>Those who stand on a stage.</summary>
    public static readonly SkinKind[] Roles = [Singers, Drummers, Rivals];

    /// <summary>Whether the player has somebody of the game, in whatever role.</summary>
    public static bool HasSinger(string id) =>
        Array.Exists(
            Roles,
            role =>
                LocalProgressStore.IsCharacterUnlocked(role.Prefix, id)
                || role.All.Any(one => one.Id == id && UnlockRules.IsFree(one))
        );

    /// <summary>What players built stays.</summary>
    internal static void DeleteDownloads()
    {
        // The singers, drummers and rivals have no Skins, so the loop skips them and their files
        // are deleted here first.
        Cast.DeleteAllDownloadedAssetFiles();
        foreach (var kind in All)
            kind.Skins?.DeleteAllDownloadedAssetFiles();
    }

    /// <summary>Reads the lists of these kinds in the background. Then none holds up a frame.</summary>
    internal static Task Preload(Resources resources, params IEnumerable<SkinKind> kinds) =>
        resources.Join(kinds.Select(kind => kind.Preload(resources)));

    /// <summary>
    /// A property and not a field, so the singleton is fetched when a row's function runs and not
    /// while the rows are being built.
    /// </summary>
    private static SelectedCharacterResource Cast => SelectedCharacterResource.Instance;

    /// <summary>
    /// True when the one shared setting equals any of the given values. With the setting at
    /// CUSTOM_SONG_ENABLE, the call in Songs finds it in its list; with ENABLE_ALL, the calls in
    /// Songs and Stages both do.
    /// </summary>
    private static bool IsAnyOf(params ReadOnlySpan<int> settings) =>
        settings.Contains(GameConfig.CUSTOM_MAP_OR_SONG_ENABLE);
}
