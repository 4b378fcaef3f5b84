/*
 * Checks how events are built: items that act by their name, the readers for both kinds of event
 * file, and data that works out its own start time. Entries that make no sense are expected to
 * vanish without an error.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Tests.Chart;

public sealed class EventTests : GameTest
{
    [Theory]
    [InlineData("Screen Shake", EventTriggerType.Screen_Shake)]
    [InlineData("screen shake", EventTriggerType.None)]
    [InlineData("CHAT", EventTriggerType.Chat_Overlay)]
    [InlineData("Set Cam Zoom ", EventTriggerType.None)]
    [InlineData("Sing", EventTriggerType.None)]
    public void AnItemActsByTheNameOfItsEvent(string name, EventTriggerType type)
    {
        // The type needs the exact name, so a space at the end gives None although eventName comes
        // out trimmed. Missing data becomes an empty text.
        var item = new NoteEventItem(0, "", name, " 1 ", null, "", true, default, 1, 0, -1);
        Assert.Equal(
            (type, "1", "", name.Trim()),
            (item.triggerType, item.mappingEventData1, item.eventData2, item.eventName)
        );
    }

    [Fact]
    public void TimesAreKeptOnceAndInOrder()
    {
        var item = new NoteEventItem();
        // The second 2 and the -1 are dropped, and 0 stays. Among the steps below, 0 is dropped
        // too.
        foreach (float time in new[] { 2, 0, 1.5f, 2, -1 })
            item.AddStartTime(time);
        foreach (int step in new[] { 8, 0, 4, 8 })
            item.AddCurStep(step);
        Assert.Equal("0,1.5,2", item.JoinTimes(item.startTimes));
        Assert.Equal([4, 8], item.curSteps);
    }

    [Fact]
    public void BothKindsOfFileGiveAnEventTheSameTag()
    {
        const string Old = """
            {"song":{"notes":[
              {"sectionNotes":[]},
              {"mustHitSection":true,"sectionNotes":[7,[1500,0,"Add Camera Zoom","0.015",0.03]]}
            ]}}
            """;
        const string New = """
            {"song":{"events":[null,[1500,[["Add Camera Zoom","0.015","0.03","x"],5]],[2000]]}}
            """;
        // The 7 in the old file is skipped, as are null, 5 and the bare 2000 in the new one. 1500
        // ms becomes 1.5 in the tag.
        var old = Assert.Single(NoteEventFiles.ReadV1(Old, hasTagsOfV2: true));
        var read = Assert.Single(NoteEventFiles.ReadV2(New));
        Assert.Equal("1.5 - Add Camera Zoom-0.015-0.03", old.name);
        Assert.Equal((old.name, "\"x\"", -1), (read.name, read.eventData3, read.id));
        Assert.Equal("Add Camera Zoom", NoteEventFiles.ReadV1(Old, hasTagsOfV2: false)[0].tag);
    }

    [Fact]
    public void StepsAndBeatsBecomeTimes()
    {
        // Has to exist before any NoteEventData is made, since the constructor is not given the
        // tempo list.
        new GameObject("stage").Add<DataEventHandler>().listBPMChanged =
        [
            new(0, 8, 120, 120) { curStepAtEndTime = 64, curBeatAtEndTime = 16 },
            new(8, 99, 120, 60) { curStepAtStartTime = 64, curStepAtEndTime = 999 },
        ];
        // The first stretch has 8 seconds for 64 steps, 0.125 each, so step 16 is at 2. Step 65 is
        // one step of 0.25 after 8. Step 999 ends the second stretch and is no longer inside, so
        // it counts from zero: 999 * 0.125.
        Assert.Equal([2f, 8.25f, 124.875f], new[] { 16, 65, 999 }.Select(step => At(step, -1)));
        // The beat wins over the step: beat 4 at half a second each is 2, while step 64 would be
        // 8.
        Assert.Equal(2, At(64, 4));

        static float At(int step, int beat) =>
            new NoteEventData(-1, "", "", "", "", "", true, step, beat).startTime;
    }
}
