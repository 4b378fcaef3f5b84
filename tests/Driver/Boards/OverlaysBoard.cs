/*
 * Offers one button for each loading screen, message and question that can lie over a scene, and
 * one that turns the screen. The overlays are looked up only when a button is pressed, so building
 * the board needs none of them.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Driving.Boards;

/// <summary>A button for everything that can lie over a scene.</summary>
internal static class OverlaysBoard
{
    public static void Build(GameObject canvas)
    {
        canvas.AddNight();
        var screen = canvas.SafeArea();
        screen.AddHeading("Overlays");
        Add("Load", () => SceneLoading.Instance.StartLoading());
        Add("Done", () => SceneLoading.Instance.EndLoading());
        Add("Icons in", () => SceneLoadingIcon.Instance.StartLoading());
        Add("Fade", () => AlphaLoading.Instance.StartLoading(0.5f));
        Add("Busy", () => SmallLoadingUI.Instance.ShowLoading(true));
        Add("Toast", () => ToastManager.Instance.showToast("Not enough coin!"));
        Add("Ask", Ask);
        Add(
            "No song",
            () => SceneController.DownloadSongFailPopup(new Song { id = "paper-hearts" })
        );
        Add(
            "Turn",
            () => SceneController.SetScreenOrientation(SceneController.SCENE_GAME_LANDSCAPE)
        );

        void Add(string text, Action act)
        {
            // Counted before the new button is added. Anything else put on the screen earlier
            // shifts the buttons after it by 60 for each child.
            float y = 110 + screen.Children.Count * 60;
            var button = screen.AddButton(text, new(200, Space.Button), Skin.Paper);
            button.At(Anchor.Top, 0, y).Clicked.Add(act);
        }
    }

    /// <summary>
    /// Both answers do nothing but hide the popup, so the question can be asked again and again
    /// without any download being skipped.
    /// </summary>
    private static void Ask() =>
        CommonPopup.ins.Show(
            "",
            "Skip download data will be missing latest song or character data, are you sure?",
            "Yes",
            CommonPopup.ins.Hide,
            "No",
            CommonPopup.ins.Hide,
            true
        );
}
