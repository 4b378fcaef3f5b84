using SDL;

namespace Lanternfall.Engine.Sound;

/// <summary>Adds up all voices. A device reads from it on its own thread, so everything here is behind one gate.</summary>
internal sealed class Mixer : IDisposable
{
    public const int SampleRate = 48000;
    public const int Channels = 2;
    public const int LongestBlock = 1024;

    private readonly List<Voice> voices = [];
    private readonly Stack<Voice> idleVoices = [];
    private (float Left, float Right) dying;

    public static SDL_AudioSpec Format =>
        new()
        {
            format = SDL_AudioFormat.SDL_AUDIO_F32LE,
            channels = Channels,
            freq = SampleRate,
        };

    public Lock Gate { get; } = new();

    public Voice Play(AudioSource source, AudioClip clip, float volume, bool isOneShot)
    {
        lock (Gate)
        {
            if (!idleVoices.TryPop(out var voice))
                voice = new Voice(this);
            voice.Start(source, clip, volume, isOneShot);
            voices.Add(voice);
            return voice;
        }
    }

    public void Release(Voice voice)
    {
        lock (Gate)
        {
            voice.Stop();
            voices.Remove(voice);
            idleVoices.Push(voice);
        }
    }

    /// <summary>Adds those of all voices to the list.</summary>
    public void ListReaders(List<SampleReader> readers)
    {
        lock (Gate)
        {
            foreach (var voice in voices)
                readers.Add(voice.Samples);
        }
    }

    /// <summary>
    /// SDL frees what the voices hold when its last device closes. Until <see cref="OpenStreams"/>, all are silent.
    /// </summary>
    public void CloseStreams()
    {
        lock (Gate)
        {
            foreach (var voice in voices.Concat(idleVoices))
                voice.CloseStream();
        }
    }

    public void OpenStreams()
    {
        lock (Gate)
        {
            foreach (var voice in voices.Concat(idleVoices))
                voice.OpenStream();
        }
    }

    /// <summary>To be called whenever the flow of sound was cut.</summary>
    public void Rest()
    {
        lock (Gate)
        {
            foreach (var voice in voices)
                voice.Rest();
        }
    }

    /// <param name="heardAt">When the first frame of the mix is heard.</param>
    public void Mix(Span<float> mix, double heardAt)
    {
        lock (Gate)
        {
            mix.Clear();
            while (!mix.IsEmpty)
            {
                var block = mix[..Math.Min(mix.Length, LongestBlock * Channels)];
                foreach (var voice in voices)
                    voice.AddTo(block, heardAt);
                AddDying(block);
                mix = mix[block.Length..];
                heardAt += (double)block.Length / Channels / SampleRate;
            }
        }
    }

    /// <summary>A sound that stops at a loud moment would click, so the place where it left off goes to zero smoothly.</summary>
    public void LetDieAway((float Left, float Right) last) =>
        dying = (dying.Left + last.Left, dying.Right + last.Right);

    private void AddDying(Span<float> mix)
    {
        const float keptAFrame = 0.99f;
        const float inaudible = 0.0001f;
        for (
            int i = 0;
            i < mix.Length && Math.Abs(dying.Left) + Math.Abs(dying.Right) > inaudible;
            i += Channels
        )
        {
            dying = (dying.Left * keptAFrame, dying.Right * keptAFrame);
            mix[i] += dying.Left;
            mix[i + 1] += dying.Right;
        }
    }

    public void Dispose()
    {
        lock (Gate)
        {
            foreach (var voice in voices.Concat(idleVoices))
                voice.Dispose();
            voices.Clear();
            idleVoices.Clear();
        }
    }
}
