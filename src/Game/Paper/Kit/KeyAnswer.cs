using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>On a question: when it has settled, whoever opened it by a key sees what Enter answers.</summary>
internal sealed class KeyAnswer : Component
{
    private const float Seconds = 0.3f;

    protected override void OnEnabled() =>
        World.Tweens.Call(Seconds, World.Presses.Cursor.ShowAnswer).Unscaled().Tagged(this);

    protected override void OnDisabled() => World.Tweens.Kill(this);
}
