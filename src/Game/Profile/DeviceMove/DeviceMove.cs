using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Profile;

/// <summary>While the progress leaves or comes, and after that.</summary>
internal static class DeviceMove
{
    static DeviceMove() => ProcessState.OnReset(() => BegunAnew = null);

    /// <summary>Somebody else's progress is here now, or none: whoever remembers what was stored forgets it.</summary>
    public static event Action? BegunAnew;

    private static IBackupClient Client => ApplicationClient.Instance.BackupClient;

    /// <summary>Nobody moves by mistake: it has to be said twice.</summary>
    public static void Ask(Action move)
    {
        var text =
            "Coins, songs and looks leave this device, and here you begin anew.".Translated();
        var leftBehind = string.Join(", ", BackupFiles.FindLeftBehind());
        if (leftBehind.Length > 0)
            text +=
                "\n\n"
                + string.Format(
                    "Too large to come along: the pictures of {0}.".Translated(),
                    leftBehind
                );
        CommonPopup.ins.Show(
            "Move your progress?".Translated(),
            text,
            "Stay".Translated(),
            CommonPopup.ins.Hide,
            "Move".Translated(),
            () =>
            {
                CommonPopup.ins.Hide();
                move();
            },
            close: true
        );
    }

    /// <summary>The progress leaves, and then the screen with its code opens.</summary>
    /// <param name="onAnswer">However it went.</param>
    public static void Send(string backupDataId, Action? onAnswer = null)
    {
        Hold();
        Client.Backup(backupDataId, _ => End(isMoved: true), () => End(isMoved: false));

        void End(bool isMoved)
        {
            onAnswer?.Invoke();
            LetGo();
            if (!isMoved)
            {
                TellFailure("Failed".Translated(), () => Send(backupDataId, onAnswer));
                return;
            }
            ToastManager.Instance.showToast("Backup data updated successfully".Translated());
            BeginAnew(BackupScreen.Name);
        }
    }

    /// <summary>Where the player can do something about it, he is asked, and then it is tried again.</summary>
    public static void TellFailure(string news, Action again)
    {
        if (Client.IsStranger)
            AskToBeginAnew(again);
        else if (Client.IsAstray)
            AskWhereItIs(again);
        else if (Client.IsElsewhere)
            AskWhetherItHasArrived(again);
        else
            ToastManager.Instance.showToast(news);
    }

    private static void AskToBeginAnew(Action again) =>
        CommonPopup.ins.Show(
            "On another device".Translated(),
            "The server knows you from another device. Begin anew with others here: all but cups and friends stays yours.".Translated(),
            "Stay".Translated(),
            CommonPopup.ins.Hide,
            "Begin anew".Translated(),
            () =>
            {
                CommonPopup.ins.Hide();
                Newcomer.Become();
                again();
            },
            close: true
        );

    /// <summary>Earlier progress has got lost on its way: that has to be settled first.</summary>
    private static void AskWhereItIs(Action again) =>
        CommonPopup.ins.Show(
            "Where is your progress?".Translated(),
            (
                Client.IsElsewhere
                    ? "What you sent last waits on a server that does not answer. If it is gone for good, bring your progress back: it replaces what is here."
                    : "What you sent away last is not in the cloud any more. If it never arrived, bring it back: it replaces what is here."
            ).Translated(),
            "Later".Translated(),
            CommonPopup.ins.Hide,
            "It has arrived".Translated(),
            () => LetBe(again),
            "Bring it back".Translated(),
            () =>
            {
                CommonPopup.ins.Hide();
                if (Client.TakeBack())
                    BeginAnew();
                else
                    ToastManager.Instance.showToast("Failed".Translated());
            },
            close: true
        );

    /// <summary>Here it can't be brought back: the other server may still have it.</summary>
    private static void AskWhetherItHasArrived(Action again) =>
        CommonPopup.ins.Show(
            "Where is your progress?".Translated(),
            "What you sent last waits on another server.".Translated(),
            "Later".Translated(),
            CommonPopup.ins.Hide,
            "It has arrived".Translated(),
            () => LetBe(again),
            close: true
        );

    private static void LetBe(Action again)
    {
        CommonPopup.ins.Hide();
        Client.LetBe();
        again();
    }

    /// <summary>Whatever the player did now would be lost, or be there twice.</summary>
    public static void Hold()
    {
        if (GameConfig.IS_CALL_API_REQUEST > 0)
            SmallLoadingUI.Instance.ShowLoading(withBackground: true);
    }

    public static void LetGo() => SmallLoadingUI.Instance.HideLoading();

    /// <summary>Lets everything be read again that was stored.</summary>
    /// <param name="screen">Opens then; empty for the menu.</param>
    public static void BeginAnew(string screen = "")
    {
        SettingController.ApplySetting();
        GameInputManager.Instance.LoadMappings();
        LocalProgressStore.ForgetCurrentGun();
        BegunAnew?.Invoke();
        MenuController.preSubscene = screen;
        World.Current.Scenes.Load(World.Current.Scenes.Active.Name);
    }
}
