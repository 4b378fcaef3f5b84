using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>One short text on its way up.</summary>
public sealed class Toast : Component
{
    private const float Rise = 50;
    private const float Seconds = 2.5f;
    private const float Fade = 0.15f;
    private const float Edge = 10;

    /// <summary>Of the paper beside the words.</summary>
    internal const float Padding = 22;

    /// <summary>Longer texts take more than one line.</summary>
    private const float Widest = 540;

    public Label? text;

    /// <summary>Shows the text, away from the toast itself: where that is due.</summary>
    public Rectangle? paper;

    /// <summary>Where it starts, from the foot of the holder.</summary>
    public float startPosition = -400;

    private Rectangle rectTransform = null!;
    private AlphaGroup group = null!;
    private IToastCache? cache;
    private Action? onComplete;
    private GameObject? place;

    /// <summary>What it showed last.</summary>
    public string infoText { get; private set; } = "";

    /// <inheritdoc cref="ToastManager.showToast"/>
    public void showToast(
        IToastCache cache,
        string text,
        Action? onComplete,
        GameObject? place = null
    )
    {
        this.cache = cache;
        this.onComplete = onComplete;
        this.place = place;
        infoText = text;
        this.text ??= GameObject.InChildren<Label>(includeInactive: true)!;
        rectTransform = Transform.Rectangle!;
        rectTransform.AnchoredPosition = new(0, startPosition);
        Write(text);
        GameObject.SiblingIndex = int.MaxValue;
        World.Tweens.Kill(GameObject);
        rectTransform
            .MoveTo(new(0, startPosition + Rise), Seconds)
            .Ease(Easing.OutQuad)
            .Unscaled()
            .Tagged(GameObject)
            .OnComplete(OnComplete);
        group = GameObject.GetOrAdd<AlphaGroup>();
        group.alpha = 0;
        group.FadeTo(1, Fade).Unscaled().Tagged(group);
        group.FadeTo(0, Fade).Delay(Seconds - Fade).Unscaled().Tagged(group);
    }

    /// <summary>
    /// Lets it rise from what was pressed, or up to that where there is no room above. Where nothing was, it stands over the
    /// heading of the screen: below, it would cover the buttons that lead on.
    /// </summary>
    public void StandBy(GameObject? pressed)
    {
        var screen = Canvas.Of(GameObject).Rectangle;
        float room = rectTransform.Height + Rise + Edge;
        var place = new Vector2(0, screen.Height - room);
        if (pressed != null && World.Presses.CanReach(pressed))
        {
            float scale = Canvas.Of(GameObject).ScaleFactor;
            var seen = Canvas.Of(pressed).WorldToScreen(pressed.Transform.Rectangle!.WorldBounds);
            float aside = MathF.Max(0, (screen.Width - rectTransform.Width) / 2 - Padding - Edge);
            place.X = Math.Clamp(seen.Center.X / scale - screen.Width / 2, -aside, aside);
            float above = seen.Max.Y / scale + Edge;
            place.Y = above <= place.Y ? above : seen.Min.Y / scale - room;
        }
        paper?.AnchoredPosition = place - new Vector2(0, startPosition);
    }

    /// <summary>A newer one comes to its place. Its time goes on.</summary>
    public void GiveWay()
    {
        World.Tweens.Kill(group);
        group.FadeTo(0, Fade).Unscaled().Tagged(group);
    }

    public void OnComplete()
    {
        GameObject.SetActive(false);
        cache?.backToCache(GameObject);
        onComplete?.Invoke();
    }

    protected override void OnFrame()
    {
        if (place == null || place.IsActive && World.Presses.CanReach(place))
            return;
        place = null;
        onComplete = null;
        GiveWay();
    }

    private void Write(string text)
    {
        var label = this.text!;
        label.Text = text;
        label.Rectangle.FitHeight = true;
        label.Rectangle.Width = FindWidth(label.PreferredWidth);
        rectTransform.Size = label.Rectangle.Size + new Vector2(Edge);
    }

    /// <summary>For lines that are about as long as each other, and a little loose, since no word is parted.</summary>
    private static float FindWidth(float inOneLine)
    {
        const float loose = 1.15f;
        float lines = MathF.Ceiling(inOneLine / Widest);
        return lines > 1 ? MathF.Min(inOneLine / lines * loose, Widest) : inOneLine;
    }
}
