using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// Lets the clips of a stage act on the running game. A clip calls an operation by its name and brings at most one
/// argument; the same name may do another thing with another kind of argument. Texts are read as <see cref="Stage.TextFields"/>.
/// Without a running game, with a bad text or with nothing at a path, nothing happens.
/// </summary>
public sealed class AnimationTool : Component, IClipTarget
{
    private static readonly ClipCalls<AnimationTool> Calls = new ClipCalls<AnimationTool>()
        .AddCameraHooks()
        .AddFocusHooks()
        .AddLaneHooks()
        .AddHealthHooks()
        .AddDamageHooks()
        .AddCharacterHooks()
        .AddStageHooks()
        .AddFlowHooks()
        .AddSoundHooks()
        .AddPlaceHooks();

    ClipCalls IClipTarget.ClipCalls => Calls;
}
