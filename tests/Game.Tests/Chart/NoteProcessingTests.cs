/*
 * Loads small charts through LoadV2 and checks what is derived from them: thinned chords, main
 * notes, turns, stage mappings, drawing order and voices. The difficulty, the swapped sides and
 * the stage mapping are set before LoadV2, because their effect is read straight from
 * Loaded.boxes. Drawing order and voices need a further call after loading. Times in the chart
 * text are milliseconds, whereas GetNextNote takes seconds.
 */
using Lanternfall.Game.Chart;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Chart;

public sealed class NoteProcessingTests : ChartTest
{
    /// <summary>
    /// On easy, three notes at one moment lose one, but two notes, or three spread over 190 ms,
    /// lose none. On normal, four within 60 ms lose two; on hard, four at once all stay.
    /// </summary>
    [Theory]
    [InlineData(GameDifficulty.normal, "0,20,40,60", 2)]
    [InlineData(GameDifficulty.easy, "0,0,0", 1)]
    [InlineData(GameDifficulty.easy, "0,0", 0)]
    [InlineData(GameDifficulty.easy, "0,90,190", 0)]
    [InlineData(GameDifficulty.hard, "0,0,0,0", 0)]
    public void CrowdedChordsKeepTwoNotes(GameDifficulty difficulty, string times, int skipped)
    {
        Level.Play.ChooseDifficulty(difficulty);
        Loaded.LoadV2(Section(At([.. times.Split(',').Select(int.Parse)])));
        Assert.Equal(skipped, Loaded.boxes.Count(note => note.isSkip));
        // This reads as isCombineNote == (skipped > 0): either all notes carry the flag or none
        // does.
        Assert.True(Loaded.boxes.All(note => note.isCombineNote == skipped > 0));
        if (skipped > 0)
            Assert.Single(Loaded.boxes.Take(2), note => !note.isSkip);
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void OnlyThePlayersChordsAreThinned(bool isSwapped, int skipped)
    {
        Level.Play.ChooseDifficulty(GameDifficulty.easy);
        Level.Play.Swap(isSwapped);
        Loaded.LoadV2(Section(At(0, 0, 0)));
        Assert.Equal(skipped, Loaded.boxes.Count(note => note.isSkip));
    }

    [Fact]
    public void ALateTempoChangeThinsNoEarlyNotes()
    {
        Level.Play.ChooseDifficulty(GameDifficulty.easy);
        Loaded.LoadV2(
            $$$"""
            {"song":{"bpm":120,"notes":[
              {"mustHitSection":true,"sectionNotes":[{{{At(500, 1000, 1500, 2000)}}}]},
              {"changeBPM":true,"bpm":150}
            ]}}
            """
        );
        Assert.DoesNotContain(Loaded.boxes, note => note.isSkip);
    }

    /// <summary>
    /// Of two notes 50 ms apart the later is main if both are short, the earlier if it is held. A
    /// tag on one of them or a gap of 100 ms leaves both main. The last three notes of the final
    /// row share lane 1 and stay main although they are 70 ms apart.
    /// </summary>
    [Theory]
    [InlineData("[0,0,0],[50,1,0]", "sub main")]
    [InlineData("[0,0,50],[50,1,0]", "main sub")]
    [InlineData("[0,0,100],[50,1,0]", "main sub")]
    [InlineData("[0,0,0],[50,1,0,\"x\"]", "main main")]
    [InlineData("[0,0,0],[100,1,0]", "main main")]
    [InlineData("[0,0,0],[50,1,100],[120,1,0],[190,1,0]", "sub main main main")]
    public void AChordHasOneMainNote(string notes, string expected)
    {
        Loaded.LoadV2(Section(notes));
        Assert.Equal(
            expected,
            string.Join(" ", Loaded.boxes.Select(note => note.isMainNote ? "main" : "sub"))
        );
    }

    /// <summary>
    /// A gap of 2000 ms still belongs to the turn, while one of 2001 ms starts the next. The final
    /// note closes its turn without a successor.
    /// </summary>
    [Fact]
    public void ALongPauseEndsATurn()
    {
        Loaded.LoadV2(Section(At(0, 2000, 4001)));
        Assert.Equal([0, 0, 1], Loaded.boxes.Select(note => note.turnIndex));
        Assert.Equal([false, true, true], Loaded.boxes.Select(note => note.isLastNoteOfTurn));
    }

    [Fact]
    public void StagesTurnNotesIntoOthers()
    {
        var stage = World.Scenes.Active.Roots[0].Add<MapData>();
        stage.noteMappingData = new NoteMappingData
        {
            list =
            [
                new()
                {
                    id = 1,
                    mappingId = 3,
                    mappingNoteType = NoteSide.Opponent,
                },
                new()
                {
                    id = NoteMappingData.ID_FOR_ALL_NOTE,
                    mappingId = NoteMappingData.ID_FOR_ALL_NOTE,
                    tag = "Hey",
                    mappingNoteType = NoteSide.None,
                },
            ],
        };
        Loaded.mapData = stage;
        // Note 1 matches by id and goes to the opponent as 3. Note 2 matches the entry for all ids
        // by its tag: it keeps its id, loses the tag and is skipped. Note 5 matches neither entry.
        Loaded.LoadV2(Section("[0,1,0],[1,2,0,\"Hey\"],[2,5,0]"));
        Assert.Equal(
            ["3 False False ''", "2 True True ''", "5 False False ''"],
            Loaded.boxes.Select(note =>
                $"{note.note_id} {note.mustHitSection} {note.isSkip} '{note.note_tag}'"
            )
        );
    }

    [Fact]
    public void OverlappingNotesOfALaneAreCountedFromTheLast()
    {
        Loaded.LoadV2(Section("[0,0,0],[1000,0,0],[1050,1,0],[1100,4,0],[1200,0,0]"));
        // Id 4 falls into lane 0, so 1000, 1100 and 1200 form one chain there and get 2, 1 and 0;
        // the note at 0 is too far away to join it.
        Loaded.CalculateOffsetSortingOrderForEachNote(10);
        Assert.Equal([0, 2, 0, 1, 0], Loaded.boxes.Select(note => note.offsetSortingOrder));
    }

    [Fact]
    public void VoicesFollowTheNotesAroundThem()
    {
        var stage = World.Scenes.Active.Roots[0].Add<MapData>();
        Loaded.LoadV2(
            """
            {"song":{"bpm":60,"notes":[
              {"mustHitSection":false,"sectionNotes":[[1000,0,0]]},
              {"mustHitSection":true,"sectionNotes":[[5000,0,0],[9000,0,0]]}
            ]}}
            """
        );
        var voices = World.Scenes.Active.Roots[0].Add<LevelData>();
        voices.LoadV2(
            Section("[100,0,0,\"\",50],[900,0,0,\"\",61],[2000,0,0,\"\",62],[5400,0,0,\"\",70]")
        );
        // The voices at 0.9 and 5.4 s lie 0.1 and 0.4 s from a note and are mapped; those at 0.1
        // and 2 s are 0.9 and 1 s away and are not. Unmapped voices still count in the averages:
        // (50 + 70) / 2 = 60, and (61 + 62) / 2 = 61.5 is cut to 61.
        voices.PrepareVoiceData(Loaded, stage);
        Assert.Equal([true, false, false, true], voices.boxes.Select(note => note.isBfVoice));
        Assert.Equal([false, true, true, false], voices.boxes.Select(note => note.isOpVoice));
        Assert.Equal([false, true, false, true], voices.boxes.Select(note => note.isMapped));
        Assert.Equal((60, 61), (voices.averageBfMidi, voices.averageOpMidi));
        Assert.Equal([false, true, false], Loaded.boxes.Select(note => note.isBfVoice));
    }

    [Fact]
    public void EachNoteIsHandedOutOnce()
    {
        Loaded.LoadV2(Section(At(0, 500, 500, 1000)));
        var given = new List<IReadOnlyList<BoxBaseData>>();
        foreach (float time in new[] { -1f, 0, 0.2f, 0.5f, 3, 3 })
            given.Add(Loaded.GetNextNote(time));
        // The lists are counted after the last call, so one list cleared and handed out again
        // would fail here.
        Assert.Equal([0, 1, 0, 2, 1, 0], given.Select(notes => notes.Count));
    }
}
