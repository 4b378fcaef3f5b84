/*
 * Asks a list of conditions and switches a list of objects on or off with the one result. Its own
 * enabling and animation clips both lead to UpdateObjectEnable, which switches at once or after
 * the delay. Nothing asks again in between, so a later change of a condition shows only at the
 * next call.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Shows objects while all conditions hold. It asks whenever it appears itself.</summary>
public sealed class ObjectEnableManager : Component, IClipTarget
{
    private static readonly ClipCalls<ObjectEnableManager> Calls =
        new ClipCalls<ObjectEnableManager>().On(
            nameof(UpdateObjectEnable),
            static one => one.UpdateObjectEnable()
        );

    public List<BaseObjectEnableCondition> objectEnables = [];

    /// <summary>Its own object where none is named.</summary>
    public List<GameObject> listObject = [];

    /// <summary>In seconds.</summary>
    public float delay;

    ClipCalls IClipTarget.ClipCalls => Calls;

    public void UpdateObjectEnable()
    {
        if (delay > 0)
            StartRoutine(SwitchLater());
        else
            Switch();
    }

    protected override void OnEnabled()
    {
        if (listObject.Count == 0)
            listObject = [GameObject];
        UpdateObjectEnable();
    }

    private IEnumerator SwitchLater()
    {
        // The conditions are asked after the wait, so what holds at its end counts.
        yield return Wait.Seconds(delay);
        Switch();
    }

    private void Switch()
    {
        // Without any conditions this is true, and the objects are shown.
        bool isShown = objectEnables.TrueForAll(condition => condition.Holds());
        listObject.ForEach(one => one.SetActive(isShown));
    }
}
