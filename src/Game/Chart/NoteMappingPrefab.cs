using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;

namespace Lanternfall.Game.Chart;

/// <summary>How some notes look on a stage. The side is a number of <see cref="NoteSide"/>.</summary>
public sealed class NoteMappingPrefab
{
    /// <summary>The notes that are meant; <see cref="NoteMappingData.ID_FOR_ALL_NOTE"/> for all.</summary>
    public int id;
    public string tag = "";

    /// <summary>For single notes.</summary>
    public Template? prefab;
    public Template? prefabLong;

    /// <summary>Long notes look like single ones.</summary>
    public bool isShortNoteOnly;
    public int noteType;

    public GameObject? GetTemplate(bool isLong) =>
        (isShortNoteOnly || !isLong ? prefab : prefabLong)?.Object;
}
