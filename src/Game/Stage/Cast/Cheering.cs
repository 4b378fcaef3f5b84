/*
 * Plays clips on the singer's Animator from a routine that starts with the first frame and has no
 * end of its own.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Lets somebody wave, wave and cheer, again and again.</summary>
internal sealed class Cheering : Component
{
    private const float Pause = 1.1f;

    public required Animator singer;

    protected override void OnFirstFrame() => StartRoutine(Cheer());

    private IEnumerator Cheer()
    {
        for (int i = 0; ; i++)
        {
            // Counted from 0: Hey, Hey, cheer, and over again.
            singer.Play(i % 3 == 2 ? "cheer" : "Hey");
            yield return Wait.Seconds(Pause);
        }
    }
}
