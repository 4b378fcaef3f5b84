using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Selection;

/// <summary>A newer catalogue came while the player looks at the songs of the last one.</summary>
internal static class NewSongsQuestion
{
    /// <summary>Waits until the player does nothing else there, so that no song changes under a purchase or a download.</summary>
    /// <param name="screen">Where the songs are. The question goes with it.</param>
    public static void Ask(Component screen, Action onAccepted) =>
        screen.StartRoutine(AskOnceFree(onAccepted));

    private static IEnumerator AskOnceFree(Action onAccepted)
    {
        var popup = CommonPopup.ins;
        yield return Wait.Until(() =>
            !popup.IsOpen && SceneLoading.Instance.content is not { IsActive: true }
        );
        bool isOpen = true;
        popup.Show(
            "",
            "New song data is downloaded, do you want to refresh list song now?".Translated(),
            "Yes".Translated(),
            () =>
            {
                Close();
                onAccepted();
            },
            "No".Translated(),
            Close,
            close: false
        );
        try
        {
            yield return Wait.Until(() => !isOpen);
        }
        finally
        {
            if (isOpen)
                popup.Hide();
        }

        void Close()
        {
            isOpen = false;
            popup.Hide();
        }
    }
}
