using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>A sequence that an <see cref="ImageAnimate"/> plays by its name.</summary>
public sealed class ImageAnimateData
{
    public string name = "";
    public Sprite?[] spriteList = [];
}

public sealed class SpriteListData
{
    public Sprite?[] sprites = [];
}

/// <summary>How the parts of a note move: a sequence for each lane, for the player and for the opponent.</summary>
public sealed class NoteSpriteList : Component
{
    public List<SpriteListData> iconSpriteList = [];
    public List<SpriteListData> iconSpriteListOpponent = [];

    /// <summary>The line of a long note.</summary>
    public List<SpriteListData> lineSpriteList = [];
    public List<SpriteListData> lineSpriteListOpponent = [];

    /// <summary>The end of that line.</summary>
    public List<SpriteListData> lineEndSpriteList = [];
    public List<SpriteListData> lineEndSpriteListOpponent = [];
}

/// <summary>What a note theme is made of.</summary>
public sealed class NoteThemeData : Component
{
    public GameObject? tapArea;
    public GameObject? shortNote;
    public GameObject? longNote;
}
