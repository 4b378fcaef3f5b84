/*
 * Puts a hidden dot on a button and lets a component there ask, about once a second, whether
 * something waits. The answer alone switches the dot on or off, so it can lag by up to a second.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Selection;

/// <summary>A dot on the bar, which is there while something waits for the player behind a button.</summary>
internal sealed class Reminder : Component
{
    private const double SecondsBetweenLooks = 1;

    private readonly GameObject dot;
    private readonly Func<bool> isWaiting;
    private double nextLook;

    private Reminder(GameObject dot, Func<bool> isWaiting) =>
        (this.dot, this.isWaiting) = (dot, isWaiting);

    public static void Add(Button button, Func<bool> isWaiting)
    {
        var dot = button.GameObject.AddPiece(
            "reminder",
            new(20),
            new Badge(BadgeShape.Pill, Skin.Berry, OnPaper: true)
        );
        dot.At(Anchor.Top, 24, 10).GameObject.SetActive(false);
        // Sits on the button and not on the dot, which would get no frames while it is switched
        // off.
        button.GameObject.Add(new Reminder(dot.GameObject, isWaiting));
    }

    /// <summary>
    /// Makes the first frame after switching on ask at once.
    /// </summary>
    protected override void OnEnabled() => nextLook = 0;

    protected override void OnFrame()
    {
        if (Clock.RealTime < nextLook)
            return;
        nextLook = Clock.RealTime + SecondsBetweenLooks;
        dot.SetActive(isWaiting());
    }
}
