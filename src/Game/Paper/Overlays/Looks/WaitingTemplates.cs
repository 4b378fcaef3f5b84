/*
 * Builds two overlays with a turning ring: one whose veil can fade and which has a caption, and a
 * small one with a fixed half-dark veil and no text.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Two plain overlays for short waits.</summary>
internal static class WaitingTemplates
{
    private const float Ring = 64;

    private static readonly TextStyle Writing = TextStyle.Caption with { Size = 24 };

    public static void BuildFading(GameObject root)
    {
        root.BecomeCanvas(OverlayTemplates.FadingOrder);
        // Holds presses although it starts fully transparent.
        var bg = Veil.Add(root, "bg", strength: 0);
        (bg.holdsPresses, bg.color) = (true, Palette.Night0.Opacity(0));
        bg.GameObject.SiblingIndex = 0;
        var content = new GameObject("content", root.SafeArea());
        content.Add<Rectangle>().Fill();
        content.Add(new AlphaGroup { holdsPresses = false });
        // Ring and caption take their alpha from the veil in each late frame, so only the veil's
        // colour has to be animated.
        content.Add(new FadesAlong { leader = bg });
        BusyRing.Add(content, Ring).At(Anchor.Middle, 0, 30);
        var text = content.AddLabel("", Writing, Space.Width, 0.5f).At(Anchor.Middle, 0, -50);
        root.Add(new AlphaLoading { bg = bg, loadingText = text });
    }

    public static void BuildSmall(GameObject root)
    {
        root.BecomeCanvas(OverlayTemplates.BusyOrder);
        var bg = root.AddVeil();
        bg.color = Palette.Night0.Opacity(0.5f);
        // Added after the veil, so the ring is drawn over it.
        BusyRing.Add(root.SafeArea(), Ring).At(Anchor.Middle);
        root.Add(new SmallLoadingUI { bg = bg.GameObject });
    }
}
