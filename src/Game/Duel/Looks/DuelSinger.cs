using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Duel;

/// <summary>Lets a singer of the stage, which nobody sees, shine faintly through the paper of his player's lanes.</summary>
internal sealed class DuelSinger : Component
{
    /// <summary>Over the papers, under the hit line.</summary>
    private const int Order = 2;
    private const float Size = 1.35f;

    /// <summary>Where he stands, from the middle of the screen: his head is towards it, or else his feet.</summary>
    private const float Feet = 3.3f;
    private const float FeetInMiddle = 0.8f;

    public required SpriteRenderer singer;
    public required SpriteRenderer shadow;

    public static void Add(GameObject parent, SpriteRenderer singer, bool isUpper, bool isTurned)
    {
        var place = new GameObject("singer", parent);
        float up = isTurned ? Feet : FeetInMiddle;
        place.Transform.LocalPosition = new(0, isUpper ? up : -Feet);
        place.Transform.LocalRotation = isTurned ? 180 : 0;
        place.Transform.LocalScale = new(Size);
        var shadow = place.Add(
            new SpriteRenderer { sortingOrder = Order, color = new(0.75f, 0.7f, 1, 0.34f) }
        );
        place.Add(new DuelSinger { singer = singer, shadow = shadow });
    }

    protected override void OnLateFrame()
    {
        if (singer.Exists())
            shadow.sprite = singer.sprite;
    }
}
