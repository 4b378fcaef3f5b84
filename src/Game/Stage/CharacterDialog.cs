using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>What a portrait of a talk says about itself, for whoever draws it.</summary>
public sealed class CharacterDialog : Component
{
    /// <summary>Where it stands.</summary>
    public string dialogue_pos = "";
}
