/*
 * Feeds LoadV2 charts made of sections and checks how note entries, section flags and tempo
 * changes arrive in Loaded.boxes and listBPMChanged. An entry is time in ms, id, length in ms, tag
 * and midi, of which the first three are required. An unusable value gets a default, whereas an
 * entry that is no list ends the reading. The notes come out sorted by time.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Chart;

public sealed class SectionFormatTests : ChartTest
{
    /// <summary>
    /// A negative length becomes 0, and a missing or null midi takes the note's id, while a given 0
    /// stays 0. Escapes in a tag are not decoded: its raw text only loses the quote marks, so both
    /// backslashes remain. Values after the fifth are ignored, and an entry with only two gives no
    /// note.
    /// </summary>
    [Theory]
    [InlineData("[1500,2,-300]", "1.5 2 0 '' 2")]
    [InlineData("[1500.5,5,250]", "1.5005 5 0.25 '' 5")]
    [InlineData("[0,1,0,\"Hurt Note\"]", "0 1 0 'Hurt Note' 1")]
    [InlineData("[0,1,0,0,60]", "0 1 0 '0' 60")]
    [InlineData("[0,1,0,null,null]", "0 1 0 '' 1")]
    [InlineData("[\"250\",\"3\",[]]", "0.25 3 0 '' 3")]
    [InlineData("[null,null,null]", "0 0 0 '' 0")]
    [InlineData("[0,1,0,\"a\\\"\\n\",0,9,9]", "0 1 0 'a\\\\n' 0")]
    [InlineData("[0,1]", "")]
    public void ReadsEachValueOfANote(string entry, string expected)
    {
        Loaded.LoadV2(Section(entry));
        var notes = Loaded.boxes.Select(note =>
            FormattableString.Invariant(
                $"{note.start_time} {note.note_id} {note.length} '{note.note_tag}' {note.midi}"
            )
        );
        Assert.Equal(expected, string.Join(",", notes));
    }

    /// <summary>Who plays a song again gets fresh notes.</summary>
    [Fact]
    public async Task AChartThatWasReadAheadIsPlayedOnce()
    {
        var stage = new GameObject("stage").Add<MapData>();
        stage.noteDatas = [new TextAsset(Section(At(100, 200)))];
        var reading = Loaded.ReadAhead("song", stage);
        while (reading.MoveNext())
            await World.Current.Resources.Preloading;

        // The first Init may use up what ReadAhead prepared; the second has to build new note
        // objects, or changes made to the notes during play would carry over.
        Loaded.Init("song", "song", stage);
        var played = Loaded.boxesOriginal[0];
        Loaded.Init("song", "song", stage);

        Assert.Equal("0.1 0.2", Times(Loaded.boxes));
        Assert.NotSame(played, Loaded.boxesOriginal[0]);
    }

    /// <summary>
    /// The first section names its flags after its notes, yet both notes get mustHitSection, so
    /// flags can be applied only once the section is read. gfSection reaches note 0 but not note 5.
    /// </summary>
    [Fact]
    public void NotesBelongToTheirSectionWhereverItSaysSo()
    {
        Loaded.LoadV2(
            """
            {"song":{"notes":[
              {"sectionNotes":[[0,0,0],[1,5,0]],"mustHitSection":true,"gfSection":true},
              {"mustHitSection":true},
              {"sectionNotes":[[2,0,0]],"mustHitSection":false}
            ]}}
            """
        );
        Assert.Equal([true, true, false], Loaded.boxes.Select(note => note.mustHitSection));
        Assert.Equal([true, false, false], Loaded.boxes.Select(note => note.gfSection));
    }

    /// <summary>A chart with 100,000 of them at one moment would take minutes to show them.</summary>
    [Fact]
    public void OnlyAHandfulOfEqualNotesIsKept()
    {
        // Each of these differs from [5,1,0] in one value (length, id, time or tag) and so is no
        // duplicate. Two equal notes both stay (2 + 4 = 6), but of 1000 only five do (5 + 4 = 9).
        const string Others = "[5,1,400],[5,2,0],[6,1,0],[5,1,0,\"x\"]";
        var equal = string.Join(',', Enumerable.Repeat("[5,1,0]", 1000));
        Loaded.LoadV2(Section($"[5,1,0],[5,1,0],{Others}"));
        Assert.Equal(6, Loaded.boxes.Count);
        Loaded.LoadV2(Section($"{equal},{Others}"));
        Assert.Equal(9, Loaded.boxes.Count);
    }

    /// <summary>
    /// The 150 of the empty section moves on to the first note after it; -1 marks a note that
    /// changes nothing.
    /// </summary>
    [Fact]
    public void ATempoWaitsForTheNextNote()
    {
        Loaded.LoadV2(
            """
            {"song":{"notes":[
              {"changeBPM":true,"bpm":150,"sectionNotes":[]},
              {"sectionNotes":[[0,0,0],[1,0,0]]},
              {"changeBPM":true,"bpm":90,"sectionNotes":[[2,0,0]]}
            ]}}
            """
        );
        Assert.Equal([150, -1, 90], Loaded.boxes.Select(note => note.bpm));
    }

    [Theory]
    [InlineData("\"bpm\":150.9,\"speed\":2", 150, 6.25f)]
    [InlineData("\"bpm\":0,\"speed\":1", 120, 0)]
    [InlineData("\"bpm\":-3,\"speed\":-1", 120, 0)]
    [InlineData("\"speed\":1e30", 120, 0)]
    public void ASongWithoutAUsableTempoOrSpeedHasTheUsualOne(string song, int bpm, float speed)
    {
        // With three dollar signs only the inner three braces insert the value; the fourth opens
        // the song object.
        Loaded.LoadV2($$$"""{"song":{{{{song}}},"notes":[{"sectionNotes":[[0,0,0]]}]}}""");
        Assert.Equal((bpm, speed), (Loaded.bpm, Loaded.offsetSpeed));
    }

    [Fact]
    public void NotesOfTheSameTimeKeepTheirOrder()
    {
        Loaded.LoadV2(Section("[500,1,0],[0,2,0],[500,3,0],[0,0,0]"));
        Assert.Equal([2, 0, 1, 3], Loaded.boxes.Select(note => note.note_id));
        Assert.Equal([2, 0, 1, 3], Loaded.boxesOriginal.Select(note => note.note_id));
    }

    /// <summary>The stretch before the first change has the song's own tempo, not one that climbs up to it.</summary>
    [Fact]
    public void TemposReachFromChangeToChange()
    {
        Loaded.LoadV2(
            """
            {"song":{"bpm":120,"notes":[
              {"sectionNotes":[[0,0,0]]},
              {"changeBPM":true,"bpm":120},
              {"changeBPM":true,"bpm":60,"sectionBeats":2},
              {"changeBPM":true,"bpm":0},
              {"changeBPM":true,"bpm":240}
            ]}}
            """
        );
        // A section lasts four beats unless sectionBeats says otherwise. Two sections at 120 take
        // 4 s and make one entry, as the tempo stays the same. Then 2 beats at 60 and, since a bpm
        // of 0 is ignored, 4 more at 60 take 6 s. Steps are counted at the tempo reached, four a
        // beat: 32 + 6 * 4 = 56.
        Assert.Equal(
            ["0-4 0>120 0-32", "4-10 120>60 32-56", "10-11 60>240 56-999999"],
            Loaded.listBPMChanged.Select(info =>
                $"{info.startTime}-{info.endTime} {info.fromBpm}>{info.toBpm} "
                + $"{info.curStepAtStartTime}-{info.curStepAtEndTime}"
            )
        );
        // 7 s is halfway from 4 to 10, hence 90 between 120 and 60. 50 s lies past the last
        // entry's end at 11 s and gives 120, not 240.
        Assert.Equal([120, 120, 90, 120], Array.ConvertAll([1f, 4f, 7f, 50f], Loaded.BpmByTime));
    }

    [Fact]
    public void WhatFollowsADamagedNoteIsLeftOut()
    {
        Loaded.LoadV2(Section("[0,0,0],null,[500,0,0]"));
        Assert.Equal("0", Times(Loaded.boxes));
    }
}
