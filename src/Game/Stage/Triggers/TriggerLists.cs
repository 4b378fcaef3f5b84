/*
 * Fires the triggers of an array in order, passing over empty places.
 */
namespace Lanternfall.Game.Stage;

internal static class TriggerLists
{
    public static void TriggerAll(this DoTrigger?[] triggers)
    {
        foreach (var trigger in triggers)
            trigger?.Trigger();
    }
}
