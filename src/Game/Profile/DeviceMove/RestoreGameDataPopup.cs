/*
 * Takes the code of another device and replaces the progress here with what the server has under
 * it. A click asks first if there is something to lose, then Restore blocks the screen, calls the
 * backup client and ends in one place for success and failure. Success reloads the game through
 * DeviceMove.BeginAnew; failure goes to DeviceMove.TellFailure, which may offer another try.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Profile;

/// <summary>Brings back the progress that another device sent away.</summary>
public sealed class RestoreGameDataPopup : Component
{
    public required TextField backupDataId;
    public required Button restoreButton;

    /// <summary>
    /// Coins are compared for difference, not for more, so a player who has spent some below the
    /// starting sum counts too. A played tutorial alone does not count.
    /// </summary>
    private static bool HasProgress =>
        LocalProgressStore.GetPlayerCoin() != GameConfig.DEFAULT_PLAYER_COIN
        || LocalProgressStore.GetPlayerGem() > 0
        || PlayerInfoController
            .GetNumTimePlaySongData()
            .listPlayerPP.Exists(one => one.songId != Song.TutorialId);

    /// <summary>Nothing that was won here is lost without a question.</summary>
    public void OnRestoreDataButtonClicked()
    {
        if (!HasProgress)
        {
            Restore();
            return;
        }
        CommonPopup.ins.Show(
            "Replace what is here?".Translated(),
            "The coins, gems and scores of this device are lost for those that come back.".Translated(),
            "Stay".Translated(),
            CommonPopup.ins.Hide,
            "Bring it back".Translated(),
            () =>
            {
                CommonPopup.ins.Hide();
                Restore();
            },
            close: true
        );
    }

    protected override void OnFirstFrame() => backupDataId.Changed.Add(_ => AllowRestore());

    protected override void OnEnabled()
    {
        // The field may already hold text when the screen opens, and Changed reports only later
        // edits.
        AllowRestore();
        StartRoutine(backupDataId.FocusOnceFree());
    }

    private void AllowRestore() => restoreButton.IsUsable = backupDataId.Value.Trim().Length > 0;

    private void Restore()
    {
        // Keeps a second click from sending the same request while the first is under way.
        restoreButton.IsUsable = false;
        DeviceMove.Hold();
        ApplicationClient.Instance.BackupClient.Restore(
            backupDataId.Value,
            () => End(isBack: true),
            () => End(isBack: false)
        );

        void End(bool isBack)
        {
            restoreButton.IsUsable = true;
            DeviceMove.LetGo();
            if (!isBack)
            {
                // A retry calls Restore directly, so the player is not asked again whether to
                // replace what is here.
                DeviceMove.TellFailure(
                    "Failed to restore data! Your backup data id may be expired.".Translated(),
                    Restore
                );
                return;
            }
            ToastManager.Instance.showToast("Restore data completed successfully".Translated());
            DeviceMove.BeginAnew();
        }
    }
}
