namespace Lanternfall.Game.Stage;

/// <summary>Both a role and a place on the stage.</summary>
public enum CharacterType
{
    Boyfriend,
    Opponent,
    Girlfriend,
}
