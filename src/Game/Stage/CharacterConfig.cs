using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Sound;

namespace Lanternfall.Game.Stage;

/// <summary>The characters whose voices the player can try out.</summary>
public sealed class CharacterConfig : Asset
{
    public List<CharacterData> characterData = [];
}

public sealed class CharacterData
{
    public string characterID = "";
    public Sprite? characterIcon;

    /// <summary>One for each lane.</summary>
    public List<AudioClip> voices = [];

    /// <summary>The notes at which the voices sound as they were recorded, for songs without their own.</summary>
    public List<int> commonInstOffsets = [];
    public List<CharacterSongData> instOffsets = [];

    /// <summary>The songs that it sings. The first one unlocks it.</summary>
    public List<string> songIds = [];

    public List<int> GetInstOffsets(string songId) =>
        instOffsets.Find(song => song.songId == songId)?.instOffsets ?? commonInstOffsets;
}

public sealed class CharacterSongData
{
    public string songId = "";

    /// <inheritdoc cref="CharacterData.commonInstOffsets"/>
    public List<int> instOffsets = [];
}
