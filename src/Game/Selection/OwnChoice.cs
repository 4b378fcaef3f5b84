using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Selection;

/// <summary>Lets whomever the player has chosen take the place of the usual singer or drummer in a picture.</summary>
internal sealed class OwnChoice : Component
{
    public required Dancer usual;
    public bool isDrummer;

    /// <summary>Comes while the usual one is on stage already: as the player's own singer.</summary>
    public GameObject? understudy;

    private Character? chosen;
    private Dancer? guest;

    /// <summary>Who is in the picture.</summary>
    public Dancer Present => guest ?? usual;

    /// <summary>The choice may have changed while the picture was out of sight.</summary>
    protected override void OnEnabled()
    {
        var own = Chosen(isDrummer ? SkinKinds.Drummers : SkinKinds.Singers);
        bool isSinging =
            own == null
            && understudy != null
            && Chosen(SkinKinds.Singers)?.GameObject.Name == usual.GameObject.Name;
        understudy?.SetActive(isSinging);
        usual.GameObject.SetActive(own == null && !isSinging);
        if (own == chosen)
            return;
        chosen = own;
        guest?.GameObject.Destroy();
        guest = own == null ? null : Invite(own);
    }

    private static Character? Chosen(SkinKind kind) =>
        CustomObjectCacheManager.Instance[kind]?.Get<Character>();

    private Dancer Invite(Character character)
    {
        var place = usual.Transform.Rectangle!;
        var dancer = Dancer.Add(usual.GameObject.Parent!, character, 1, usual.beat);
        dancer.GameObject.SiblingIndex = usual.GameObject.SiblingIndex;
        dancer.Transform.Rectangle!.Place(place.AnchorMin, place.AnchoredPosition, default);
        // Rivals are drawn for the other side.
        bool isTurned = !isDrummer && !character.isBoyfriendTemplate;
        dancer.Transform.LocalScale =
            place.Transform.LocalScale * new Vector2(isTurned ? -1 : 1, 1);
        dancer.StartRoutine(dancer.Complete());
        return dancer;
    }
}
