using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Takes over the look and the settings of another character.</summary>
public partial class Character
{
    /// <summary>The other one is not needed any more afterwards.</summary>
    internal void Become(Character other)
    {
        var poses = other.animator?.Animation;
        Copier.CopyFields(other, this);
        SetFootTransform(other.footTranform);
        KeepFocusPoint(other);
        LoadSpriteRenderer();
        animator = Get<Animator>();
        ChangeAnimator(poses);
    }

    private void KeepFocusPoint(Character other)
    {
        if (GetFocusTransform() is { } point && point.GameObject.Parent == other.GameObject)
            point.GameObject.SetParent(GameObject, keepWorld: false);
    }
}
