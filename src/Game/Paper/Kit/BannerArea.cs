using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Paper;

/// <summary>Keeps the part of a screen free that an advertising banner takes.</summary>
public sealed class BannerArea : Component
{
    /// <summary>Between the banner and what stands above it, in units of the canvas.</summary>
    internal const int Gap = 10;
    private const float TriedOut = 0.1f;

    /// <summary>The banner's height as a share of its width; 0 while none is shown.</summary>
    public static float heightDevideWidth;

    /// <summary>Of the banner that was shown last.</summary>
    internal static float heightInPixels;
    private static BannerArea? instance;

    /// <summary>What ends above the banner.</summary>
    public List<Rectangle> listReposition = [];

    /// <summary>Lies below the banner, and is all that a dialog leaves there.</summary>
    public Painting? ground;

    private int appliedHeight;

    static BannerArea() =>
        ProcessState.OnReset(() => (heightDevideWidth, heightInPixels, instance) = (0, 0, null));

    /// <summary>Of the screen that was opened last.</summary>
    public static BannerArea? ins => instance.OrNone();

    /// <summary>The banner has come, gone or grown.</summary>
    public event Action? onSizeChanged;

    /// <summary>Lets another part end above the banner, which may be there already.</summary>
    public void Keep(Rectangle part)
    {
        listReposition.Add(part);
        if (appliedHeight > 0)
            part.Fill(new Margins(0, appliedHeight, 0, 0));
    }

    internal void LayGround()
    {
        ground = AddGround(GameObject, 0);
        ground.GameObject.SiblingIndex = GameObject.SafeArea().SiblingIndex + 1;
        FitGround();
    }

    /// <summary>Along the foot of a screen, with a ledge on which all else seems to stand.</summary>
    internal static Painting AddGround(GameObject screen, float height)
    {
        var ground = screen.AddPiece("banner", new(0, height), new Hole(Ground.Night, 0));
        ground.Across(Anchor.Bottom, 0, 0);
        ground
            .GameObject.AddPiece("ledge", new(0, Gap), new Ledge())
            .Across(Anchor.Top, 0, 0, -Gap);
        return ground;
    }

    protected override void OnWake() => instance = this;

    /// <summary>At once: whoever opens the screen may want to show its lower end.</summary>
    protected override void OnEnabled() => KeepRoom();

    protected override void OnFrame()
    {
        if (DebugLog.IsOn && World.Input.Keys.WasPressed(Key.B))
            heightDevideWidth = TriedOut;
        KeepRoom();
    }

    private void KeepRoom()
    {
        // The canvas too may still grow: on its first frame, and with the window.
        float width = Canvas.Of(GameObject).Rectangle.Width;
        int height = heightDevideWidth > 0 ? (int)(Gap + width * heightDevideWidth) : 0;
        if (height != appliedHeight)
            Apply(height);
    }

    private void Apply(int height)
    {
        appliedHeight = height;
        foreach (var above in listReposition)
            above.Fill(new Margins(0, height, 0, 0));
        FitGround();
        onSizeChanged?.Invoke();
    }

    private void FitGround()
    {
        ground?.GameObject.SetActive(appliedHeight > 0);
        ground?.Rectangle.SizeOffset = new(0, appliedHeight - Gap);
    }
}
