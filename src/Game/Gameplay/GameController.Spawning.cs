using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>Turns notes of the chart into boxes on the lanes.</summary>
public partial class GameController
{
    internal ObjectPool? boxSquarePool;
    internal ObjectPool? boxSquareLongPool;

    /// <summary>By the notes' tag, with "-long" behind it for held ones.</summary>
    internal readonly Dictionary<string, ObjectPool> specialBoxPoolHash = [];

    /// <summary>Notes of the chart that were taken, whether they got a box or not.</summary>
    internal int generatedNoteCount;
    internal float lastPlayerNoteTime = -10;
    internal float lastPlayerNoteEndTime = -10;
    internal float[] laneLastNoteTimes = [-10, -10, -10, -10];
    internal float[] laneLastNoteLengths = [-10, -10, -10, -10];
    internal readonly Dictionary<string, float> lastSpecialNoteTimes = [];
    internal BoxBase?[] laneLastBoxes = new BoxBase?[4];
    internal BoxBase? lastSpawnedBox;
    internal Transform? lastSpawnedBoxTransform;

    /// <summary>Notes of the player that are closer together do not come. In seconds.</summary>
    internal float minTimeBetweenTwoNote;

    /// <inheritdoc cref="minTimeBetweenTwoNote"/>
    internal float minTimeBetweenTwoSpecialNote;

    /// <param name="mirror">Every note comes on the other side too.</param>
    public virtual void GenerateNextNotes(bool mirror) { }

    public virtual BoxBase SpawnBox(
        BoxBaseData note,
        float startTime,
        float length,
        float size,
        bool isPlayer,
        int noteId,
        bool isStackedOnLast,
        bool isShown,
        string noteTag,
        int midi
    ) => new();

    public virtual GameObject GetBoxFromPool(
        float length,
        int noteId,
        string noteTag,
        bool isPlayer
    ) => boxSquareTemplate;

    public ObjectPool GetBoxPool(string noteTag, bool isLong) => new();
}
