/*
 * Lays a light box, a veil and then a popup on the canvas, which asks whether to leave the song;
 * its two buttons are given nothing to do.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Driving.Boards;

internal static class PopupsBoard
{
    public static void Build(GameObject canvas)
    {
        canvas.AddLightBox();
        canvas.AddVeil();
        var popup = canvas.SafeArea().AddPopup(Icon.Exit, Skin.Berry);
        popup.AddText("Leave the song?", TextStyle.Name, 300, 0.5f);
        popup.AddParagraph("The score will be lost", TextStyle.Remark, 300);
        popup.AddButton("Stay", Popups.Answer, Skin.Amber);
        popup.AddButton("Leave", Popups.Answer, Skin.Paper);
    }
}
