namespace Lanternfall.Engine.Storage;

/// <summary>
/// Keeps preferences on the disk, twice. The first save of a run writes them whole; later ones only add a line with
/// what changed, until the lines outweigh the values. A killed program loses neither.
/// </summary>
internal sealed class PreferenceFile(string path)
{
    private const int LeastRoomForLines = 64 * 1024;

    private readonly string[] files = [path, SafeFile.CopyOf(path)];
    private readonly Lock flushing = new();
    private int flushIsDue;
    private long roomForLines;
    private int saves;

    public Dictionary<string, object> Load()
    {
        var readings = files.Select(Read).ToArray();
        var best = readings.MaxBy(reading =>
            (reading.LastSave, reading.IsWhole, reading.GoodLines)
        )!;
        saves = best.LastSave;
        if (!best.IsWhole && files.Any(File.Exists))
            Log.Warning(
                $"{path} is damaged: went back to {best.Values.Count} values of the last good state"
            );
        return best.Values;
    }

    /// <summary>False when the disk refused.</summary>
    public bool Save(Dictionary<string, object> values, IReadOnlyCollection<string> changed)
    {
        try
        {
            saves++;
            var line = PreferenceText.Line(values, changed, saves);
            if (line.Length <= roomForLines && files.All(File.Exists))
                Add(line);
            else
                Rewrite(PreferenceText.Whole(values, saves));
            return true;
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            roomForLines = 0;
            Log.Error($"{path} cannot be saved: {refusal.Message}");
            return false;
        }
    }

    private static PreferenceReading Read(string file)
    {
        try
        {
            return PreferenceText.Read(File.Exists(file) ? File.ReadAllText(file) : "");
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            return new PreferenceReading();
        }
    }

    private void Rewrite(byte[] whole)
    {
        lock (flushing)
            SafeFile.Save(path, whole);
        roomForLines = Math.Max(LeastRoomForLines, whole.Length);
    }

    private void Add(byte[] line)
    {
        foreach (var file in files)
        {
            using var end = new FileStream(
                file,
                FileMode.Append,
                FileAccess.Write,
                FileShare.ReadWrite
            );
            end.Write(line);
        }
        roomForLines -= line.Length;
        if (Interlocked.Exchange(ref flushIsDue, 1) == 0)
            Task.Run(Flush);
    }

    /// <summary>A disk can take longer than a frame, so it gets its time in the background.</summary>
    private void Flush()
    {
        lock (flushing)
        {
            flushIsDue = 0;
            foreach (var file in files)
            {
                using var handle = File.OpenHandle(
                    file,
                    FileMode.Open,
                    FileAccess.Write,
                    FileShare.ReadWrite
                );
                RandomAccess.FlushToDisk(handle);
            }
        }
    }
}
