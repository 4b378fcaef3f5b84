using Lanternfall.Engine.Storage;
using Lanternfall.Game.Chart;

namespace Lanternfall.Game.Notes;

/// <summary>Where the events of a song come from.</summary>
public partial class DataEventHandler
{
    /// <summary>Takes one file for both kinds of event files.</summary>
    [Promised]
    public void SetData(TextAsset file) => asset = eventJsonV2 = file;

    /// <summary>Makes the list anew from the items of the stage. Those without a time come first.</summary>
    public void ExportNoteEventData() =>
        listNoteEventsDataRuntime = [
            .. listNoteEvents.SelectMany(ExportNoteEventItem).OrderBy(one => one.startTime),
        ];

    /// <summary>Adds the events of the files and of the script.</summary>
    public void ExportNoteEventDataFromJson()
    {
        var events = listNoteEventsDataRuntime;
        if (asset != null)
            events.AddRange(NoteEventFiles.ReadV1(asset.Text, isConvertEventV1ToV2));
        if (eventJsonV2 != null)
            events.AddRange(NoteEventFiles.ReadV2(eventJsonV2.Text));
        if (eventLua == null)
            return;
        var script = LuaEventScriptConverter.RewriteStepConditions(eventLua.Text);
        events.AddRange(LuaEventScriptConverter.ConvertStepBlocks(script));
        events.AddRange(LuaEventScriptConverter.ConvertBlocks(script, isBeat: true));
    }

    private static IEnumerable<NoteEventData> ExportNoteEventItem(NoteEventItem item)
    {
        return
        [
            .. item.startTimes.Select(time => At(time)),
            .. item.curSteps.Select(step => At(step: step)),
            .. item.curBeats.Select(beat => At(beat: beat)),
        ];

        NoteEventData At(
            float time = NoteEventData.Unset,
            int step = NoteEventData.Unset,
            int beat = NoteEventData.Unset
        ) =>
            new(
                item.noteID,
                item.noteTag,
                item.eventName,
                item.eventData1,
                item.eventData2,
                item.eventData3,
                time,
                item.mustHitSection,
                step,
                beat
            );
    }
}
