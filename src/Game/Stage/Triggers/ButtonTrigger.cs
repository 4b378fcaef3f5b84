using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Fires with a key, to try things out.</summary>
public sealed class ButtonTrigger : Component
{
    public DoTrigger?[] listTrigger = [];
    public Key key = Key.A;

    protected override void OnFrame()
    {
        if (World.Input.Keys.WasPressed(key))
            listTrigger.TriggerAll();
    }
}
