/*
 * Holds while the screen's present orientation is in the list, so an empty list never holds.
 */
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

public sealed class ObjectEnableByScreenOrientation : BaseObjectEnableCondition
{
    public List<ScreenOrientation> screenOrientationAvaiables = [];

    public override bool Holds() => screenOrientationAvaiables.Contains(World.Screen.Orientation);
}
