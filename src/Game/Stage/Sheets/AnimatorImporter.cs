using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Which frames of a sheet belong to which animation: by what their names contain, and what they don't.</summary>
public sealed class MappingKey
{
    public string key = "idle";
    public string notKey = "";

    /// <summary>What the animation is called in the game.</summary>
    public string mappingKey = "";
}

/// <summary>How a drawing program is to make animations from sheets. The game keeps it beside them.</summary>
public sealed class AnimatorImporter
{
    public GameObject? gameOverTemplate;
    public GameObject? noteTemplate;
    public GameObject? noteLongTemplate;
    public GameObject? tapAreaTemplate;
    public GameObject? splashSkinTemplate;

    /// <summary>By the lanes.</summary>
    public string[] characterKeywords = ["left", "right", "up", "down"];
    public MappingKey[] mappingKeys = [];
    public MappingKey[] animatorToCharacterJsonMapping = [];
    public string idleStateName = "Idle";
    public MappingKey idleXmlFilter = new();
    public bool isKeepOtherAnim = true;
    public bool isStripAnim;

    /// <summary>In frames.</summary>
    public int stripAnimStartOffset;

    /// <inheritdoc cref="stripAnimStartOffset"/>
    public int stripAnimEndOffset;
    public bool isForceImport = true;
    public bool isForceGameOver;
    public bool isUseJsonCutAnim = true;
    public int animationType;
    public bool isForceNoteLong;
    public bool isForceTapArea;
    public bool isUseImage;
    public int maxIdensityImage = 120;
    public int maxIdensityImageOff = 90;
    public bool createAtlas = true;
    public int sortLayerForAnimation = 20;
}
