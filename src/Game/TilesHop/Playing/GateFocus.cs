/*
 * Slides the background until the singer's feet lie at the origin, or back to its local zero when
 * there is no singer or the focus is locked.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.TilesHop;

/// <summary>Whoever sings is seen in the gate, from his feet up, and nothing else ever is.</summary>
internal sealed class GateFocus(GameController game) : StageFocus(game)
{
    public override void TurnTo(Character? character)
    {
        if (!Game.background.Exists())
            return;
        Singer = character;
        Game.World.Tweens.Kill(Game.background);
        var background = Game.background.Transform;
        if (!character.Exists() || IsLocked)
        {
            background.LocalMoveTo(default, UsualMoveTime);
            return;
        }
        var point = character.GetCenterPosition() with { Y = character.GetFootPosition().Y };
        // Taken from where both are now, so it also holds in mid-move: a background at x 2 with
        // the singer at x 5 goes to -3.
        background.MoveTo(background.Position - point, UsualMoveTime);
    }

    public override void Follow(GameObject one) { }
}
