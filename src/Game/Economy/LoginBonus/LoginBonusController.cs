using System.Globalization;
using Lanternfall.Engine;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Economy;

/// <summary>Counts the days on which the player comes, and greets him when something waits for him.</summary>
public sealed class LoginBonusController : Component
{
    private const double MomentBeforeGreeting = 0.15;

    private static LoginBonusController? instance;

    /// <summary>The built-in one, unless the screen has its own.</summary>
    public LoginBonusCollection? loginBonusCollection;

    static LoginBonusController() => ProcessState.OnReset(() => instance = null);

    /// <summary>None where there is no login bonus.</summary>
    public static LoginBonusController? ins => instance.OrNone();

    /// <summary>Made when it is first shown.</summary>
    public LoginBonusPopup? loginBonusPopup { get; private set; }

    /// <summary>None as long as there is no campaign.</summary>
    public LoginBonusMaster? currentLoginBonus { get; private set; }

    /// <summary>It opened by itself on this visit of the menu.</summary>
    public bool HasGreeted { get; private set; }

    public bool HasRewardToClaim => currentLoginBonus?.HasRewardToClaim() == true;

    /// <summary>Whether one runs just now; the controller itself finds it with its first frame.</summary>
    public static bool HasCampaign =>
        FindCampaign(World.Current.Resources.Load<LoginBonusCollection>(LoginBonusCollection.Path))
        != null;

    private static DateTime Today => GameTimeUtils.Now.Date;

    /// <summary>A day is counted once, however long the player was away.</summary>
    public void CalculateLoginBonusReward()
    {
        if (currentLoginBonus is not { id: var id })
            return;
        if (Today - LocalProgressStore.GetLastTimeLogin().Date >= TimeSpan.FromDays(1))
            LocalProgressStore.SetLoginDay(id, LocalProgressStore.GetLoginDay(id) + 1);
    }

    public void UpdateTimeLogin() =>
        LocalProgressStore.SetLastTimeLogin(
            Today.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture)
        );

    public void ShowLoginBonusPopup()
    {
        MakeAhead();
        if (currentLoginBonus != null)
            loginBonusPopup!.Show();
    }

    /// <summary>Makes the popup, which is then ready to be shown.</summary>
    public void MakeAhead()
    {
        if (currentLoginBonus is not { } bonus)
            return;
        loginBonusPopup ??= Templates
            .Make(LoginBonusPopup.Path, GameObject)!
            .Get<LoginBonusPopup>()!;
        loginBonusPopup.Prepare(bonus);
    }

    protected override void OnWake()
    {
        instance = this;
        loginBonusCollection ??= World.Resources.Load<LoginBonusCollection>(
            LoginBonusCollection.Path
        );
    }

    protected override void OnFirstFrame()
    {
        currentLoginBonus = FindCampaign(loginBonusCollection);
        World.Preferences.SaveTogether(() =>
        {
            CalculateLoginBonusReward();
            UpdateTimeLogin();
        });
        if (LocalProgressStore.isLoginBonusShown || !HasRewardToClaim)
            return;
        LocalProgressStore.isLoginBonusShown = HasGreeted = true;
        StartRoutine(Greet());
    }

    private static LoginBonusMaster? FindCampaign(LoginBonusCollection? all) =>
        GameConfig.IS_LOGIN_BONUS_ENABLED > 0
            ? all?.GetActiveLoginBonuses().FirstOrDefault()
            : null;

    /// <summary>A moment after the screen below it: both at once would hold up a frame.</summary>
    private IEnumerator Greet()
    {
        yield return Wait.Seconds(MomentBeforeGreeting);
        // Whoever has just moved away reads the code for his other device.
        yield return Wait.Until(static () =>
            MenuController.ins?.currentSubScene != BackupScreen.Name
        );
        MakeAhead();
        yield return PaintingAhead.Of(GameObject);
        ShowLoginBonusPopup();
        yield return Wait.NextFrame;
        // Whoever takes what waits for him wants to see it at once.
        var reward = RewardSystem.ins.GetRewardReceivedPopup();
        yield return Wait.NextFrame;
        yield return PaintingAhead.Of(reward.GameObject);
    }
}
