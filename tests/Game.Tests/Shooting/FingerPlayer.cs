using Lanternfall.Driving;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Shooting;

namespace Lanternfall.Game.Tests.Shooting;

/// <summary>Never lifts a finger, and drags the light to whatever comes next, no faster than a player does.</summary>
internal sealed class FingerPlayer(Driver driver, ShottingGameController game)
{
    /// <summary>In widths of the screen a second.</summary>
    private const float Speed = 1.5f;

    private Vector2 finger;

    public void PutDown()
    {
        finger = driver.World.Screen.Size * new Vector2(0.5f, 0.3f);
        driver.World.Input.Touches.Begin(1, finger);
        driver.Frame();
    }

    public void Step()
    {
        float width = driver.World.Screen.Size.X;
        float most = Speed * width / 60;
        if (Next() is { } next)
        {
            // The sight goes twice as far as the finger.
            float way =
                (next.boxPosition.X - game.currentGun!.Aim.X) / (4 * game.mainCamera.size / 2);
            finger.X += Math.Clamp(way * width, -most, most);
            driver.World.Input.Touches.Move(1, finger);
        }
        driver.Frame();
    }

    private BoxBase? Next() =>
        game.notes.Find(note => note is { isTouched: true, isTouchEnded: false })
        ?? game.notes.Where(note => !note.isTouched && !note.isTriggerMissed)
            .MinBy(note => note.boxPosition.Y);
}
