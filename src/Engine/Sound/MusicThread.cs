namespace Lanternfall.Engine.Sound;

/// <summary>Unpacks the music of all voices some seconds ahead, so that no device ever waits for it.</summary>
internal sealed class MusicThread : IDisposable
{
    /// <summary>In milliseconds. Music that was just begun is unpacked by whoever plays it until then.</summary>
    private const int Rest = 50;

    private readonly Mixer mixer;
    private readonly List<SampleReader> readers = [];
    private readonly ManualResetEventSlim end = new();
    private readonly Thread thread;

    public MusicThread(Mixer mixer)
    {
        this.mixer = mixer;
        thread = new Thread(Run) { IsBackground = true, Name = "Music" };
        thread.Start();
    }

    public void Dispose()
    {
        end.Set();
        thread.Join();
        end.Dispose();
    }

    private void Run()
    {
        while (!end.IsSet)
            if (!ReadAhead())
                end.Wait(Rest);
    }

    /// <summary>A little of each; false when all have enough.</summary>
    private bool ReadAhead()
    {
        mixer.ListReaders(readers);
        bool isBusy = false;
        foreach (var reader in readers)
            isBusy |= reader.ReadAhead();
        readers.Clear();
        return isBusy;
    }
}
