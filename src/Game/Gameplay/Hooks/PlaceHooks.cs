/*
 * Registers two calls that place or turn the animated object at random. Draw reads both bounds
 * from the text and picks a value between them; the callers then use only the parts that matter on
 * a flat stage. Text that lacks either bound leaves the object as it was.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// Puts the animated object itself anywhere between two points or angles, each written as three numbers with commas.
/// </summary>
internal static class PlaceHooks
{
    public static ClipCalls<AnimationTool> AddPlaceHooks(this ClipCalls<AnimationTool> calls) =>
        calls
            .OnText("RandomPosition", static (tool, text) => MoveAnywhere(tool, text))
            .OnText("RandomRotation", static (tool, text) => TurnAnywhere(tool, text));

    private static void MoveAnywhere(AnimationTool tool, string text)
    {
        if (Draw(tool, text) is { } point)
            tool.Transform.Position = new Vector2(point.X, point.Y);
    }

    /// <summary>
    /// Only Z turns the object, yet both triples must be complete.
    /// </summary>
    private static void TurnAnywhere(AnimationTool tool, string text)
    {
        if (Draw(tool, text) is { } angles)
            tool.Transform.Rotation = angles.Z;
    }

    private static Vector3? Draw(AnimationTool tool, string text)
    {
        var fields = new TextFields(text);
        if (!fields.TryTriple(0, out var least) || !fields.TryTriple(1, out var most))
            return null;
        var chance = tool.World.Random;
        // Each axis draws its own share, so points fill the whole box and not just its diagonal.
        // From 0 to 10, a share of 0.25 gives 2.5.
        var share = new Vector3(chance.NextSingle(), chance.NextSingle(), chance.NextSingle());
        return least + (most - least) * share;
    }
}
