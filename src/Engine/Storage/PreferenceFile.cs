using System.Text;

namespace Lanternfall.Engine.Storage;

/// <summary>
/// Keeps preferences on the disk, twice. The first saves of a run write them whole; later ones only add a line with what
/// changed, until the lines outweigh the values. A killed program loses neither.
/// </summary>
/// <remarks>
/// A disk can take longer than a frame, so it gets its time in the background. Until it is done, only one of the two files
/// may have been replaced: a power cut then leaves the other.
/// </remarks>
internal sealed class PreferenceFile(string path)
{
    private const int LeastRoomForLines = 64 * 1024;

    private readonly Copy[] copies = [new(path), new(SafeFile.CopyOf(path))];

    /// <summary>Once it has completed, all that was saved lies on the disk.</summary>
    private Task flush = Task.CompletedTask;
    private int flushIsDue;
    private int saves;

    /// <exception cref="IOException">There may be progress, but it can't be read now, or kept from being replaced.</exception>
    public Dictionary<string, object> Load()
    {
        var readings = copies.Select(copy => copy.Read()).ToArray();
        saves = readings.Max(reading => reading.LastSave);
        foreach (var (copy, reading) in copies.Zip(readings))
            copy.IsGood = reading.IsWhole && reading.LastSave == saves;
        bool isDamaged = copies.Any(copy => copy.Exists) && !copies.Any(copy => copy.IsGood);
        if (isDamaged)
            foreach (var copy in copies)
                copy.PutAside();
        return PreferenceReading.Combine(readings, isDamaged);
    }

    /// <summary>False when the disk refused.</summary>
    public bool Save(Dictionary<string, object> values, IReadOnlyCollection<string> changed)
    {
        try
        {
            saves++;
            var line = PreferenceText.Line(values, changed, saves);
            if (!copies.All(copy => copy.TakesLines))
                flush.Wait();
            bool isOnDisk = flush.IsCompleted;
            foreach (var copy in copies.OrderBy(copy => copy.IsGood))
                if (copy.TakesLines && (line.Length <= copy.RoomForLines || !isOnDisk))
                    copy.Add(line);
                else
                {
                    copy.Replace(PreferenceText.Whole(values, saves));
                    isOnDisk = false;
                }
            if (Interlocked.Exchange(ref flushIsDue, 1) == 0)
                flush = flush.ContinueWith(_ => Flush(), TaskScheduler.Default);
            return true;
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{path} cannot be saved: {refusal.Message}");
            return false;
        }
    }

    private void Flush()
    {
        flushIsDue = 0;
        foreach (var copy in copies)
            copy.Flush();
    }

    private sealed class Copy(string path)
    {
        private IOException? refusal;

        /// <summary>It has every save, and nothing damaged.</summary>
        public bool IsGood { get; set; }

        /// <summary>In bytes. Without any it is written whole as soon as that is safe.</summary>
        public long RoomForLines { get; private set; }

        public bool Exists => File.Exists(path);

        /// <summary>Also more than it has room for, until the disk has the other copy.</summary>
        public bool TakesLines => IsGood && RoomForLines > -LeastRoomForLines && Exists;

        public PreferenceReading Read()
        {
            try
            {
                return PreferenceText.Read(Encoding.UTF8.GetString(SafeFile.Read(path) ?? []));
            }
            catch (IOException closed)
            {
                refusal = closed;
                return new PreferenceReading();
            }
        }

        /// <summary>Before it is written anew.</summary>
        /// <exception cref="IOException">Nobody knows what is in it.</exception>
        public void PutAside()
        {
            if (refusal != null)
                throw refusal;
            SafeFile.PutAside(path);
        }

        public void Replace(byte[] whole)
        {
            IsGood = false;
            SafeFile.Write(path, whole, isFlushed: false);
            IsGood = true;
            RoomForLines = Math.Max(LeastRoomForLines, whole.Length);
        }

        public void Add(byte[] line)
        {
            IsGood = false;
            using (
                var end = new FileStream(
                    path,
                    FileMode.Append,
                    FileAccess.Write,
                    FileShare.ReadWrite
                )
            )
                end.Write(line);
            IsGood = true;
            RoomForLines -= line.Length;
        }

        public void Flush()
        {
            try
            {
                using var handle = File.OpenHandle(
                    path,
                    FileMode.Open,
                    FileAccess.Write,
                    FileShare.ReadWrite
                );
                RandomAccess.FlushToDisk(handle);
            }
            catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
            {
                // The next save finds out, and writes it anew.
                Log.Warning($"{path} cannot be flushed: {refusal.Message}");
            }
        }
    }
}
