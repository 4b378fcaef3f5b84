using System.Globalization;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Settings;

/// <summary>Where the notes are hit, and from where they come.</summary>
public sealed partial class SettingController
{
    private static readonly string[] Directions = ["Notes down", "Notes up"];

    internal Selector tapAreaPositionSetting;
    internal Selector noteDirectionSetting;

    /// <summary>Shows at once what the settings change.</summary>
    internal PlayingPicture? preview;

    /// <summary>The presets, and as the fourth one where the player has put the line, if he has.</summary>
    private List<string> tapAreaPositionNames = ["LOW", "MEDIUM", "HIGH"];
    private AdjustTapAreaPositionController? adjustTapAreaScreen;

    public void OnAddTapAreaPosition() => ChooseTapLine(TapAreaPositionSetting + 1);

    public void OnMinusTapAreaPosition() => ChooseTapLine(TapAreaPositionSetting - 1);

    public void OnShowCustomTapAreaPositionScreen()
    {
        adjustTapAreaScreen ??= TapLineScreen.Build(this);
        adjustTapAreaScreen.Show();
    }

    /// <summary>The player has put the line somewhere else.</summary>
    /// <param name="screenY">In pixels from below.</param>
    public void OnUpdateCustomTapAreaPosition(float screenY)
    {
        CustomTapAreaPosition = screenY;
        NameCustomPosition();
        ChooseTapLine(CustomPreset);
    }

    public void OnNoteDirectionClick()
    {
        CurrentNoteDirection = CurrentNoteDirection == 1 ? 0 : 1;
        ShowNoteDirection();
        // Rising notes are a way to play of their own, and the story has one too.
        string? note =
            CurrentNoteDirection == 1
                ? "Notes will rise in free play. For the story, choose “Notes up” on the menu."
            : Game != null ? "This will hold for the next song that you choose."
            : null;
        if (note != null)
            ToastManager.Instance.Confirm(note.Translated(), place: GameObject);
    }

    private void StartTapLine()
    {
        if (HasCustomTapAreaPosition)
            NameCustomPosition();
        else if (TapAreaPositionSetting == CustomPreset)
            TapAreaPositionSetting = GameConfig.TAP_AREA_POS_SETTING;
        ShowTapLine();
        ShowNoteDirection();
    }

    private void NameCustomPosition()
    {
        var name = CustomTapAreaPosition.ToString("0", CultureInfo.InvariantCulture);
        tapAreaPositionNames = [.. tapAreaPositionNames.Take(CustomPreset), name];
    }

    private void ChooseTapLine(int preset)
    {
        TapAreaPositionSetting = Around(preset, tapAreaPositionNames.Count);
        ShowTapLine();
        if (Game is not { Loading.IsDone: true, isNoteDownToUp: false } game)
            return;
        game.TapAreas.ReadHeights();
        // The settings cover the song, so nobody would see the line move.
        game.UpdateTapAreaPosition(0);
    }

    private void ShowTapLine()
    {
        string? own = TapAreaPositionSetting == CustomPreset ? "YOURS" : null;
        tapAreaPositionSetting.Show(tapAreaPositionNames, TapAreaPositionSetting, own);
        ShowLineInPicture();
    }

    private void ShowNoteDirection()
    {
        noteDirectionSetting.Show(Directions, CurrentNoteDirection);
        ShowLineInPicture();
    }

    /// <summary>Notes that rise have a line of their own, which stays in its place.</summary>
    private void ShowLineInPicture()
    {
        bool isRising = CurrentNoteDirection == 1;
        preview?.Rise(isRising);
        preview?.LineHeight = isRising
            ? PlayingPicture.RisingLineHeight
            : AdjustTapAreaPositionController.HeightInPicture(TapAreaPositionSetting);
    }
}
