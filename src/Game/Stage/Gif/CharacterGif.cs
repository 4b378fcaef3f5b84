namespace Lanternfall.Game.Stage;

public sealed partial class CharacterGif : Character;
