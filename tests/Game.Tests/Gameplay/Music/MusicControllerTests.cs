/*
 * Drives the song clock through end of music, replay, tempo changes, voice notes, a failed load
 * and note totals. Most tests fill the chart or stage first, then let the base class load and play
 * a clip, since the clock takes its time from that music. Frames are run by hand: Play() steps
 * 0.02 seconds at a time, while RunFrame takes any length and so can imitate a stall. Beats reach
 * the tests through a dancer that the clock ticks.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Engine.Tests.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Gameplay;

public sealed class MusicControllerTests : SongClockTest
{
    /// <param name="end">What the catalogue says of it; 0 for the end of the music.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(9)]
    public void MusicThatEndsInAStalledFrameEndsTheSong(float end)
    {
        Clock.InitCloudSong(Chart, Game);
        Clock.currentSong.endTime = end;
        PlayMusic(TestClips.Silence(5));
        World.RunFrame(3);
        // At 3 of 5 seconds new notes may still come; at 4 they may not, though the song is not
        // over yet.
        Assert.Equal((false, true), (Clock.CheckEndSong(), Clock.CanGenerateNextNote()));
        World.RunFrame(1);
        Assert.Equal((false, false), (Clock.CheckEndSong(), Clock.CanGenerateNextNote()));
        // This frame would reach 7 seconds, but the time stops at the clip's end of 5. That ends
        // the song even where the catalogue says 9, a time which the music cannot reach.
        World.RunFrame(3);

        Assert.True(Clock.CheckEndSong());
        Assert.Equal(5, Clock.GetCurrentTimePlay());
    }

    [Fact]
    public void AReplayHasAllItsNotes()
    {
        AddNotes([0.5f, 1, 1]);
        Start(TestClips.Silence(5));
        World.RunFrame(1);
        // Each call hands out one due note and moves on, so the two notes at 1 need two calls and
        // neither hides the other.
        for (int i = 0; i < 3; i++)
            Assert.Same(Chart.boxes[i], Clock.GetNextNote(Clock.GetCurrentTimePlay()));
        Assert.Null(Clock.GetNextNote(5));

        // Setting up the same chart again must take the search for notes back to the first one.
        Clock.InitCloudSong(Chart, Game);

        Assert.Same(Chart.boxes[0], Clock.GetNextNote(5));
    }

    [Fact]
    public void BeatsFollowTheMusicThroughANewTempoAndAJumpBack()
    {
        // At 120 a beat lasts 0.5 seconds and has four steps, so 2.5 seconds make 5 beats or 20
        // steps, the count at which the second tempo takes over. At 60 a beat lasts a whole
        // second.
        Chart.listBPMChanged =
        [
            new(0, 2.5f, 120, 120),
            new(2.5f, 999, 120, 60) { curStepAtStartTime = 20 },
        ];
        Start(TestClips.Silence(60));
        var beats = new List<double>();
        AddDancer(_ => beats.Add(Math.Round(Clock.GetCurrentTimePlay(), 2)));

        Play(240);
        Assert.Equal([0.1, 0.52, 1.02, 1.52, 2.02, 2.52, 3.52, 4.52], beats);
        // 240 frames make 4.8 seconds. The 2.3 seconds after the change hold nine whole steps of
        // 0.25, so the step is 20 + 9 = 29, the beat 29 / 4 = 7 and the section 29 / 16 = 1.
        Assert.Equal((29, 7, 1), (Clock.currentStep, Clock.currentBeat, Clock.currentSection));

        beats.Clear();
        Clock.SetTimePlayMusic(3);
        Play(50);
        // After a jump the first frame brings a beat at once, and the grid of the tempo at that
        // place goes on from there: 3.52 here, and 1.52 after the jump back across the change.
        Assert.Equal([3.02, 3.52], beats);

        beats.Clear();
        Clock.SetTimePlayMusic(1);
        Play(50);
        Assert.Equal([1.02, 1.52], beats);
    }

    [Fact]
    public void TheCatalogueKeepsItsVocalFlag()
    {
        Song.hasVocal = true;
        Clock.Init(Song, Game);
        // Init changes the flag on the very song it is given, not on a copy, so Dispose has to put
        // it back before anyone else reads that song.
        Assert.False(Song.hasVocal);
        Clock.Dispose();
        Assert.True(Song.hasVocal);
    }

    [Fact]
    public void ACharacterSingsVoiceNotesInPlaceOfTheVocalTrack()
    {
        const string Notes =
            """{"song":{"bpm":120,"notes":[{"mustHitSection":true,"sectionNotes":[[1000,0,9000,"",64]]}]}}""";
        Stage.noteDatas = [new TextAsset(Notes)];
        Stage.voiceData = new TextAsset(Notes);
        // Both the vocal track and the music are silent, so whatever is heard below can only come
        // from the character's samples.
        Stage.musicVoice = TestClips.Silence(20);
        Stage.myPlayer = Stage.GameObject.Add(
            new Character
            {
                SoundFontClip = TestClips.Clicks(9, 48000, 0),
                SoundFontTextAsset = new TextAsset("""{"a":{"key":40,"end":400000}}"""),
                isVoiceForced = true,
            }
        );
        Song.hasVocal = true;
        Clock.Init(Song, Game);
        Stage.myPlayer.isVoiceForced = true;
        PlayMusic(TestClips.Silence(20));

        Play(50);
        // The note starts at 1000 milliseconds and these fifty frames only just get there, so the
        // mix is still empty.
        Assert.Equal(0, World.Sound.Mixed.ToArray().Max());
        World.RunFrame(0.3);
        World.RunFrame(0.3);
        Assert.True(World.Sound.Mixed.ToArray().Max() > 0.5f);
        World.RunFrame(1);
        World.RunFrame(0.5);
        Assert.Null(World.FindFirst<SampledVoice>());
    }

    [Fact]
    public void ASongWithoutMusicLeadsHome()
    {
        // No clip is set on the stage, so the load fails and shows a popup. Its button leads to
        // this scene, which must be defined for the change to work.
        World.Scenes.Define(new SceneDefinition(SceneController.SCENE_HOME, _ => { }));
        Clock.InitCloudSong(Chart, Game);
        Clock.LoadMusic(Song);
        Play(5);
        CommonPopup.ins.OnClickButton1();
        Play();
        Assert.Equal(SceneController.SCENE_HOME, World.Scenes.Active.Name);
        Assert.Contains("Error: SongAudioLoadError", Logged);
    }

    [Fact]
    public void TotalsLeaveOutWhatTheSpawnerDrops()
    {
        Chart.boxes =
        [
            new() { start_time = 1, mustHitSection = true },
            new()
            {
                start_time = 1.005f,
                mustHitSection = true,
                note_id = 4,
            },
            new()
            {
                start_time = 2,
                mustHitSection = true,
                note_id = 1,
                length = 1,
            },
            new()
            {
                start_time = 2.5f,
                mustHitSection = true,
                note_id = 1,
            },
            new() { start_time = 3, isSkip = true },
            new() { start_time = 4 },
            new() { start_time = 4 },
        ];
        Clock.InitCloudSong(Chart, Game);

        // Of four player notes two count: the one at 1.005 falls on the one at 1, as note 4 shares
        // the lane of note 0, and the one at 2.5 lies within the held note from 2 to 3.
        var totals = Clock.GetSongDetail(false, boxSpeed: 6.25f, null, 0.05f, 0.05f);
        Assert.Equal((2, 5), (totals.TotalPlayerUncombinedNotes, totals.TotalPlayerNotes));
        Assert.Equal((2, 2), (totals.TotalFoeUncombinedNotes, totals.TotalFoeNotes));

        // With no opponent notes left, both sides get the same five.
        Chart.boxes.RemoveAll(note => !note.mustHitSection);
        totals = Clock.GetSongDetail(true, boxSpeed: 6.25f, null, 0.05f, 0.05f);
        Assert.Equal(
            (true, 5, 5),
            (totals.GenerateSameNote, totals.TotalPlayerNotes, totals.TotalFoeNotes)
        );

        // The notes at 1, 1.005 and 2 lie within one second, which makes three; without the long
        // one at 2 there are two.
        Assert.Equal(3, Clock.GetMaxNoteByTag("", isLong: 0, window: 1));
        Assert.Equal(2, Clock.GetMaxNoteByTag("none", isLong: -1, window: 1));
    }

    [Fact]
    public void ASteadyFrameAllocatesNothing()
    {
        AddNotes(Enumerable.Range(0, 600).Select(i => i / 10f));
        Chart.listBPMChanged = [new(0, 999, 120, 120)];
        Start(TestClips.Silence(60));
        AddDancer(_ => { });
        Play(100);
        // The runtime itself may allocate once in a while. Each round has a beat and some notes.
        long allocated = long.MaxValue;
        for (int round = 0; round < 8; round++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            // 25 frames are half a second: one beat at 120 and five notes at 0.1 seconds apart.
            PlayNotes(frames: 25);
            // The smallest round counts, so one round without allocations is enough and a stray
            // one by the runtime does no harm.
            allocated = Math.Min(allocated, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        Assert.Equal(0, allocated);
    }

    private void PlayNotes(int frames)
    {
        for (int frame = 0; frame < frames; frame++)
        {
            Play();
            // Several notes can fall due in one frame, so they are taken until none is left.
            while (Clock.GetNextNote(Clock.GetCurrentTimePlay()) != null) { }
            Clock.CheckEndSong();
        }
    }

    private void AddDancer(Action<int> beat) =>
        Clock.Add(new GameObject("dancer").Add(new Dancer { Beat = beat }).GameObject);

    private sealed class Dancer : Component, BeatTickListener
    {
        public required Action<int> Beat { get; init; }

        public void Tick(int bpm) => Beat(bpm);
    }
}
