/*
 * Plays a song, gathers the player's drum beats and turns them into a delay in milliseconds.
 * Loading starts on the first frame, and until OnLoaded sets isLoaded, starting, replaying and the
 * work of each frame do nothing. OnReplay then sets the state to Ready, StartChecking to Checking,
 * and OnFrame to Finished shortly before the song ends. Each beat goes through HandleTouchInput
 * into a TapDelay, whose result ShowTaps writes on the stars and the label. The slider holds a
 * delay that is only being tried: SaveOffsetTime alone stores it.
 */
using System.Globalization;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Settings;

/// <summary>
/// Finds out how late the player hears the music. He beats a drum to a song, sees how late every beat was, and may take over
/// what they come to.
/// </summary>
public sealed class SettingMusicDelayController : Component
{
    /// <summary>Of the slider, in milliseconds.</summary>
    internal const float MaxOffsetTime = 1000;

    /// <summary>The song is over so many seconds before its end.</summary>
    private const float Ending = 1;

    /// <summary>In seconds. Delays of notes that are closer together would touch.</summary>
    private const float Room = 0.4f;

    internal SettingController settingController = null!;
    internal LevelData levelData = null!;
    internal MusicPlayer musicPlayer = null!;
    internal Dancer drummer = null!;

    /// <summary>Makes the star of a note.</summary>
    internal Func<BoxBaseData, MusicNoteUI> addNote = null!;

    /// <summary>Leads back through the result once the song is over.</summary>
    internal ScrollArea timeLine = null!;
    internal Label offsetText = null!;
    internal Label currentOffsetTimeSliderText = null!;

    /// <summary>Goes round until the song is there.</summary>
    internal GameObject busy = null!;
    internal Button btnBack = null!;
    internal Button btnStart = null!;
    internal Button btnReplay = null!;

    /// <summary>Of no use as long as the slider has the delay that is stored.</summary>
    internal Button btnSave = null!;
    internal Button btnTouch = null!;

    /// <summary>Of no use as long as the beats make no sense.</summary>
    internal Button btnTake = null!;
    internal Slider offsetTimeSlider = null!;

    private List<MusicNoteUI> noteViews = [];
    private TapDelay taps = new([], 0);
    /// <summary>
    /// Stays false if loading fails, which keeps the check from ever starting.
    /// </summary>
    private bool isLoaded;
    private State checkState;
    /// <summary>
    /// Index of the next note the drummer has to play; it also counts those played since the last
    /// replay.
    /// </summary>
    private int landed;

    private enum State
    {
        Ready,
        Checking,
        Finished,
    }

    /// <summary>
    /// Delays are stored for each output device, so the selected one is asked for anew at every
    /// read and write.
    /// </summary>
    private static string Output => SettingController.CurrentAudioOutputDeviceSelected;

    public void StartChecking()
    {
        if (!isLoaded)
            return;
        checkState = State.Checking;
        musicPlayer.Play();
        ShowButtons();
    }

    /// <summary>The drum was beaten.</summary>
    public void HandleTouchInput()
    {
        if (checkState != State.Checking)
            return;
        // Takes the place in the song at the moment the drum was beaten, not at the moment this
        // code runs, so that a slow frame does not add to the delay.
        double time = musicPlayer.GetAudioSource().TimeAt(DrumPad.TimeOfBeat(World));
        // The slider's value is the delay around which TapDelay searches. It is in milliseconds,
        // TapDelay works in seconds: 150 becomes 0.15.
        taps.Add((float)time, offsetTimeSlider.Value / 1000);
        ShowTaps();
    }

    public void ApplyOffsetTimeToSlider()
    {
        // Without a found delay the slider stays where it is.
        if (taps.Found is { } delay)
            offsetTimeSlider.Value = delay * 1000;
    }

    public void OnOffsetTimeSliderChanged(float offset)
    {
        currentOffsetTimeSliderText.Text = Write(offset) + "ms";
        // Compares what would be stored, not the exact place of the slider: with 120 stored, 120.7
        // still counts as unchanged.
        btnSave.IsUsable = MathF.Floor(offset) != SettingController.GetTimeNoteDelay(Output);
    }

    public void SaveOffsetTime()
    {
        SettingController.SetTimeNoteDelay(MathF.Floor(offsetTimeSlider.Value), Output);
        btnSave.IsUsable = false;
        ToastManager.Instance.Confirm("Successfully".Translated());
    }

    public void OnReplay()
    {
        if (!isLoaded)
            return;
        // TapDelay answers with indexes into this array, and ShowTaps uses them for noteViews, so
        // both must keep the same order. A new object also forgets all earlier taps.
        taps = new([.. noteViews.Select(note => note.startTime)], levelData.TimePerBeat);
        landed = 0;
        musicPlayer.Pause();
        musicPlayer.ChangeTime(0);
        checkState = State.Ready;
        ShowTaps();
        ShowButtons();
    }

    public void OnClose() => GameObject.SetActive(false);

    protected override void OnEnabled()
    {
        OnReplay();
        // OnReplay returns early while the song is loading. This call fills the label in that case
        // too, with a question mark for the delay.
        ShowTaps();
        offsetTimeSlider.Value = SettingController.GetTimeNoteDelay(Output);
        // Called directly, so that the text and the save button are right even when the stored
        // delay equals the value the slider already had.
        OnOffsetTimeSliderChanged(offsetTimeSlider.Value);
        // Taken back in OnDisabled; otherwise a key would count more than once after the screen is
        // opened again.
        GameInputManager.Instance.OnLanePressed += BeatWithKey;
    }

    protected override void OnFirstFrame()
    {
        // Bound before loading starts, so that no early answer is missed.
        musicPlayer.onLoadMusicCompleted += OnLoaded;
        musicPlayer.onLoadMusicError += OnFailed;
        if (
            LevelController.ins is not { } level
            || level.Songs.FindAnywhere(Song.TutorialId) is not { } song
        )
        {
            OnFailed();
            return;
        }
        levelData.Init(
            song.id,
            song.GetFileId() + level.Play.Difficulty.GetEnding(),
            mapData: null
        );
        musicPlayer.LoadSongAudio(song, (MapData?)null);
    }

    protected override void OnFrame()
    {
        if (!isLoaded)
            return;
        float now = musicPlayer.GetTime();
        if (checkState == State.Checking && now > musicPlayer.GetLength() - Ending)
            Finish(now);
        // While the song runs, the stars follow the music; afterwards they follow the scrolled
        // strip, whose units are divided by the stars' speed to get seconds.
        float seen = checkState == State.Finished ? timeLine.Position.X / MusicNoteUI.Speed : now;
        foreach (var note in noteViews)
            note.Show(note.startTime + offsetTimeSlider.Value / 1000 - seen);
        // The state is asked again because Finish may have changed it a few lines above.
        if (checkState == State.Checking)
            LetDrummerPlay(now);
    }

    protected override void OnDisabled()
    {
        musicPlayer.Pause();
        GameInputManager.Instance.OnLanePressed -= BeatWithKey;
        settingController.UpdateDelayTimeText();
    }

    /// <param name="milliseconds">None while the taps make no sense.</param>
    private static string Write(float? milliseconds) =>
        milliseconds is { } known ? MathF.Floor(known).ToString(CultureInfo.InvariantCulture) : "?";

    private void OnFailed()
    {
        busy.SetActive(false);
        ToastManager.Instance.showToast("Failed".Translated());
    }

    /// <summary>Notes that sound together are one star.</summary>
    private void OnLoaded()
    {
        // Of notes with equal start times, the first is kept. The rest of the class needs them in
        // ascending order: the drummer walks through them once, and TapDelay does a binary search.
        noteViews =
        [
            .. levelData.boxesOriginal.DistinctBy(note => note.start_time).Select(addNote),
        ];
        // A note is squeezed if it follows closely on one that is not, so that neighbours
        // alternate. Notes at 0, 0.3, 0.6 and 0.9 s give no, yes, no, yes.
        for (int i = 1; i < noteViews.Count; i++)
            noteViews[i].isSqueezed =
                !noteViews[i - 1].isSqueezed
                && noteViews[i].startTime - noteViews[i - 1].startTime < Room;
        // Must come before OnReplay, which does nothing without it.
        isLoaded = true;
        busy.SetActive(false);
        OnReplay();
    }

    private void Finish(float now)
    {
        musicPlayer.Pause();
        checkState = State.Finished;
        // The content is one view wider than the song played so far, so that scrolling can reach
        // exactly the moment at which it stopped. The position set next is that moment, and the
        // stars do not jump.
        timeLine.content!.SizeOffset = new(now * MusicNoteUI.Speed + timeLine.Rectangle.Size.X, 0);
        timeLine.Position = new(now * MusicNoteUI.Speed, 0);
        ShowButtons();
    }

    private void LetDrummerPlay(float now)
    {
        // A loop, since several notes may fall due within one long frame. The lanes are taken in
        // turn by the count of notes, not from the chart.
        while (landed < noteViews.Count && noteViews[landed].startTime <= now)
            drummer.singer.Sing(landed++ % GameInputManager.Lanes);
    }

    private void BeatWithKey(int lane) => HandleTouchInput();

    private void ShowTaps()
    {
        for (int i = 0; i < noteViews.Count; i++)
            if (taps.Hits.TryGetValue(i, out float late))
                noteViews[i].OnTouchedNote(late * 1000);
            else
                noteViews[i].StartAgain();
        btnTake.IsUsable = taps.Found != null;
        // From 1 to 15 hits the label counts them, as in 7/16. With none, or from 16 on, it shows
        // the delay, or a question mark if the taps do not agree.
        offsetText.Say(() =>
            taps.Hits.Count is > 0 and < TapDelay.FewestNotes and var hits
                ? $"{hits}/{TapDelay.FewestNotes}"
                : string.Format("OffsetTime: {0}ms".Translated(), Write(taps.Found * 1000))
        );
    }

    private void ShowButtons()
    {
        btnStart.GameObject.SetActive(checkState == State.Ready);
        btnTouch.GameObject.SetActive(checkState == State.Checking);
        btnReplay.GameObject.SetActive(checkState == State.Finished);
        timeLine.IsUsable = checkState == State.Finished;
        // Arrow keys beat the drum as well, and would pull the one and lead to the other.
        offsetTimeSlider.IsForFingers = btnBack.IsForFingers = checkState == State.Checking;
    }
}
