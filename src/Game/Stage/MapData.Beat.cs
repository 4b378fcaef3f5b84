/*
 * Lists, one after the other, the objects that get the beat: the main singers first, then their
 * companions, the stage, the extra objects and the lights, and the girlfriend's side last. Entries
 * can be null, so a caller has to check.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Stage;

/// <summary>What moves with the music.</summary>
public partial class MapData
{
    /// <summary>What moves on the beat, besides the characters.</summary>
    public List<GameObject> listTick = [];

    /// <summary>Everybody and everything that hears the beats.</summary>
    internal IEnumerable<GameObject?> Dancers()
    {
        yield return myPlayer?.GameObject;
        yield return opPlayer?.GameObject;
        foreach (var one in Others(myPlayers, myPlayer))
            yield return one;
        foreach (var one in Others(opPlayers, opPlayer))
            yield return one;
        yield return GameObject;
        foreach (var one in listTick)
            yield return one;
        foreach (var light in GameObject.AllInChildren<TownLight>())
            yield return light.GameObject;
        // Where she is herself the opponent, she was already given above and would hear each beat
        // twice.
        if (girlFriendPlayer?.GameObject != opPlayer?.GameObject)
            yield return girlFriendPlayer?.GameObject;
        foreach (var one in Others(girlFriendPlayers, girlFriendPlayer))
            yield return one;
    }

    /// <summary>
    /// Leaves out the main character, whom Dancers yields on its own.
    /// </summary>
    private static IEnumerable<GameObject> Others(List<Character> side, Character? main) =>
        side.Where(one => one.Exists() && one != main).Select(one => one.GameObject);
}
