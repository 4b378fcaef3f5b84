/*
 * Keeps which of the two sides the player sings, shows its name and singer, and derives the foe's
 * side as the other one.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Battles;

/// <summary>Whose part the player sings.</summary>
public sealed class CustomBattleCharacterController : SecretSelector
{
    public Label? characterName;

    /// <summary>Its singers lend their faces.</summary>
    public Song? song;

    private CharacterSide selectedSide;

    /// <summary>
    /// Reads the song's icons at the moment of the call, so a song set later shows its singers only
    /// after another call.
    /// </summary>
    public void ChangeCharacter(CharacterSide side)
    {
        selectedSide = side;
        characterName?.Say(() => side.ToString().Translated());
        ShowPicture(side == CharacterSide.Opponent ? song?.opCharacterIcon : song?.myCharacterIcon);
    }

    public void OnChangeCharacterButtonClicked() => ChangeCharacter(GetFoeCharacter());

    public CharacterSide GetSelectedCharacter() => selectedSide;

    public CharacterSide GetFoeCharacter() =>
        selectedSide == CharacterSide.Boyfriend ? CharacterSide.Opponent : CharacterSide.Boyfriend;
}
