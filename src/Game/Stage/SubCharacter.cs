namespace Lanternfall.Game.Stage;

/// <summary>
/// The shadow of a character, just behind it: it fades in to sing the second note of a chord, and is gone when it has
/// sung.
/// </summary>
public sealed class SubCharacter : Character
{
    /// <summary>Brings it to where its character is now, in the same size and colour.</summary>
    public void CopyProperty(Character source)
    {
        Transform.Position = source.Transform.Position;
        Transform.LocalScale = source.Transform.LocalScale;
        if (color == null)
            return;
        if (source.color is { } tint)
            (color.r, color.g, color.b) = (tint.r, tint.g, tint.b);
        SetColor(color);
    }

    /// <summary>Here it is the topmost part that comes to lie at this order.</summary>
    public override void SetSortingOrder(int order)
    {
        if (spriteRenderers.Count > 0)
            MoveInOrder(order - spriteRenderers.Max(part => part.sortingOrder));
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (IsAtRest)
            SetAlpha(0);
    }

    private bool IsAtRest => Poses.IsResting(animator?.StateName ?? "") || Poses.IsIdling(curAnim);
}
