using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Paper;

/// <summary>
/// The one dialog in which the game asks or reports something. All texts come in the player's language. A button never
/// closes it by itself: an action that should, calls <see cref="Hide"/>.
/// </summary>
public sealed partial class CommonPopup : Component
{
    /// <summary>Kept free below the dialog, besides the banner.</summary>
    private const float LowerEdge = 10;
    private static CommonPopup? instance;

    public Canvas? canvas;

    /// <summary>Darkens the screen behind the dialog.</summary>
    public GameObject? bg;

    /// <summary>Switched on while the popup is open.</summary>
    public GameObject? container;
    public Label? titleText;
    public Label? messageText;

    /// <summary>A picture above the message.</summary>
    public Image? icon;

    /// <summary>All that lies outside the dialog.</summary>
    public Button? buttonClose;
    public bool closeWhenTouchOut;

    /// <summary>For callers: there is no connection.</summary>
    public Sprite? iconNoWifi;

    /// <summary>For callers: the game's own picture.</summary>
    public Sprite? iconGame;

    private int defaultSortingOrder = 1002;

    static CommonPopup() => ProcessState.OnReset(() => instance = null);

    public static CommonPopup ins =>
        instance.OrNone() ?? (instance = Templates.MakeLasting<CommonPopup>("CommonPopup"));

    public bool IsOpen => container is { IsActive: true };

    public void Hide()
    {
        bg?.SetActive(true);
        container?.SetActive(false);
    }

    /// <summary>What a press beside the dialog does.</summary>
    public void OnClickOutContainer()
    {
        if (closeWhenTouchOut)
            Hide();
    }

    public void SetSortingOrder(int order)
    {
        if (canvas != null)
            canvas.sortingOrder = order;
    }

    [Promised]
    public void ResetSortingOrder() => SetSortingOrder(defaultSortingOrder);

    /// <summary>Until the popup closes.</summary>
    public void SetBGEnable(bool isShown) => bg?.SetActive(isShown);

    protected override void OnWake()
    {
        if (canvas != null)
            defaultSortingOrder = canvas.sortingOrder;
    }

    protected override void OnFirstFrame()
    {
        button1?.Clicked.Add(OnClickButton1);
        button2?.Clicked.Add(OnClickButton2);
        button3?.Clicked.Add(OnClickButton3);
        button4?.Clicked.Add(OnClickButton4);
        buttonClose?.Clicked.Add(OnClickOutContainer);
    }

    private void Open(string title, string message, bool close)
    {
        Write(titleText, title);
        Write(messageText, message);
        closeWhenTouchOut = close;
        StandAboveBanner();
        container?.SetActive(true);
    }

    private void StandAboveBanner()
    {
        if (container == null || canvas == null)
            return;
        float banner = BannerArea.heightDevideWidth * canvas.Rectangle.Width;
        container.Transform.Rectangle!.Fill(new Margins(0, (int)(LowerEdge + banner), 0, 0));
    }

    /// <summary>An empty text takes no room.</summary>
    private static void Write(Label? label, string text)
    {
        if (label == null)
            return;
        label.Text = text;
        label.GameObject.SetActive(text != "");
    }
}
