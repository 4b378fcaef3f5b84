using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Duel;

/// <summary>Each half of the screen has notes of its own.</summary>
internal sealed class DuelBoxFinder(GameController game) : BoxFinder(game)
{
    private readonly GameController game = game;

    /// <summary>The middle of the screen belongs to the upper half.</summary>
    public static bool IsUpper(Vector2 point) => point.Y >= 0;

    /// <summary>Single notes can be hit until they count as missed.</summary>
    protected override float LatestReach(BoxBase box) =>
        box.Reach + (box.IsLongNote() ? 0 : game.TouchReach);

    protected override bool IsTouchable(Vector2 point, BoxBase box, bool allowTouched) =>
        box.isNoteDownToUp == IsUpper(point)
        && (!box.isTouched || allowTouched && !box.isTouchEnded);
}
