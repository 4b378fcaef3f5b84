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
        Way(Icon.Cup, Skin.Gold, "Challenge", menu => menu.OnClickChallenge()) with
        {
            Locker = () => new ChallengeModeLocker(),
        },
        Way(Icon.Rise, Skin.Sky, "Notes up", menu => menu.OnClickStoryModeNoteUp()) with
        {
            Locker = () => new NodeUpModeLocker(),
        },
        Way(Icon.Mallets, Skin.Berry, "Duel", menu => menu.OpenSongs(GameMode.TwoBrawler)) with
        {
            Locker = () => new TwoBrawlerModeLocker(),
        },
        Way(Icon.Target, Skin.Leaf, "Practice", menu => menu.OpenSongs(GameMode.PracticeFreePlay)),
    ];

    /// <summary>Behind the last tile: what is not used every day.</summary>
    public static readonly ImmutableArray<MenuWay> More =
    [
        Way(
            Icon.Blaster,
            Skin.Berry,
            "Shooting",
            menu => menu.OpenSongs(GameMode.FreePlayShottingGame)
        ) with
        {
            Locker = () => new ShottingGameModeLocker(),
        },
        Way(Icon.Cake, Skin.Berry, "Food", menu => menu.OnClickFoodMode()),
        Way(Icon.Drum, Skin.Gold, "Hop runner", menu => menu.OnClickTilesHopFreePlay()) with
        {
            Locker = () => new TilesHopModeLocker(),
        },
        Way(
            Icon.Display,
            Skin.Sky,
            "Landscape",
            menu => menu.OpenSongs(GameMode.FreePlayLandscape)
        ),
        Way(Icon.Character, Skin.Violet, "Character test", menu => menu.OnClickCharacterTest()) with
        {
            Locker = () => new CharacterTestModeLocker(),
        },
        Way(Icon.Mic, Skin.Leaf, "A cappella", menu => menu.OnClickCharacterTestV2()) with
        {
            Locker = () => new CharacterTestModeLocker(),
        },
        Way(Icon.Gear, Skin.Sky, "Settings", _ => SettingController.Open()),
        Way(
            Icon.Character,
            Skin.Berry,
            "Profile",
            _ => PlayerStatisticsCanvasManager.Instance.OpenOwn()
        ),
        Way(Icon.Cloud, Skin.Leaf, "Backup", menu => menu.OpenScreen(BackupScreen.Build)),
        Way(
            Icon.Download,
            Skin.Gold,
            "Restore",
            menu => menu.OpenScreen(BackupScreen.BuildRestore)
        ),
        Way(Icon.Chat, Skin.Sky, "Help", menu => menu.OpenScreen(SupportScreen.Build)) with
        {
            // Without its server there is nobody to write to.
            IsOffered = () => GameConfig.IS_CALL_API_REQUEST > 0,
        },
        Way(Icon.Home, Skin.Violet, "Title screen", menu => menu.OnClickHome()),
    ];

    private static LoginBonusController? Bonus => LoginBonusController.ins;
    private static GachaController? Gacha => GachaController.ins;

    private static MenuWay Way(
        Icon icon,
        Skin skin,
        string english,
        Action<ModeSelectController> go
    ) => new(icon, skin, english, go);
}
