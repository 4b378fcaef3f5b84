using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Stage;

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

    public required Character singer;
    private (SpriteRenderer Part, SpriteRenderer Shadow)[] parts = [];

    public static void Add(GameObject parent, Character singer, bool isUpper, bool isTurned)
    {
        var place = new GameObject("singer", parent);
        float up = isTurned ? Feet : FeetInMiddle;
        place.Transform.LocalPosition = new(0, isUpper ? up : -Feet);
        place.Transform.LocalRotation = isTurned ? 180 : 0;
        place.Transform.LocalScale = new(Size);
        place.Add(
            new DuelSinger
            {
                singer = singer,
                parts = [.. PartPlace.PartsOf(singer).Select(part => (part, AddShadow(place)))],
            }
        );
    }

    protected override void OnLateFrame()
    {
        if (!singer.Exists())
            return;
        foreach (var (part, shadow) in parts)
        {
            var place = PartPlace.Of(part, singer);
            shadow.sprite = part.GameObject.IsActive ? part.sprite : null;
            shadow.Transform.LocalPosition = place.Position;
            shadow.Transform.LocalRotation = place.Rotation;
            shadow.Transform.LocalScale = place.Scale;
        }
    }

    private static SpriteRenderer AddShadow(GameObject place) =>
        new GameObject("shadow", place).Add(
            new SpriteRenderer { sortingOrder = Order, color = new(0.75f, 0.7f, 1, 0.34f) }
        );
}
