/*
 * Records the moments at which the beat detector fires while a song plays. StartGenerateData
 * starts the source and resets clock and list, OnFrame advances the clock, OnBeat notes its value,
 * and FinishGenerateData stops the source and saves the list under songID, which therefore has to
 * be set by then.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Charts.Listening;

/// <summary>Plays a song to the beat detector and writes down when it hears a beat.</summary>
public sealed class DNBGenerateDataController : Component
{
    public string songID = "";
    public string songName = "";
    public string singer = "";
    public required AudioSource audioSource;
    public required AudioProcessor audioProcessor;

    /// <summary>In seconds.</summary>
    public List<float> listNotes { get; } = [];
    public bool isPlaying { get; private set; }
    /// <summary>
    /// The sum of the frame times since the start, not a position read from the audio source. A
    /// beat is thus placed no more finely than one frame, about 0.017 s at 60 frames a second.
    /// </summary>
    public float currentTime { get; private set; }

    public void StartGenerateData()
    {
        Log.Info(
            $"StartGenerateData :: songID :: {songID} -- songName :: {songName} -- singer :: {singer}"
        );
        audioSource.Play();
        currentTime = 0;
        isPlaying = true;
        listNotes.Clear();
    }

    /// <summary>Keeps the beats in a file with the song's id.</summary>
    public void FinishGenerateData()
    {
        Log.Info("FinishGenerateData");
        audioSource.Stop();
        Log.Info("numNote :: " + listNotes.Count);
        isPlaying = false;
        BinaryDataStorage.Instance.Save(listNotes, songID);
    }

    protected override void OnFirstFrame() => audioProcessor.onBeat.Add(OnBeat);

    protected override void OnFrame()
    {
        if (isPlaying)
            currentTime += Clock.FrameTime;
    }

    private void OnBeat()
    {
        Log.Info("Beat!!! --- currentTime :: " + currentTime);
        listNotes.Add(currentTime);
    }
}
