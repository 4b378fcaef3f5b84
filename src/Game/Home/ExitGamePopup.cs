using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Home;

/// <summary>Asks whether to leave the game when the back key is pressed.</summary>
public sealed class ExitGamePopup : Component
{
    public required GameObject gShow;
    public required Button btnYes;
    public required Button btnNo;

    /// <summary>Asks too. Seen where no frame around the game can be closed.</summary>
    public required GameObject leave;

    /// <param name="screen">What is seen while nobody has asked.</param>
    internal static void Add(GameObject screen)
    {
        // Over the words of the night.
        var canvas = Screens.AddCanvas("Exit", order: 2);
        canvas.Add<KeepsItsSize>();
        var layer = canvas.AddClosedLayer();
        var popup = layer.AddPopup(Icon.Exit, Skin.Sky);
        popup.AddText("Leave the game?", TextStyle.Subject, 380 - 2 * Space.Inset, 0.5f);
        var leave = screen.AddIconButton(Icon.Exit, Skin.Paper);
        leave.At(Anchor.TopRight, Space.Edge, 26).Clicked.Bind(() => layer.SetActive(true));
        leave.GameObject.SetActive(false);
        canvas.Add(
            new ExitGamePopup
            {
                gShow = layer,
                leave = leave.GameObject,
                btnNo = popup.AddButton("No", Popups.Answer, Skin.Amber).TakesBackKey(),
                btnYes = popup.AddButton("Yes", Popups.Answer, Skin.Paper),
            }
        );
        layer.SetActive(false);
        // Too small for a finger. What lies over it, such as a banner, has the key for itself.
        var back = new GameObject("back", canvas).Add<Button>();
        back.Rectangle.SizeOffset = new(1);
        back.At(Anchor.Top).GameObject.Add(new ButtonKey { key = Key.Escape });
        back.GameObject.SiblingIndex = 0;
        back.Clicked.Bind(() => layer.SetActive(true));
    }

    public void Hide() => gShow.SetActive(false);

    protected override void OnWake()
    {
        btnYes.Clicked.Add(World.Quit);
        btnNo.Clicked.Add(Hide);
    }

    protected override void OnFrame() => leave.SetActive(World.Screen.IsFullScreen);
}
