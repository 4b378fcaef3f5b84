using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

/// <summary>What holds for one run of the program.</summary>
public static partial class LocalProgressStore
{
    private static string? gunId;

    public static bool isDebugMode
    {
        get => DebugLog.IsOn;
        set => DebugLog.IsOn = value;
    }

    /// <summary>Until the first scene has taken the steps that it takes once a run.</summary>
    public static bool isFirstHomeVisit = true;

    /// <summary>The very first start went straight into the tutorial song, which is not over yet.</summary>
    public static bool isTutorialGame;

    public static bool isFreeRevivalOffered;
    public static bool isLoginBonusShown;

    /// <summary>The key of the player's experience.</summary>
    public static string playerExpKey = "player_exp";

    /// <summary>The gun of the shooting mode. A change lasts only after <see cref="SetCurrentGunId"/>.</summary>
    public static string currentGunId
    {
        get => gunId ??= Preferences.GetText("current_gun_id", GameConfig.DEFAULT_GUN_ID);
        set => gunId = value;
    }

    public static void SetCurrentGunId(string id) => Preferences.SetText("current_gun_id", id);

    /// <summary>Lets the stored one count again.</summary>
    public static void ForgetCurrentGun() => gunId = null;

    private static void ResetRun()
    {
        isFirstHomeVisit = true;
        isTutorialGame = false;
        isFreeRevivalOffered = false;
        isLoginBonusShown = false;
        playerExpKey = "player_exp";
        gunId = null;
    }
}
