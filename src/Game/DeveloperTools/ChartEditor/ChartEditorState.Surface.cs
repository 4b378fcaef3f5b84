/*
 * Lets callers use the editor's methods without any effect: the void ones have empty bodies, and
 * those with a result give a new empty object, an empty list or 0. No argument is read and no
 * field is touched, so the calls can come in any order. BindControls in the other half of the
 * class passes seven of the handlers to the controls, so those names and parameters have to stay
 * in step with it.
 */
namespace Lanternfall.Game.DeveloperTools;

/// <summary>
/// All that others may ask the editor to do. None of it acts: charts are made in programs of their own, and turned into those
/// of the game by tools/Charts.
/// </summary>
public sealed partial class ChartEditorState
{
    // Charts and songs.
    public void SaveChart() { }

    public void LoadChart() { }

    public void OpenNewChart() { }

    public void OnChartLoaded() { }

    public void PrepareReload() { }

    public void OverwriteCheck() { }

    public void UpdateChartData() { }

    public void UpdateJsonData() { }

    public void LoadMusic() { }

    public void LoadSection() { }

    public void SetSongPlaying() { }

    public void UpdateAudioVolume() { }

    // The editor itself.
    public new void Destroy() { }

    public void UIEvent() { }

    public void OpenSubState() { }

    public void CloseSubState() { }

    public void GoToPlayState() { }

    public void OpenEditorPlayState() { }

    /// <summary>
    /// Bound to the slider, which is why it takes a float although the value goes unused.
    /// </summary>
    public void OnPlaybackSliderChanged(float value) { }

    public void OnMouseSnapToggleChanged(bool isOn) { }

    public void OnIgnoreProgressToggleChanged(bool isOn) { }

    public void OnShowLastGridButtonClicked() { }

    public void OnShowNextGridButtonClicked() { }

    public void OnNoteTypeLabelsButtonClicked() { }

    public void OnAlternateEditorButtonClicked() { }

    // Tabs.
    public void AddSongTab() { }

    public void AddEditTab() { }

    public void AddNoteTab() { }

    public void AddFileTab() { }

    public void AddDataTab() { }

    public void AddSectionTab() { }

    public void AddEventsTab() { }

    public void AddChartTab() { }

    public void AddViewTab() { }

    // The grid.
    public void CreateGrids() { }

    public void UpdateGridVisibility() { }

    public void UpdateHeads() { }

    public void UpdateScrollY() { }

    public void UpdateUpperBoxBg() { }

    public void UpdateWaveform() { }

    // Notes and events.
    public void AdaptNotesToNewTimes() { }

    public void ReloadNotesDropdowns() { }

    public void MoveSelectedNotes() { }

    public void PositionNoteXByData() { }

    public void StopMovingNotes() { }

    public void ReloadNotes() { }

    public void SoftReloadNotes() { }

    public void MakeNoteDataCopy() { }

    public void PasteCopiedNotesToSection() { }

    public void ActionPushNotes() { }

    public void UpdateSelectionBox() { }

    public void ActionRemoveNotes() { }

    public void OnSelectNote() { }

    public void UpdateSelectedEventText() { }

    public void ActionReplaceNotes() { }

    public void CreateNote() { }

    public void UpdateNotesRGB() { }

    public void CreateEvent() { }

    public void PositionNoteYOnTime() { }

    /// <summary>
    /// The path is not read. Each call gives a new CharacterFile with its initial values, never
    /// null.
    /// </summary>
    public CharacterFile LoadCharacterFile(string path) => new();

    /// <summary>
    /// Gives a new empty list and leaves the array that was passed in as it is. The result has no
    /// entry per channel, unlike wavData, which starts with two, so a caller must check the count
    /// before taking result[0].
    /// </summary>
    public List<List<List<float>>> WaveformData(
        float[] samples,
        int channels,
        float start,
        float end,
        float multiplier,
        List<List<List<float>>>? array,
        float steps
    ) => [];

    /// <summary>
    /// No folder is searched. The list is empty and not null, so a loop over it simply does
    /// nothing.
    /// </summary>
    public List<string> LoadFileList(
        string mainFolder,
        string? optionalList,
        string[]? fileTypes
    ) => [];

    /// <summary>
    /// Gives 0 for each section, as GetMaxNoteTime does, so section 5 spans 0 to 0 and a caller
    /// must not divide by that length.
    /// </summary>
    public float GetMinNoteTime(int section) => 0;

    public float GetMaxNoteTime(int section) => 0;
}
