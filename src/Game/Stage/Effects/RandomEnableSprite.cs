/*
 * Gives a renderer a random sprite out of a list, either at once or after a wait that belongs to
 * the chosen sprite. Clips reach both ways through Calls. Each draw is independent, so the same
 * sprite may come twice running.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Stage;

/// <summary>Shows one of several sprites, another one each time.</summary>
public sealed class RandomEnableSprite : Component, IClipTarget
{
    private static readonly ClipCalls<RandomEnableSprite> Calls =
        new ClipCalls<RandomEnableSprite>()
            .On(nameof(RandomEnableSpriteInstant), static one => one.RandomEnableSpriteInstant())
            .On(
                nameof(RandomEnableSpriteWithDelay),
                static one => one.RandomEnableSpriteWithDelay()
            );

    public Sprite[] sprites = [];

    /// <summary>Seconds for each of them; none for one without an entry.</summary>
    public float[] timeDelays = [];
    public SpriteRenderer? spriteRenderer;

    ClipCalls IClipTarget.ClipCalls => Calls;

    public void RandomEnableSpriteInstant()
    {
        if (HasSprites)
            Show(sprites[World.Random.Next(sprites.Length)]);
    }

    /// <summary>Meanwhile there is none.</summary>
    public void RandomEnableSpriteWithDelay()
    {
        if (!HasSprites)
            return;
        // Drawn before the wait, because the index also picks the delay: with delays [0.5, 1],
        // index 1 waits 1 second and index 2, past the end, waits 0.
        int chosen = World.Random.Next(sprites.Length);
        Show(null);
        StartRoutine(
            CoroutineUtils.WaitAndCall(
                timeDelays.ElementAtOrDefault(chosen),
                () => Show(sprites[chosen])
            )
        );
    }

    /// <summary>
    /// Reading it logs a warning while the list is empty.
    /// </summary>
    private bool HasSprites
    {
        get
        {
            if (sprites.Length == 0)
                Log.Warning("Danh sách sprites trống! Hãy thêm sprites vào trong Inspector.");
            return sprites.Length > 0;
        }
    }

    /// <summary>
    /// Null takes the picture away. The renderer is checked at each call, as it may have gone
    /// during the wait.
    /// </summary>
    private void Show(Sprite? sprite)
    {
        if (spriteRenderer.Exists())
            spriteRenderer.sprite = sprite;
    }
}
