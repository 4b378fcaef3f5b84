/*
 * Keeps trying to save while the disk refuses, and tells the player of the change between songs.
 * OnFrame compares IsRefused with isToldOf, which holds what the player last heard, so a refusal
 * that comes and goes within one song is not mentioned.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Settings;

/// <summary>Tells the player, between songs, when the disk takes nothing any more, and when it does again.</summary>
public sealed class SavingNotice : SingletonComponent<SavingNotice>
{
    private const float SecondsBetweenTries = 5;
    private bool isToldOf;
    private double nextTry;

    protected override void OnFrame()
    {
        // Tries go on during songs too: one at 12 s sets the next for 17 s.
        if (World.Preferences.IsRefused && Clock.RealTime >= nextTry)
        {
            nextTry = Clock.RealTime + SecondsBetweenTries;
            World.Preferences.Save();
        }
        if (World.Preferences.IsRefused == isToldOf || GameStatic.Game != null)
            return;
        if (isToldOf)
            ToastManager.Instance.showToast("Your progress is saved again".Translated());
        else if (CommonPopup.ins.IsOpen)
            return;
        else
            Warn();
        // Reached only after a message, so a warning held back by another open popup gets its turn
        // in a later frame.
        isToldOf = !isToldOf;
    }

    private static void Warn() =>
        CommonPopup.ins.ShowWithIcon(
            "Your progress can't be saved".Translated(),
            "The disk is full or can't be written to. Play on, but make some room before you leave.".Translated(),
            null,
            "OK".Translated(),
            CommonPopup.ins.Hide,
            close: true
        );
}
