using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Stage;

/// <summary>What a song's stage brings with it.</summary>
public partial class MapData : Component
{
    /// <summary>The song's charts by difficulty.</summary>
    public List<TextAsset> noteDatas = [];

    /// <summary>A chart of notes that are sung from samples.</summary>
    public TextAsset? voiceData;

    /// <summary>How many beats around a note its voice notes may lie; not above 0 for the configured values.</summary>
    public float voiceBpmDeltaBefore = -1;

    /// <inheritdoc cref="voiceBpmDeltaBefore"/>
    public float voiceBpmDeltaAfter = -1;

    /// <summary>The longest voice note, in beats.</summary>
    public float voiceBpmMaxTime = 2;
    public NoteMappingData? noteMappingData;

    /// <summary>Shows the stages of many packs in turn, in place of this one.</summary>
    public AllModLoader? allModLoader;

    public float VoiceBpmBefore =>
        voiceBpmDeltaBefore > 0 ? voiceBpmDeltaBefore : GameConfig.VOICE_BPM_BEFORE;
    public float VoiceBpmAfter =>
        voiceBpmDeltaAfter > 0 ? voiceBpmDeltaAfter : GameConfig.VOICE_BPM_AFTER;

    /// <summary>In milliseconds.</summary>
    public float DataOffsetTime => noteMappingData?.dataOffsetTime ?? 0;
}
