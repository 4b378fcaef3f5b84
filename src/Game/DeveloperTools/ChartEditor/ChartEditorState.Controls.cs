/*
 * Holds the references to the editor's controls and ties some of them to the handlers in the other
 * half of the class. BindControls has to run after the fields are assigned, because a control that
 * is still null at that moment is passed over and not bound later. The handlers have empty bodies,
 * so moving a bound control changes nothing in the editor.
 */
using Lanternfall.Engine.Interface;

namespace Lanternfall.Game.DeveloperTools;

/// <summary>The controls of its scene, any of which may be missing.</summary>
public sealed partial class ChartEditorState
{
    public Slider? playbackSlider;
    public Toggle? mouseSnapToggle;
    public Toggle? ignoreProgressToggle;
    public TextField? hitsoundPlayerInput;
    public TextField? hitsoundOpponentInput;
    public TextField? metronomeInput;
    public TextField? instVolumeInput;
    public Toggle? instMuteToggle;
    public TextField? playerVolumeInput;
    public Toggle? playerMuteToggle;
    public TextField? opponentVolumeInput;
    public Toggle? opponentMuteToggle;
    public DropDown? gameOverCharDropDown;
    public TextField? gameOverSndInputText;
    public TextField? gameOverLoopInputText;
    public TextField? gameOverRetryInputText;
    public Toggle? noRGBToggle;
    public TextField? noteTextureInputText;
    public TextField? noteSplashesInputText;
    public DropDown? eventDropDown;
    public TextField? value1InputText;
    public TextField? value2InputText;
    public Label? selectedEventText;
    public Label? eventDescriptionText;
    /// <summary>
    /// Starts as an empty list and not as null, so it can be walked without the check that the
    /// controls need.
    /// </summary>
    public List<string> eventsList = [];
    public TextField? holdLengthInput;
    public TextField? noteTimeInput;
    public DropDown? noteTypeDropDown;
    public List<string> noteTypes = [];
    public Toggle? mustHitToggle;
    public Toggle? gfSectionToggle;
    public Toggle? altAnimSectionToggle;
    public Toggle? changeBpmToggle;
    public TextField? changeBpmInput;
    public TextField? beatsPerSecInput;
    public DropDown? stageDropDown;
    public DropDown? playerDropDown;
    public DropDown? opponentDropDown;
    public DropDown? girlfriendDropDown;
    public TextField? songNameInputText;
    public Toggle? allowVocalsToggle;
    public TextField? bpmInput;
    public TextField? scrollSpeedInput;
    public TextField? audioOffsetInput;
    public Button? showLastGridButton;
    public Button? showNextGridButton;
    public Button? noteTypeLabelsButton;
    public Button? alternateEditorButton;

    /// <summary>The music as loudness, by channel.</summary>
    public List<List<List<float>>> wavData =
    [
        [],
        [],
    ];

    /// <summary>
    /// Binds seven controls: the slider, two toggles and four buttons. The other fields get no
    /// handler here. Nothing is taken off again, so each call adds the handlers once more. The
    /// slider hands over a float, a toggle a bool and a button nothing, and the parameters of the
    /// handlers have to keep matching that.
    /// </summary>
    public void BindControls()
    {
        playbackSlider?.Changed.Add(OnPlaybackSliderChanged);
        mouseSnapToggle?.Changed.Add(OnMouseSnapToggleChanged);
        ignoreProgressToggle?.Changed.Add(OnIgnoreProgressToggleChanged);
        showLastGridButton?.Clicked.Add(OnShowLastGridButtonClicked);
        showNextGridButton?.Clicked.Add(OnShowNextGridButtonClicked);
        noteTypeLabelsButton?.Clicked.Add(OnNoteTypeLabelsButtonClicked);
        alternateEditorButton?.Clicked.Add(OnAlternateEditorButtonClicked);
    }
}
