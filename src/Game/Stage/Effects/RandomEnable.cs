using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Stage;

/// <summary>Shows one of several objects, another one each time.</summary>
public sealed class RandomEnable : Component, IClipTarget
{
    private static readonly ClipCalls<RandomEnable> Calls = new ClipCalls<RandomEnable>()
        .On(nameof(RandomEnableObject), static one => one.RandomEnableObject())
        .On(nameof(RandomEnableObjectDelay), static one => one.RandomEnableObjectDelay());

    public GameObject[] objects = [];

    /// <summary>Seconds for each of them; none for one without an entry.</summary>
    public float[] timeDelays = [];

    ClipCalls IClipTarget.ClipCalls => Calls;

    public void RandomEnableObject() => HideOthers()?.SetActive(true);

    /// <summary>The others go at once; the chosen one comes after its time.</summary>
    public void RandomEnableObjectDelay()
    {
        if (HideOthers() is { } chosen)
            StartRoutine(
                CoroutineUtils.WaitAndCall(
                    timeDelays.ElementAtOrDefault(Array.IndexOf(objects, chosen)),
                    () => chosen.SetActive(true)
                )
            );
    }

    private GameObject? HideOthers()
    {
        if (objects.Length == 0)
            return null;
        var chosen = objects[World.Random.Next(objects.Length)];
        foreach (var other in objects)
            if (other != chosen)
                other.SetActive(false);
        return chosen;
    }
}
