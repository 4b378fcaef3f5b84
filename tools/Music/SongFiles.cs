/*
 * Writes what the game loads for a song or sound below one root folder: Ogg files in MusicData and
 * Audio, JSON in Audio and the level folders. Writing a recording stores its music and then its
 * charts and events, while hop and solo charts have calls of their own that take a ChartMaker.
 * Paths for writing come from InFolder, which creates missing folders. Remove builds its names
 * separately, so a changed name or ending has to be changed there too.
 */
using Lanternfall.Music.Chart;
using Lanternfall.Music.Mix;
using Lanternfall.Music.Score;
using Lanternfall.Music.Sound;

namespace Lanternfall.Music;

/// <summary>A recording's files, named as the game asks for them.</summary>
public sealed class SongFiles(string folder)
{
    private const float BandQuality = 0.55f;

    /// <summary>Voices leave out most of what costs space.</summary>
    private const float VoiceQuality = 0.4f;

    private const float SoundQuality = 0.4f;

    public void Write(Recording recording)
    {
        var song = recording.Song;
        // Sampled songs count as having voices, since their recording is needed as well. A song x
        // thus gives x_Inst.ogg and x_Voices.ogg, but only x.ogg if it is Played.
        var hasVoices = song.Voices != VoiceKind.Played;
        WriteMusic(song, hasVoices ? "_Inst" : "", recording.Band, BandQuality);
        if (hasVoices)
            WriteMusic(song, "_Voices", recording.Voices, VoiceQuality);
        // The chart is made from the notes that the band played in this very recording, so the
        // band need not play again.
        Write(song, new ChartMaker(song, recording.BandNotes));
    }

    /// <summary>
    /// The name may contain a folder, as in piano/60, and also becomes the title inside the file.
    /// </summary>
    public void Write(string name, StereoSound sound) =>
        OggFile.Write(InFolder("Audio", name + ".ogg"), sound, name, SoundQuality);

    /// <summary>A voice made of samples: the recording, and the text that tells its notes apart.</summary>
    public void Write(string character, SampleSet samples)
    {
        Write("samples/" + character, samples.Record());
        SampleFile.Write(InFolder("Audio", "samples/" + character + ".json"), samples);
    }

    private void WriteMusic(Song song, string ending, StereoSound sound, float quality) =>
        OggFile.Write(InFolder("MusicData", song.Id + ending + ".ogg"), sound, song.Title, quality);

    public void Write(Song song, ChartMaker maker)
    {
        var file = new ChartFile(song);
        foreach (var difficulty in Difficulty.All)
            file.Write(
                InFolder("Level", song.Id + difficulty.Suffix + ".json"),
                LooseNotes.AddTo(maker.Make(difficulty), song, difficulty)
            );
        // Only here does the game play the voices itself, so it gets them with their pitches,
        // apart from the charts.
        if (song.Voices == VoiceKind.Sampled)
            file.Write(
                InFolder("Level", song.Id + "-voices.json"),
                maker.Voices,
                withPitches: true
            );
        if (song.Events.Any())
            EventFile.Write(InFolder("Level", song.Id + "-events.json"), song);
    }

    public void WriteHops(Song song, ChartMaker maker)
    {
        foreach (var pace in HopPace.All)
        {
            // Hop charts carry the same names as the usual ones, and only the folder tells them
            // apart.
            var path = InFolder("LevelTilesHop", song.Id + pace.Difficulty.Suffix + ".json");
            var notes = new HopMaker(song, maker).Make(pace);
            // Where nobody sings, nobody has to be told apart.
            if (song.Voices == VoiceKind.Played)
                SegmentFile.Write(path, song, notes);
            else
                new ChartFile(song).Write(path, notes);
        }
    }

    public void WriteSolo(Song song, ChartMaker maker) =>
        new ChartFile(song).Write(
            InFolder("LevelCharacterTest", song.Id + ".json"),
            maker.Solo,
            withPitches: true
        );

    /// <summary>All that the game has of a song, its stage and its talk included, and nothing of one with a similar name.</summary>
    /// <returns>What was there.</returns>
    public IReadOnlyList<string> Remove(string id)
    {
        string[] endings =
        [
            .. Difficulty.All.Select(difficulty => difficulty.Suffix),
            "-voices",
            "-events",
        ];
        // Endings are spelled out in full instead of matched by a wildcard, so removing x leaves
        // x2.json alone. Names without a file drop out, but the maps folder has to exist, because
        // GetFiles throws without it.
        var files = endings
            .SelectMany(ending =>
                new[] { $"Level/{id}{ending}.json", $"LevelTilesHop/{id}{ending}.json" }
            )
            .Concat(new[] { "", "_Inst", "_Voices" }.Select(part => $"MusicData/{id}{part}.ogg"))
            .Append($"maps/{id}.object.json")
            .Select(name => Path.Combine(folder, name))
            .Where(File.Exists)
            .Concat(Directory.GetFiles(Path.Combine(folder, "maps"), id + "Dialogue*.txt"))
            .ToArray();
        // The query was turned into an array before this. A lazy one would look again after the
        // deletion and report nothing.
        Array.ForEach(files, File.Delete);
        return files;
    }

    private string InFolder(string kind, string name)
    {
        var path = Path.Combine(folder, kind, name);
        // Taken from the whole path, so that folders within the name, such as samples, are created
        // too.
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        return path;
    }
}
