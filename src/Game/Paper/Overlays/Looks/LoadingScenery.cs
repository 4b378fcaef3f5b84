using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Lets all of the loading screen tell how far it is.</summary>
public sealed class LoadingScenery : Component
{
    /// <summary>The part of the picture up to the foot of the sleeper, and up to his head.</summary>
    private const float Foot = 0.03f;
    private const float Head = 0.71f;

    /// <summary>Seconds that the curtain takes to fall.</summary>
    private const float Falling = 0.1f;

    /// <summary>How fast what is shown follows what is known, a second.</summary>
    private const float Pace = 5;

    public SceneLoading? loading;
    public UprightColumn? column;

    /// <summary>What hides the scene.</summary>
    public Drawable? curtain;

    /// <summary>Lies over the dark sleeper.</summary>
    public Image? light;
    public LampChain? garland;
    public TownByNight? town;

    /// <summary>The pictures that belong to the dark ones of the overlay, in the same order.</summary>
    public List<Sprite> lit = [];
    public List<Sprite> alight = [];

    private float shown;
    private float covered = 1;

    protected override void OnFrame()
    {
        if (loading is not { content: { } content, bg: { } backdrop })
            return;
        if (!content.IsActive)
        {
            column?.town = covered = 0;
            World.Renderer.Curtain = null;
            // The first scene has come.
            column?.isWhole = false;
            return;
        }
        MoveCurtain(loading, backdrop.Transform.Rectangle!, content.Transform.Rectangle!);
        float part = loading.percent / 100f;
        shown = part < shown ? part : shown + (part - shown) * MathF.Min(1, Pace * Step);
        garland?.Light(shown);
        town?.Light(shown);
        LightSleeper(loading);
    }

    private float Step => Clock.UnscaledFrameTime;

    private void LightSleeper(SceneLoading overlay)
    {
        if (light == null || overlay.loadingImage == null)
            return;
        int who = Math.Max(0, overlay.loadingSprites.IndexOf(overlay.loadingImage.Sprite!));
        bool isAwake = overlay.percent >= 100;
        light.Sprite = (isAwake ? alight : lit)[who];
        // The thin tassel fills faster than the body.
        light.fillAmount = isAwake ? 1 : Foot + (Head - Foot) * MathF.Pow(shown, 0.85f);
        overlay.loadingImage.color = overlay.loadingImage.color.WithAlpha(isAwake ? 0 : 1);
        float breath = MathF.Sin((float)Clock.RealTime * 2.1f) * 0.012f;
        overlay.loadingImage.Transform.LocalScale = new(1 - breath, 1 + breath);
    }

    /// <summary>It falls when loading begins, and rises when the next scene is ready.</summary>
    private void MoveCurtain(SceneLoading overlay, Rectangle backdrop, Rectangle content)
    {
        float way = Step / (overlay.IsClosing ? -overlay.animTime : Falling);
        covered = Math.Clamp(covered + way, 0, 1);
        float open = 1 - covered;
        var place = new Vector2(0, open * open * backdrop.Height);
        backdrop.AnchoredPosition = place;
        content.AnchoredPosition = place;
        column?.town = column.isWhole ? 0 : covered;
        World.Renderer.Curtain = covered == 1 ? curtain : null;
    }
}
