/*
 * Draws one sign for each of the four lanes and lights it while a finger plays that lane. Add does
 * nothing unless the tap mode is Columns or Buttons; otherwise it builds each sign twice on the
 * same spot, resting and pressed. OnFrame then asks the touches anew and shows one of each pair.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Hud;

/// <summary>Shows where fingers play a wide window when that is not on the lanes, and answers to them there.</summary>
internal sealed class TapSigns : Component
{
    private const int Lanes = 4;
    private const float Button = 128;
    private const float ColumnHeight = 300;

    /// <summary>Below the buttons. They hide the keys of their lanes.</summary>
    private const float Foot = 36;

    public required GameController game;

    /// <summary>By lane: what is seen without a finger, and with one.</summary>
    private (GameObject Resting, GameObject Pressed)[] signs = [];

    public static void Add(GameObject screen, GameController game)
    {
        if (WideWindow.TapMode is not (TapMode.Columns or TapMode.Buttons))
            return;
        var all = new GameObject("tap signs", screen);
        all.Add<Rectangle>().Fill();
        bool areButtons = WideWindow.TapMode == TapMode.Buttons;
        var made = new TapSigns { game = game };
        // Set before the component is added, as OnFrame reads four entries and the array starts
        // empty.
        made.signs =
        [
            .. Enumerable
                .Range(0, Lanes)
                .Select(lane => areButtons ? AddButton(all, lane) : AddColumn(all, lane)),
        ];
        all.Add(made);
    }

    protected override void OnFrame()
    {
        for (int lane = 0; lane < Lanes; lane++)
        {
            bool isPressed = IsPressed(lane);
            signs[lane].Resting.SetActive(!isPressed);
            signs[lane].Pressed.SetActive(isPressed);
        }
    }

    private bool IsPressed(int lane)
    {
        // A touch that World.Presses holds lights no lane. Several fingers may light several lanes
        // in one frame.
        foreach (var touch in World.Input.Touches)
            if (
                touch.IsDown
                && !World.Presses.Holds(touch)
                && WideTouch.FindLane(game, touch.Position) == lane
            )
                return true;
        return false;
    }

    private static (GameObject, GameObject) AddButton(GameObject parent, int lane)
    {
        // Lanes 0 and 1 count from the left edge, 2 and 3 from the right. Were a lane .1 wide,
        // they would start at 0, .1, .8 and .9.
        float left = lane < 2 ? lane * WideWindow.Lane : 1 - (Lanes - lane) * WideWindow.Lane;
        var place = parent.AddUpright("button " + lane, left, WideWindow.Lane);
        return (Add(false), Add(true));

        GameObject Add(bool isPressed) =>
            place
                .AddPiece("face", new(Button), new NoteButton(lane, isPressed))
                .At(Anchor.Bottom, 0, Foot)
                .GameObject;
    }

    private static (GameObject, GameObject) AddColumn(GameObject parent, int lane)
    {
        // The cast keeps this from being a whole-number division, which would put all columns at
        // 0. Lane 3 starts at .75.
        var place = parent.AddUpright("column " + lane, lane / (float)Lanes, 1f / Lanes);
        return (Add(false), Add(true));

        GameObject Add(bool isPressed)
        {
            var light = place.AddPiece("light", default, new TapColumn(lane, isPressed)).Rectangle;
            (light.AnchorMin, light.AnchorMax) = (default, Anchor.BottomRight);
            light.Pivot = Anchor.Bottom;
            // The anchors already span the lower edge of the place, so 0 adds nothing to its
            // width, and the height rises from the foot.
            light.SizeOffset = new(0, ColumnHeight);
            return light.GameObject;
        }
    }
}
