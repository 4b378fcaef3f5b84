using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Settings;

/// <summary>Ways to the game's page in the store.</summary>
public static class UiUtil
{
    public static void OpenStore() => World.Current.Device.OpenLink(GameConfig.GAME_URL);

    /// <summary>For players who miss a song: they can ask for it there.</summary>
    public static void NoticeAndOpenStore() =>
        CommonPopup.ins.Show(
            "",
            "Please rate 5 star and add your mod name in review. We will try to add as soon as possible!".Translated(),
            "Yes".Translated(),
            () =>
            {
                OpenStore();
                CommonPopup.ins.Hide();
            },
            "No".Translated(),
            CommonPopup.ins.Hide,
            close: true
        );
}
