namespace Lanternfall.Game.Chart;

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
