/*
 * Builds the hidden screen on which the hit line is moved. Build lays out the song, then makes the
 * controller with the song and the settings it needs, so that the sign can bind its buttons to it.
 * Only then does the controller join the canvas, and its lowest and highest positions are marked
 * with dotted lines.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Settings;

/// <summary>A song plays on, while the player pulls its hit line.</summary>
internal static class TapLineScreen
{
    private const float SignWidth = 500;

    public static AdjustTapAreaPositionController Build(SettingController settings)
    {
        // One above the settings, so that it covers them while they stay open below.
        var canvas = Screens.AddCanvas("TapLine", SettingsScreen.Order + 1);
        canvas.SetActive(false);
        var column = canvas.AddUprightNight();
        var song = PlayingPicture.Add(column).At(Anchor.Bottom);
        StageWings.Add(column);
        // These parts of the picture would only distract from the line.
        foreach (var part in new[] { song.rating.GameObject, song.combo, song.frameRate })
            part.SetActive(false);
        var made = new AdjustTapAreaPositionController
        {
            settingController = settings,
            tapArea = song,
        };
        AddGrip(song.line.GameObject);
        AddSign(column, made);
        canvas.Add(made);
        // The limits of the controller are in pixels of the screen, the edges in units of the
        // canvas. At a scale factor of 2, a limit of 300 pixels lies at a height of 150.
        float pixel = 1 / canvas.Get<Canvas>()!.ScaleFactor;
        AddEdge(column, made.Lowest * pixel);
        AddEdge(column, made.Highest * pixel);
        return made;
    }

    /// <summary>Hangs from the stage, over lanes where no finger has to go.</summary>
    private static void AddSign(GameObject screen, AdjustTapAreaPositionController made)
    {
        var sign = screen.AddPiece("sign", new(SignWidth, 160), new Sign(), holdsPresses: true);
        sign.At(Anchor.Top, 0, 396);
        const float room = SignWidth - 2 * Space.Inset;
        sign.GameObject.AddText("Pull the line where you want it", TextStyle.Name, room, 0.5f)
            .At(Anchor.Top, 0, 30);
        // Where notes rise to their line, it stays in its place.
        sign.GameObject.AddBadge("Notes down", Skin.Night)
            .GameObject.Parent!.At(Anchor.Top, 0, -17);
        sign.GameObject.Add(new Swaying { degrees = 0.6f });
        sign.GameObject.AddButton("Apply", new(230, Space.Button), Skin.Amber, Icon.Check)
            .At(Anchor.Bottom, 0, 24)
            .Clicked.Bind(made.OnClickApply);
        // The back key does the same as this button: it cancels and applies nothing.
        sign.GameObject.AddIconButton(Icon.Close, Skin.Paper, 50)
            .TakesBackKey()
            .At(Anchor.TopRight, -16, -16)
            .Clicked.Bind(made.Cancel);
    }

    /// <summary>Says that the line can be moved.</summary>
    private static void AddGrip(GameObject line)
    {
        var grip = line.AddPiece("grip", new(50, 150), new LineGrip());
        grip.GameObject.Add(new Swaying { growth = 0.08f });
    }

    /// <summary>
    /// The piece is 6 high and placed by its lower side, so 3 are taken off to bring the dashes,
    /// which run through its middle, to the height itself.
    /// </summary>
    private static void AddEdge(GameObject screen, float height) =>
        screen
            .AddPiece("edge", new(PlayingPicture.Width, 6), new Stitches())
            .At(Anchor.Bottom, 0, height - 3);
}
