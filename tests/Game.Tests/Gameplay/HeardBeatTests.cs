/*
 * Replaces the music and chart of a stage by clicks and notes at the same times, then compares the
 * frame in which each click is in the mixed sound with the frame in which its note reaches the
 * line. BringClicks has to come before Start, since it changes the template the stage is made
 * from. Watch runs the frames and fills both dictionaries, before, during and after a pause.
 */
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Sound;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Gameplay;

/// <summary>A whole game whose music is a click on every beat, with a note for each.</summary>
public sealed class HeardBeatTests : SongTest
{
    private const int SampleRate = 48000;

    /// <summary>In seconds: four beats at 120 a minute, then four at 90.</summary>
    private static readonly float[] Beats =
    [
        .. Enumerable.Range(0, 4).Select(beat => beat * 60 / 120f),
        .. Enumerable.Range(0, 4).Select(beat => 2 + beat * 60 / 90f),
    ];

    /// <summary>
    /// Both go from the time of a beat to the number of the first frame; TryAdd keeps later frames
    /// from replacing it.
    /// </summary>
    private readonly Dictionary<float, int> crossed = [];
    private readonly Dictionary<float, int> heard = [];
    private int frame;

    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(144)]
    public void EachNoteIsAtItsLineWhenItsBeatIsHeard(int framesASecond)
    {
        BringClicks();
        GameController.notDie = true;
        Start();
        Watch(3, framesASecond);
        Game.PauseGame();
        Watch(0.5, framesASecond);
        Game.ResumeGame();
        Watch(6, framesASecond);

        Assert.Equal(Beats, heard.Keys.Order());
        Assert.Equal(Beats, crossed.Keys.Order());
        // One frame apart at most, which is 33 ms at 30 frames a second and 7 ms at 144.
        Assert.All(Beats, beat => Assert.InRange(crossed[beat] - heard[beat], -1, 1));
    }

    private void Watch(double seconds, int framesASecond)
    {
        for (int i = 0; i < seconds * framesASecond; i++)
        {
            Driver.World.RunFrame(1.0 / framesASecond);
            // Counts on through all calls, paused frames too, so that the numbers in both
            // dictionaries can be compared.
            frame++;
            // Music is seldom exactly on a beat when the click is heard, so the nearest beat
            // serves as the key.
            if (IsClickHeard())
                heard.TryAdd(Beats.MinBy(beat => Math.Abs(beat - Music)), frame);
            float line = Game.GetPerfectArea(isRising: false)!.Position.Y;
            foreach (var note in Notes())
                if (note.Transform.Position.Y <= line)
                    crossed.TryAdd(note.noteStartTime, frame);
        }
    }

    private bool IsClickHeard()
    {
        foreach (float sample in Driver.World.Sound.Mixed)
            if (sample > 0.8f)
                return true;
        return false;
    }

    private void BringClicks()
    {
        Driver.Frame();
        AudioManager2.Instance.ChangeMasterVolume(0);
        var stage = Driver
            .World.Resources.Load<Template>("maps/marrowbeat")!
            .Object.Get<MapData>()!;
        var samples = new short[9 * SampleRate];
        // Each click is a single sample at full strength: the beat at 0.5 s is sample 24000.
        foreach (float beat in Beats)
            samples[(int)(beat * SampleRate)] = short.MaxValue;
        stage.musicInst = new AudioClip("clicks", SampleRate, 1, samples);
        stage.musicVoice = null;
        stage.noteDatas = [new TextAsset(Chart())];
    }

    private static string Chart()
    {
        // Chart times are in milliseconds, and the invariant culture keeps a decimal comma from
        // splitting an entry. The sixth beat becomes about [2666.667,1,0].
        var notes = Beats
            .Select((beat, i) => FormattableString.Invariant($"[{beat * 1000},{i % 4},0]"))
            .ToList();
        return $$$"""
            {"song":{"bpm":120,"speed":1,"notes":[
                {"sectionBeats":4,"mustHitSection":true,"sectionNotes":[{{{string.Join(
                ',',
                notes[..4]
            )}}}]},
                {"sectionBeats":4,"mustHitSection":true,"changeBPM":true,"bpm":90,
                    "sectionNotes":[{{{string.Join(',', notes[4..])}}}]}
            ]}}
            """;
    }
}
