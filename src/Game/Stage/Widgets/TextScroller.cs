using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Stage;

/// <summary>Lets a line of text run across the screen, again and again.</summary>
public sealed class TextScroller : Component, IClipTarget
{
    /// <summary>In units of the canvas a second, at a speed of 1.</summary>
    private const float Pace = 200;

    private static readonly ClipCalls<TextScroller> Calls = new ClipCalls<TextScroller>()
        .OnText(nameof(SetText), static (one, text) => one.SetText(text))
        .On(nameof(OnTextChange), static one => one.OnTextChange())
        .On(nameof(Stop), static one => one.Stop());

    public Label? uiText;
    public float speed = 1;
    public bool moveRight = true;

    /// <summary>How often the text stands in the line.</summary>
    public int numberTextDupplicate = 1;

    /// <summary>How much further out it starts when it runs to the left.</summary>
    public float offsetX;
    public bool auToStart = true;

    /// <summary>How much longer than its rectangle a text may be and still count as fitting.</summary>
    public float offsetOverflow;

    /// <summary>No repetition makes the line longer than that.</summary>
    public int maxTextLength = 5000;

    private Vector2 startLocalPosition;
    private string sourceText = "";
    private bool initialised;
    private bool isMoving;
    private float end;

    ClipCalls IClipTarget.ClipCalls => Calls;

    /// <summary>Remembers the text and its place, once unless it is forced.</summary>
    public void Init(bool force)
    {
        if (uiText == null || (initialised && !force))
            return;
        initialised = true;
        uiText.Wraps = false;
        startLocalPosition = uiText.Transform.LocalPosition;
        sourceText = uiText.Text;
    }

    /// <summary>What is on its way runs to its end first.</summary>
    public void SetText(string text)
    {
        sourceText = text;
        uiText?.Text = text;
    }

    /// <summary>Starts anew.</summary>
    public void OnTextChange() => MoveText();

    public void Stop()
    {
        isMoving = false;
        if (uiText == null)
            return;
        uiText.Transform.LocalPosition = startLocalPosition;
        if (sourceText != "")
            uiText.Text = sourceText;
    }

    [Promised]
    public bool IsOverflow() =>
        uiText != null && uiText.PreferredWidth > uiText.Rectangle.Width + offsetOverflow;

    protected override void OnWake() => Init(false);

    protected override void OnFirstFrame()
    {
        if (auToStart)
            MoveText();
    }

    protected override void OnFrame()
    {
        if (!isMoving || uiText == null)
            return;
        var place = uiText.Rectangle.AnchoredPosition;
        float step = speed * Pace * Clock.FrameTime;
        if (MathF.Abs(end - place.X) <= step)
            MoveText();
        else
            uiText.Rectangle.AnchoredPosition = place with
            {
                X = place.X + (moveRight ? step : -step),
            };
    }

    private void MoveText()
    {
        if (uiText == null)
            return;
        uiText.Text = Repeat(sourceText == "" ? uiText.Text : sourceText);
        float outside = -uiText.PreferredWidth;
        float screen = Canvas.Of(uiText.GameObject).Rectangle.Width;
        (float start, end) = moveRight ? (outside, screen) : (offsetX + screen, outside);
        uiText.Rectangle.AnchoredPosition = uiText.Rectangle.AnchoredPosition with { X = start };
        isMoving = true;
    }

    private string Repeat(string source)
    {
        int fitting = (maxTextLength + 1) / (source.Length + 1);
        if (numberTextDupplicate > fitting)
            DebugLog.LogWarning(
                $"TextScroller: Text length would exceed maxTextLength ({maxTextLength}). Limiting duplicates to {fitting}."
            );
        int times = Math.Clamp(numberTextDupplicate, 1, Math.Max(fitting, 1));
        return string.Join(' ', Enumerable.Repeat(source, times));
    }
}
