/*
 * Passes its own state on to one list of objects and the opposite to another; Show and Hide only
 * switch its own object, and the callbacks do the rest.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Shows some objects while it is switched on itself, and others while it is not.</summary>
public sealed class ObjectDisplayController : Component, IClipTarget
{
    private static readonly ClipCalls<ObjectDisplayController> Calls =
        new ClipCalls<ObjectDisplayController>()
            .On(nameof(Show), static one => one.Show())
            .On(nameof(Hide), static one => one.Hide());

    public List<GameObject> listObjectsEnable = [];
    public List<GameObject> listObjectsDisable = [];

    ClipCalls IClipTarget.ClipCalls => Calls;

    public void Show() => GameObject.SetActive(true);

    public void Hide() => GameObject.SetActive(false);

    protected override void OnEnabled() => Switch(true);

    protected override void OnDisabled() => Switch(false);

    private void Switch(bool isOn)
    {
        listObjectsEnable.ForEach(one => one.SetActive(isOn));
        // Runs second, so an object in both lists ends up inactive when this is enabled and active
        // when it is disabled.
        listObjectsDisable.ForEach(one => one.SetActive(!isOn));
    }
}
