using Lanternfall.Engine;

namespace Lanternfall.Game.Chart;

/// <summary>The rules of <see cref="AutoEvent"/> that belong together. The running game carries them and no more.</summary>
[Promised]
public sealed class AutoEventMapping : Asset
{
    public List<AutoEvent> autoEvents = [];
    public NoteEventItem tempNoteEventItem = new();
    public List<NoteEventItem> tempNoteEventItems = [];

    /// <summary>Where the rules are explained.</summary>
    public string link = "";
}

/// <summary>A rule for those who make stages: events of this name become these items.</summary>
public sealed class AutoEvent
{
    public string eventName = "";
    public List<NoteEventItem> mappingEventItems = [];
    public int filterConditionType1;
    public string filterEventData1 = "";
    public int filterConditionType2;
    public string filterEventData2 = "";
    public int filterConditionType3;
    public string filterEventData3 = "";
}
