/*
 * Builds and drives the popup that asks for a tap mode before a song starts. Add makes a layer
 * with a grid of mode buttons and a play button, then puts the component on the canvas and keeps
 * the layer as its container. Show remembers the song and reveals that layer, so it has to come
 * before OnPlaySong for a song to start. A click on a mode writes it to SettingController.TapMode,
 * and the marks on the buttons are then drawn from that setting, which is where the choice lives.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Selection;

/// <summary>Before a song that is sung on its side: where the player wants to tap.</summary>
public sealed class SelectTapAreaControlMode : Component
{
    private const int Modes = 4;
    private const float Width = 560;
    private const float Gap = 14;
    /// <summary>
    /// Two cells and the gap between them fill the popup inside its insets: an inset of 20, say,
    /// would give (560 - 40 - 14) / 2 = 253.
    /// </summary>
    private const float Cell = (Width - 2 * Space.Inset - Gap) / 2;

    private static SelectTapAreaControlMode? instance;

    public GameObject container = null!;

    /// <summary>Each shows what it stands for.</summary>
    private Button[] buttons = [];
    private GameLandscapeSongUI? songUI;

    static SelectTapAreaControlMode() => ProcessState.OnReset(() => instance = null);

    /// <summary>None where no song is sung on its side.</summary>
    public static SelectTapAreaControlMode? ins => instance.OrNone();

    internal static SelectTapAreaControlMode Add(GameObject canvas)
    {
        var layer = canvas.AddPopupLayer();
        var popup = layer.AddPopup(Icon.Touch, Skin.Sky, Width);
        popup.AddText("Where do you tap?", TextStyle.Subject, Width - 2 * Space.Inset, 0.5f);
        var grid = new GameObject("modes", popup);
        grid.Add(
            new Grid
            {
                Columns = 2,
                CellSize = new(Cell, 150),
                Spacing = new(Gap),
            }
        );
        grid.Transform.Rectangle!.FitHeight = true;
        var made = new SelectTapAreaControlMode { container = layer };
        // Modes are added in rising order, so the button at index i stands for mode i + 1.
        // ShowChosen relies on this.
        made.buttons = [.. Enumerable.Range(1, Modes).Select(mode => made.AddMode(grid, mode))];
        popup
            .AddButton("Play", new(0, Space.MainButton), Skin.Amber, Icon.Play)
            .Clicked.Bind(made.OnPlaySong);
        return canvas.Add(made);
    }

    public void Show(GameLandscapeSongUI song)
    {
        songUI = song;
        container.SetActive(true);
    }

    public void Hide() => container.SetActive(false);

    /// <param name="mode">From 1 to 4.</param>
    public void OnSelectControlMode(int mode)
    {
        SettingController.TapMode = (TapMode)mode;
        ShowChosen();
    }

    public void OnPlaySong()
    {
        Hide();
        // A song entry that is missing or gone by now is skipped: the popup still closes, but
        // nothing starts.
        songUI.OrNone()?.StartPlaySong();
    }

    protected override void OnWake() => instance = this;

    protected override void OnFirstFrame() => ShowChosen();

    private Button AddMode(GameObject grid, int mode)
    {
        var button = grid.AddPressable("mode " + mode, new(Cell, 150), Skin.Paper, 44);
        button
            .GameObject.AddPiece("phone", new(Cell - 24, 126), new LyingPhone((TapMode)mode))
            .MovesWithButton(fades: true);
        button.Clicked.Bind(() => OnSelectControlMode(mode));
        return button;
    }

    private void ShowChosen()
    {
        // The index counts from 0 and the modes from 1, so mode 3 marks the button at index 2. A
        // setting outside 1 to 4 leaves no button marked.
        foreach (var (i, button) in buttons.Index())
            button.IsSelected = (int)SettingController.TapMode == i + 1;
    }
}
