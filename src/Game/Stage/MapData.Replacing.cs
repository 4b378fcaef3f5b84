using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Stage;

/// <summary>Characters that were loaded come in the place of those of the stage.</summary>
public partial class MapData
{
    /// <summary>Whether another character's look can move into its object: it is made of sprites right below it.</summary>
    public bool IsValidCharacterFormat(Character character)
    {
        if (
            character is not (SkeletalCharacter or CharacterGif)
            && FirstSprite(character)?.GameObject.Parent == character.GameObject
        )
            return true;
        DebugLog.LogError("Character invalid format :: " + character.GameObject.Name);
        return false;
    }

    /// <summary>Puts a loaded character in the place of one of the stage.</summary>
    /// <returns>The character that now stands there. The other one is gone.</returns>
    public Character ChangeCharacterInfo(
        Character current,
        Character replacement,
        CharacterType position
    )
    {
        var (tag, tags) = (current.tag, current.tags);
        var focus = current.GetFocusTransform();
        bool isSimple = IsValidCharacterFormat(current) && IsValidCharacterFormat(replacement);
        var changed = isSimple
            ? MoveInto(current, replacement)
            : TakePlace(current, replacement, position);
        changed.SetSwapDirection(position);
        (changed.tag, changed.tags) = (tag, tags);
        // Only the stage knows how far it can move before its scenery ends.
        if (changed.GetFocusTransform() == null)
            changed.SetFocusTransform(focus);
        return changed;
    }

    private static SpriteRenderer? FirstSprite(Character character) =>
        character.GameObject.InChildren<SpriteRenderer>(includeInactive: true);

    private static int Facing(Character one, Character other) =>
        one.isBoyfriendTemplate == other.isBoyfriendTemplate ? 1 : -1;

    /// <summary>As large as the current one, whatever the art is drawn at, and turned to the same side.</summary>
    private static Vector2 ScaleFor(Character current, Character replacement)
    {
        float ratio = replacement.characterSelectionScale / current.characterSelectionScale;
        return current.Transform.LocalScale * ratio * new Vector2(Facing(current, replacement), 1);
    }

    /// <summary>The replacement's look moves into the stage's own object.</summary>
    private static Character MoveInto(Character current, Character replacement)
    {
        var parent = current.GameObject.Parent;
        // The foot must stay on the ground while the size changes.
        current.footTranform?.GameObject.SetParent(parent);
        FirstSprite(current)!.GameObject.Name = FirstSprite(replacement)!.GameObject.Name;
        current.Transform.LocalScale = ScaleFor(current, replacement);
        replacement.GameObject.SetParent(parent);
        replacement.Transform.LocalScale = current.Transform.LocalScale;
        current.footTranform?.GameObject.SetParent(current.GameObject);
        replacement.SetPosition(current);
        current.Transform.Position = replacement.Transform.Position;
        current.Become(replacement);
        replacement.GameObject.DestroyNow();
        return current;
    }

    /// <summary>The replacement's object comes in place of the stage's own.</summary>
    private Character TakePlace(Character current, Character replacement, CharacterType position)
    {
        replacement.GameObject.SetParent(current.GameObject.Parent);
        // The stage may have its camera already.
        foreach (var part in replacement.GameObject.Tree())
            part.Layer = current.GameObject.Layer;
        replacement.Transform.LocalScale = ScaleFor(current, replacement);
        replacement.SetPosition(current);
        replacement.SetSortingOrder(current.GetSortingOrder());
        replacement.GameObject.Name = current.GameObject.Name;
        replacement.GameObject.SetActive(true);
        var others = SetMain(replacement, position);
        others.Remove(current);
        current.GameObject.DestroyNow();
        others.Add(replacement);
        return replacement;
    }

    /// <returns>Everybody of that side.</returns>
    private List<Character> SetMain(Character character, CharacterType position)
    {
        switch (position)
        {
            case CharacterType.Girlfriend:
                girlFriendPlayer = character;
                return girlFriendPlayers;
            case CharacterType.Opponent:
                opPlayer = character;
                return opPlayers;
            default:
                myPlayer = character;
                return myPlayers;
        }
    }
}
