using System.Collections.Immutable;
using Lanternfall.Game.Duel;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Shooting;
using Lanternfall.Game.Simulator;
using Lanternfall.Game.Songs;
using Lanternfall.Game.TilesHop;

namespace Lanternfall.Game.Selection;

/// <summary>Where the menu leads beside the story and free play. What is added here appears there.</summary>
internal static class MenuWays
{
    /// <summary>On the garland: what is done now and then. Room for six.</summary>
    public static readonly ImmutableArray<MenuWay> Lanterns =
    [
        Way(Icon.Calendar, Skin.Gold, "Login bonus", _ => Bonus?.ShowLoginBonusPopup()) with
        {
            IsWaiting = () => Bonus?.HasRewardToClaim == true,
        },
        Way(Icon.Gift, Skin.Violet, "Gacha", _ => Gacha?.OnClickGachaButton()) with
        {
            IsWaiting = () => Gacha?.CanDraw == true,
        },
        Way(Icon.Bag, Skin.Berry, "Shop", menu => menu.OnClickShop()) with
        {
            IsWaiting = () => ShopController.HasGift,
        },
        Way(Icon.Character, Skin.Violet, "Looks", menu => menu.OnClickLooks()),
        Way(Icon.Medal, Skin.Gold, "Achievements", menu => menu.OnClickAchievements()),
    ];

    /// <summary>Below the posters: other ways to play. Room for four; a fifth tile leads to all further ones.</summary>
    public static readonly ImmutableArray<MenuWay> Tiles =
    [
        Mode(Icon.Cup, Skin.Gold, GameMode.Challenge, menu => menu.OnClickChallenge()) with
        {
            Locker = () => new ChallengeModeLocker(),
        },
        Mode(
            Icon.Rise,
            Skin.Sky,
            GameMode.StoryModeNoteUp,
            menu => menu.OnClickStoryModeNoteUp()
        ) with
        {
            Locker = () => new NodeUpModeLocker(),
        },
        Mode(Icon.Mallets, Skin.Berry, GameMode.TwoBrawler) with
        {
            Locker = () => new TwoBrawlerModeLocker(),
        },
        Mode(Icon.Target, Skin.Leaf, GameMode.PracticeFreePlay),
    ];

    /// <summary>Behind the last tile: what is not used every day.</summary>
    public static readonly ImmutableArray<MenuWay> More =
    [
        Mode(Icon.Blaster, Skin.Berry, GameMode.FreePlayShottingGame) with
        {
            Locker = () => new ShottingGameModeLocker(),
        },
        Mode(Icon.Cake, Skin.Berry, GameMode.Food, menu => menu.OnClickFoodMode()),
        Mode(
            Icon.Drum,
            Skin.Gold,
            GameMode.TilesHopFreePlay,
            menu => menu.OnClickTilesHopFreePlay()
        ) with
        {
            Locker = () => new TilesHopModeLocker(),
        },
        Mode(Icon.Display, Skin.Sky, GameMode.FreePlayLandscape),
        Mode(
            Icon.Character,
            Skin.Violet,
            GameMode.CharacterTest,
            menu => menu.OnClickCharacterTest()
        ) with
        {
            Locker = () => new CharacterTestModeLocker(),
        },
        Mode(
            Icon.Mic,
            Skin.Leaf,
            GameMode.CharacterTestV2,
            menu => menu.OnClickCharacterTestV2()
        ) with
        {
            Locker = () => new ACappellaModeLocker(),
        },
        Way(Icon.Gear, Skin.Sky, "Settings", _ => SettingController.Open()),
        Way(
            Icon.User,
            Skin.Berry,
            "Profile",
            _ => PlayerStatisticsCanvasManager.Instance.OpenOwn()
        ),
        OnlineWay(Icon.Cloud, Skin.Leaf, "Backup", menu => menu.OpenScreen(BackupScreen.Build)),
        OnlineWay(
            Icon.Download,
            Skin.Gold,
            "Restore",
            menu => menu.OpenScreen(BackupScreen.BuildRestore)
        ),
        OnlineWay(Icon.Chat, Skin.Sky, "Help", menu => menu.OpenScreen(SupportScreen.Build)),
        Way(Icon.Home, Skin.Violet, "Title screen", menu => menu.OnClickHome()),
    ];

    private static LoginBonusController? Bonus => LoginBonusController.ins;
    private static GachaController? Gacha => GachaController.ins;

    /// <summary>A way to play, under its own name.</summary>
    /// <param name="go">To its songs when not given.</param>
    private static MenuWay Mode(
        Icon icon,
        Skin skin,
        GameMode mode,
        Action<ModeSelectController>? go = null
    ) =>
        Way(icon, skin, GameModes.Of(mode).English, go ?? (menu => menu.OpenSongs(mode))) with
        {
            Mode = mode,
            IsOffered = () => GameModes.IsOffered(mode),
        };

    private static MenuWay Way(
        Icon icon,
        Skin skin,
        string english,
        Action<ModeSelectController> go
    ) => new(icon, skin, english, go);

    /// <summary>Leads nowhere without a server.</summary>
    private static MenuWay OnlineWay(
        Icon icon,
        Skin skin,
        string english,
        Action<ModeSelectController> go
    ) => Way(icon, skin, english, go) with { IsOffered = () => GameConfig.IS_CALL_API_REQUEST > 0 };
}
