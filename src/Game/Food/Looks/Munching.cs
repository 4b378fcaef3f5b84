/*
 * Each time the component is enabled, OnEnabled starts Eat, which opens and closes the character's
 * mouth in turn and ends on a happy pose.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Food;

/// <summary>Three bites and a smile, whenever it is switched on.</summary>
internal sealed class Munching : Component
{
    private const int Bites = 3;
    private const float BiteTime = 0.14f;
    private const string Open = "Sing2";
    private const string Closed = "Sing1";
    private const string Happy = "Hey";

    public required Character eater;

    protected override void OnEnabled() => StartRoutine(Eat());

    private IEnumerator Eat()
    {
        var poses = eater.Get<Animator>()!;
        // A bite waits twice for 0.14 seconds, so the smile comes after about 0.84. The sound
        // falls on the moment when the mouth closes.
        for (int bite = 0; bite < Bites; bite++)
        {
            poses.Play(Open, 0.3f);
            yield return Wait.Seconds(BiteTime);
            AudioManager2.Instance.PlaySFX("munch");
            poses.Play(Closed, 0.3f);
            yield return Wait.Seconds(BiteTime);
        }
        poses.Play(Happy);
    }
}
