/*
 * Goes through the listed objects once, on the first frame, and logs an error for each of four
 * references of their Character that is null; it changes nothing on them.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Stage;

/// <summary>Writes into the debug log what characters lack.</summary>
public sealed class CharacterDataUnitTest : Component
{
    /// <summary>Stands in for others until they are loaded, and needs nothing of its own.</summary>
    private const string Default = "default-";

    public List<GameObject> listCharacters = [];

    public void CheckCharacter(GameObject one)
    {
        // Matches anywhere in the name and by case, so "default-op" is skipped before even the
        // START line.
        if (one.Name.Contains(Default))
            return;
        DebugLog.Log("START Checking character " + one.Name);
        if (one.Get<Character>() is not { } character)
        {
            DebugLog.LogError(one.Name + " :: thieu class Character");
            return;
        }
        Check(character.idleClip, nameof(character.idleClip));
        Check(character.iconDie, nameof(character.iconDie));
        Check(character.icon, nameof(character.icon));
        Check(character.animator, nameof(character.animator));

        void Check(object? part, string name)
        {
            // As an object it is compared by reference, so only null itself is reported.
            if (part == null)
                DebugLog.LogError($"{one.Name} :: Character thieu {name}");
        }
    }

    protected override void OnFirstFrame() => listCharacters.ForEach(CheckCharacter);
}
