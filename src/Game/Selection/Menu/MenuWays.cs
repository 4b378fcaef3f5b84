using System.Collections.Immutable;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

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
            IsOffered = () => LoginBonusController.HasCampaign,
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

    private const int RoomForTiles = 4;

    /// <summary>Other ways to play, in the order of <see cref="GameModes"/>.</summary>
    private static readonly ImmutableArray<MenuWay> Modes =
    [
        .. GameModes.Where(mode => mode.Sign != null).Select(To),
    ];

    /// <summary>Below the posters. A fifth tile leads to all further ones.</summary>
    public static readonly ImmutableArray<MenuWay> Tiles = Modes[..RoomForTiles];

    /// <summary>Behind the last tile: what is not used every day.</summary>
    public static readonly ImmutableArray<MenuWay> More =
    [
        .. Modes[RoomForTiles..],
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

    /// <summary>All songs lie on their side there.</summary>
    private static bool IsWide =>
        World.Current.Screen.WindowOrientation == ScreenOrientation.Landscape;

    private static LoginBonusController? Bonus => LoginBonusController.ins;
    private static GachaController? Gacha => GachaController.ins;

    private static MenuWay To(GameMode mode)
    {
        var traits = GameModes.Of(mode);
        var (icon, skin) = traits.Sign!.Value;
        return Way(icon, skin, traits.English, traits.Go ?? (menu => menu.OpenSongs(mode))) with
        {
            Mode = mode,
            IsOffered = () => GameModes.IsOffered(mode) && !(traits.IsLandscape && IsWide),
            Locker = traits.Locker,
        };
    }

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
