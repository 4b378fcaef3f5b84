using System.Globalization;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Settings;

/// <summary>
/// A note of the song as a star. It falls from the right, lands on its rope at its time and runs on to the left, with the
/// delay below it at which the player beat the drum.
/// </summary>
public sealed class MusicNoteUI : Component
{
    /// <summary>How far from its landing it can be seen, in seconds.</summary>
    private const float Seen = 2.6f;

    /// <summary>Units that it falls, and the rope runs, in a second.</summary>
    internal const float Speed = 150;

    private const float BelowRope = 39;
    private const float Line = 19;

    internal Rectangle star = null!;
    internal GameObject tail = null!;
    internal Label offsetTimeText = null!;

    /// <summary>Its delay stands a line lower, as there is no room beside that of the note before.</summary>
    internal bool isSqueezed;

    /// <summary>When it is to be hit, in seconds of the music.</summary>
    public float startTime;
    public bool isTouched;
    private float touchedHeight;

    /// <param name="late">In milliseconds.</param>
    public void OnTouchedNote(float late)
    {
        isTouched = true;
        touchedHeight = star.AnchoredPosition.Y;
        offsetTimeText.Text = MathF.Floor(late).ToString(CultureInfo.InvariantCulture) + "ms";
    }

    public void StartAgain()
    {
        isTouched = false;
        offsetTimeText.Text = "";
    }

    /// <param name="left">Seconds until it lands; below 0 it has.</param>
    public void Show(float left)
    {
        bool isSeen = MathF.Abs(left) < Seen;
        GameObject.SetActive(isSeen);
        if (!isSeen)
            return;
        float height = isTouched ? touchedHeight : MathF.Max(left, 0) * Speed;
        star.AnchoredPosition = new(left * Speed, height);
        tail.SetActive(left > 0 && !isTouched);
        float below = isSqueezed ? BelowRope + Line : BelowRope;
        offsetTimeText.Rectangle.AnchoredPosition = new(0, -below - height);
    }
}
