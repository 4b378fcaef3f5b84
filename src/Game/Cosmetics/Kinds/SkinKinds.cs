using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using static Lanternfall.Game.Cosmetics.CharacterSelect;

namespace Lanternfall.Game.Cosmetics;

/// <summary>
/// Everything that can be worn. Shelf, rewards, downloads, memory and short ways read it here: a new kind is a row, a file
/// beside this one with its records and its list, and the place in a song where it is worn.
/// </summary>
public static class SkinKinds
{
    public static readonly SkinKind Singers = new(
        CHARACTER_SELECT_ID_BF,
        "Singers",
        Icon.Character,
        "market"
    )
    {
        Reward = RewardType.UNLOCK_CHARACTER_BF,
        DefaultId = PlayerDataStorage.DefaultBoyfriendId,
        Find = () => Cast.boyfriends?.characterResources,
        IsMany = true,
        MakeList = lists => lists.MakeSingers(CHARACTER_SELECT_ID_BF, "boyfriends"),
        MakeTab = () => new CharacterTabHeader(),
    };
    public static readonly SkinKind Drummers = new(
        CHARACTER_SELECT_ID_GF,
        "Drummers",
        Icon.Drum,
        "garden"
    )
    {
        Reward = RewardType.UNLOCK_CHARACTER_GF,
        DefaultId = PlayerDataStorage.DefaultGirlfriendId,
        Find = () => Cast.girlfriends?.characterResources,
        IsMany = true,
        MakeList = lists => lists.MakeSingers(CHARACTER_SELECT_ID_GF, "girlfriends"),
        MakeTab = () => new GirlFriendTabHeader(),
    };
    public static readonly SkinKind Rivals = new(
        CHARACTER_SELECT_ID_OP,
        "Rivals",
        Icon.Crown,
        "depot"
    )
    {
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
        "My own",
        Icon.Palette,
        "garden"
    )
    {
        Way = "CustomCharacter",
        IsMany = true,
        MakeList = lists => lists.MakeOwn(),
    };
    public static readonly SkinKind<SelectedHealthBarResource> HealthBars = new(
        CHARACTER_SELECT_ID_HEALTH_BAR,
        "Health",
        Icon.Heart,
        "harbour"
    )
    {
        IsOn = () => GameConfig.CUSTOM_HEALTH_BAR_ENABLE > 0,
        Reward = RewardType.UNLOCK_HEALTH_BAR,
        RewardLog = "HEALTH BAR ::",
        LogName = "healthbar",
        Loading = " health bars...",
        DefaultId = PlayerDataStorage.DefaultHealthBarId,
        Collection = "healthbars/HealthBarResourceCollection",
        CloudUrl = () => GameConfig.HEALTHBAR_CLOUD_URL,
        Way = "HealthBar",
        HasGuest = true,
        MakeList = lists => lists.OnScreen(new HealthBarListController()),
    };
    public static readonly SkinKind<SelectedNoteResource> Notes = new(
        CHARACTER_SELECT_ID_NOTE,
        "Notes",
        Icon.Star,
        "theatre"
    )
    {
        Reward = RewardType.UNLOCK_NOTE,
        RewardLog = "NOTE ::",
        LogName = "note",
        Loading = " notes...",
        DefaultId = PlayerDataStorage.DefaultNoteId,
        Collection = "notes/ListNoteResourceCollection",
        CloudUrl = () => GameConfig.NOTE_CLOUD_URL,
        Way = "Note",
        MakeList = lists => lists.MakeNotes(),
        MakeTab = () => new NoteTabHeader(),
    };
    public static readonly SkinKind Stages = new(
        CHARACTER_SELECT_ID_MAP,
        "Stages",
        Icon.Stage,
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
    public static readonly SkinKind Songs = new(
        CHARACTER_SELECT_ID_SONG,
        "Songs",
        Icon.Note,
        "harbour"
    )
    {
        IsOn = () => IsAnyOf(GameConfig.ENABLE_ALL, GameConfig.CUSTOM_SONG_ENABLE),
        Way = "Song",
        IsMany = true,
        HasGuest = true,
        MakeList = lists => lists.MakeSongs(new ListSongSelectController()),
    };
    public static readonly SkinKind<SelectedTouchEffectResource> TouchEffects = new(
        CHARACTER_SELECT_ID_TOUCH_EFFECT,
        "Touch",
        Icon.Touch,
        "gate"
    )
    {
        IsOn = () => GameConfig.CUSTOM_TOUCH_EFFECT_ENABLE > 0,
        Reward = RewardType.UNLOCK_TOUCH_EFFECT,
        RewardLog = "TOUCH EFFECT ::",
        LogName = "touch effect",
        Loading = " touch effects...",
        DefaultId = PlayerDataStorage.DefaultTouchEffectId,
        Collection = "toucheffects/TouchEffectResourceCollection",
        CloudUrl = () => GameConfig.TOUCH_EFFECT_CLOUD_URL,
        Way = "TouchEffect",
        HasGuest = true,
        MakeList = lists => lists.MakeTouch(),
    };
    public static readonly SkinKind<SelectedComboTextResource> ComboTexts = new(
        CHARACTER_SELECT_ID_COMBO_TEXT,
        "Praise",
        Icon.Chat,
        "gate"
    )
    {
        IsOn = () => GameConfig.CUSTOM_COMBO_TEXT_ENABLE > 0,
        Reward = RewardType.UNLOCK_COMBO_TEXT,
        RewardLog = "COMBO TEXT ::",
        LogName = "combo text",
        Loading = " combo texts...",
        DefaultId = PlayerDataStorage.DefaultComboTextId,
        Collection = "combotexts/ComboTextResourceCollection",
        CloudUrl = () => GameConfig.COMBO_TEXT_EFFECT_CLOUD_URL,
        Way = "ComboText",
        HasGuest = true,
        MakeList = lists =>
            lists.OnStage(new ComboTextListController { customScale = 1.8f }, LookLists.Line),
    };
    public static readonly SkinKind<SelectedComboTextEachTurnResource> TurnTexts = new(
        CHARACTER_SELECT_ID_COMBO_TEXT_EACH_TURN,
        "Combo",
        Icon.Flame,
        "market"
    )
    {
        IsOn = () => GameConfig.CUSTOM_COMBO_TEXT_EACH_TURN_ENABLE > 0,
        Reward = RewardType.UNLOCK_COMBO_TEXT_EACH_TURN,
        RewardLog = "COMBO TEXT ::",
        LogName = "combo text each turn",
        Loading = " combo texts...",
        DefaultId = PlayerDataStorage.DefaultComboTextEachTurnId,
        Collection = "ComboTextEachTurns/ComboTextEachTurnResourceCollection",
        AssetName = "ComboTextResourceCollection",
        CloudUrl = () => GameConfig.COMBO_TEXT_EACH_TURN_CLOUD_URL,
        Way = "ComboTextEachTurn",
        HasGuest = true,
        MakeList = lists =>
            lists.OnStage(new ComboTextEachTurnListController(), LookLists.Line - 2.1f),
    };
    public static readonly SkinKind<SelectedCountDownStartGameResource> Countdowns = new(
        CHARACTER_SELECT_ID_COUNT_DOWN_START_GAME,
        "Countdown",
        Icon.Clock,
        "depot"
    )
    {
        IsOn = () => GameConfig.COUNT_DOWN_START_GAME_ENABLE > 0,
        LogName = "countdown",
        Loading = " count down start game...",
        DefaultId = PlayerDataStorage.DefaultCountdownId,
        Collection = "countdownstartgame/CountDownStartGameResourceCollection",
        CloudUrl = () => GameConfig.COUNT_DOWN_START_GAME_CLOUD_URL,
        Way = "CountDownStartGame",
        MakeList = lists => lists.OnStage(new CountDownStartGameListController(), LookLists.Middle),
    };
    public static readonly SkinKind Pauses = new(
        CHARACTER_SELECT_ID_PAUSE,
        "Pause",
        Icon.Pause,
        "harbour"
    )
    {
        Find = () =>
            World
                .Current.Resources.Load<CustomPauseCollection>(
                    "CustomPause/CustomPauseResourceCollection"
                )
                ?.Collection,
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

    private static SelectedCharacterResource Cast => SelectedCharacterResource.Instance;

    private static bool IsAnyOf(params ReadOnlySpan<int> settings) =>
        settings.Contains(GameConfig.CUSTOM_MAP_OR_SONG_ENABLE);
}
