/*
 * Puts another character of the stage in the place of one that sings. Run turns the side into a
 * character type, Find yields the present singer and the others of that side, and Replace shows
 * one object, hides the other and tells the stage. Both names go through
 * Character.GetCharacterName before they are compared.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Has another character of the stage step in for one that sings.</summary>
internal static class CharacterSwap
{
    /// <param name="side">As <see cref="Character.GetCharacterType"/> reads it.</param>
    /// <param name="name">That of the character's object, in any letter case.</param>
    public static void Run(MapData stage, string side, string name)
    {
        var type = Character.GetCharacterType(side);
        name = Character.GetCharacterName(name);
        DebugLog.Log($"Auto Change_Character: {side} to {name} Char type {type}");
        // Ends here when the side has nobody singing, or when the wanted character is already the
        // one, so a repeated event changes nothing.
        if (Find(stage, type) is not (var present, var others) || NameOf(present) == name)
            return;
        // The present singer joins the others, so that a later event can find it by name and bring
        // it back.
        if (!others.Contains(present))
            others.Add(present);
        var next = others.Find(one => NameOf(one) == name);
        if (next == null)
            DebugLog.Log("Can not find character name " + name);
        else
            Replace(stage, type, present, next);
    }

    /// <summary>Who sings on that side, and everybody else of it.</summary>
    private static (Character, List<Character>)? Find(MapData stage, CharacterType type)
    {
        // The == binds tighter than the !=, so this is (type == Boyfriend) != IsSwapped.
        // Unswapped, Boyfriend gives true and Opponent false; swapped, it is the other way round.
        bool isPlayer = type == CharacterType.Boyfriend != MapData.IsSwapped;
        var (present, others) = type switch
        {
            CharacterType.Girlfriend => (stage.girlFriendPlayer, stage.girlFriendPlayers),
            CharacterType.Boyfriend or CharacterType.Opponent => isPlayer
                ? (stage.myPlayer, stage.myPlayers)
                : (stage.opPlayer, stage.opPlayers),
            _ => (null, []),
        };
        return present == null ? null : (present, others);
    }

    private static string NameOf(Character character) =>
        Character.GetCharacterName(character.GameObject.Name);

    private static void Replace(
        MapData stage,
        CharacterType type,
        Character present,
        Character next
    )
    {
        next.GameObject.SetActive(true);
        // A singer that was half faded out is followed by one that is just as faded.
        next.SetAlpha(present.GetAlpha());
        present.GameObject.SetActive(false);
        if (type == CharacterType.Girlfriend)
            stage.ChangeGirlfriendInMap(next.GameObject);
        else if (type == CharacterType.Boyfriend)
            stage.ChangeMyPlayerInMap(next.GameObject);
        else
            stage.ChangeOpPlayerInMap(next.GameObject);
    }
}
