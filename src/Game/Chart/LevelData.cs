using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Chart;

/// <summary>The chart of one song at one difficulty, as it is played. Times are in seconds.</summary>
public partial class LevelData : Component
{
    private const int UsualBpm = 120;

    /// <summary>How many notes each section or segment of the chart has, for developers.</summary>
    public List<int> listSegments = [];

    /// <summary>The play list: the notes in the order of their times. Everything that plays reads this one.</summary>
    public List<BoxBaseData> boxes = [];

    /// <summary>The notes as the chart has them, each at the same place as its copy in <see cref="boxes"/>.</summary>
    public List<BoxBaseData> boxesOriginal = [];

    /// <summary>Added to the speed at which the notes travel, in world units a second.</summary>
    public float offsetSpeed;

    /// <summary>The shortest long note of an old chart; 0 for others.</summary>
    public int minLength;
    public int numNote;
    public int bpm;
    public float startTime;
    public float endTime;

    /// <summary>The middle pitch of the voice notes of the player and of the opponent.</summary>
    public int averageBfMidi;

    /// <inheritdoc cref="averageBfMidi"/>
    public int averageOpMidi;

    /// <summary>The file of a chart in the section format; none for an old chart.</summary>
    public LevelSong? level;
    public MapData? mapData;

    /// <summary>The place in <see cref="boxes"/> of the note that <see cref="GetNextNote"/> gave last.</summary>
    public int lastNoteIndex = -1;

    /// <summary>The tempos, in the order of their times.</summary>
    public List<BPMInfo> listBPMChanged = [];

    /// <summary>Only old charts name their song and its singer.</summary>
    public string songName = "";

    /// <inheritdoc cref="songName"/>
    public string singer = "";

    /// <summary>Where the chart of a cloud song lies on the device.</summary>
    public string absoluteFilePath = "";
    public CloudSong? cloudSong;
    public string songId = "";

    public float TimePerBeat => 60f / PlayedBpm;

    /// <summary>Old charts may say that they have no tempo. They are danced to all the same.</summary>
    public int PlayedBpm => bpm < 1 ? UsualBpm : bpm;
}
