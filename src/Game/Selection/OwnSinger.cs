using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Selection;

/// <summary>Lets whomever the player has chosen to sing take the place of the usual singer in a picture.</summary>
internal sealed class OwnSinger : Component
{
    public required Dancer usual;

    private Character? chosen;
    private Dancer? guest;

    /// <summary>The choice may have changed while the picture was out of sight.</summary>
    protected override void OnEnabled()
    {
        var own = CustomObjectCacheManager.Instance.boyfriend?.Get<Character>();
        if (own == chosen)
            return;
        chosen = own;
        guest?.GameObject.Destroy();
        guest = own == null ? null : Invite(own);
        usual.GameObject.SetActive(own == null);
    }

    private Dancer Invite(Character singer)
    {
        var place = usual.Transform.Rectangle!;
        var dancer = Dancer.Add(usual.GameObject.Parent!, singer, 1, usual.beat);
        dancer.GameObject.SiblingIndex = usual.GameObject.SiblingIndex;
        dancer.Transform.Rectangle!.Place(place.AnchorMin, place.AnchoredPosition, default);
        // Rivals are drawn for the other side.
        dancer.Transform.LocalScale =
            place.Transform.LocalScale * new Vector2(singer.isBoyfriendTemplate ? 1 : -1, 1);
        dancer.StartRoutine(dancer.Complete());
        return dancer;
    }
}
