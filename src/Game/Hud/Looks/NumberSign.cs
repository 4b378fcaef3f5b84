/*
 * Shows one number of the running game on a tilted sign and keeps it current by asking for it in
 * each frame. The public methods pair a way to read the number with a way to write it, and the
 * private Add builds sheet, title and label before it attaches the component. OnFrame compares
 * what it reads with what it showed last, so text is written only on a change.
 */
using System.Globalization;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Hud;

/// <summary>A number that the player plays for, on a sign at the side of the stage. It jumps whenever it grows.</summary>
internal sealed class NumberSign(Func<int> read, Func<int, string> write) : Component
{
    /// <summary>What a sign needs at its side of the stage.</summary>
    public const float Room = Edge + Width + 7;

    /// <summary>How far down it hangs.</summary>
    public const float Foot = 118;
    /// <summary>
    /// With Width and 7 more it makes Room, 141, which PlayingHud keeps free at both sides of a
    /// short score line; a change here narrows or widens that line too.
    /// </summary>
    private const float Edge = 12;
    private const float Width = 122;
    private const float Tilt = 1.5f;
    private const float Leap = 1.15f;
    private const float LeapTime = 0.2f;
    private static readonly TextStyle Figure = TextStyle.Figure with { Size = 29 };

    private Label number = null!;
    /// <summary>
    /// Below zero means that nothing was shown yet. A first reading of 0 therefore still counts as
    /// a change and gets written.
    /// </summary>
    private int shown = -1;

    /// <summary>Whether the player wants to see it.</summary>
    public required Func<bool> IsWanted { get; init; }

    public static GameObject AddScore(GameObject theatre, GameController game) =>
        Add(
            theatre,
            "Score",
            Anchor.TopLeft,
            new(() => game.Score.Points, static score => TextFormatUtil.FormatThousands(score))
            {
                IsWanted = static () => SettingController.IsShowHUD,
            }
        );

    /// <summary>How many notes were hit in a row.</summary>
    public static GameObject AddCombo(GameObject theatre, GameController game) =>
        Add(
            theatre,
            "Combo",
            Anchor.TopRight,
            new(
                () => game.Score.Combo,
                static combo => "×" + combo.ToString(CultureInfo.InvariantCulture)
            )
            {
                IsWanted = static () => SettingController.IsShowComboStatus,
            }
        );

    protected override void OnFrame()
    {
        int now = read();
        if (now == shown)
            return;
        // From 12 to 13 the sign leaps; from 12 back to 0 it only changes its text. The first
        // reading after -1 does not leap either.
        bool hasGrown = now > shown && shown >= 0;
        shown = now;
        number.Text = write(now);
        if (!hasGrown)
            return;
        // The number may grow again while the last leap still runs. Ending that one first keeps
        // two tweens from pulling at the same scale.
        World.Tweens.Kill(number.Transform);
        number.Transform.LocalScale = new(Leap);
        number.Transform.ScaleTo(1, LeapTime);
    }

    private static GameObject Add(GameObject theatre, string name, Vector2 corner, NumberSign sign)
    {
        var sheet = theatre.AddPiece(name, new(Width, 64), new Sign()).At(corner, Edge, 46);
        sheet.Transform.Rotation = corner.X == 0 ? Tilt : -Tilt;
        float room = Width - 22;
        var title = sheet.GameObject.AddText(name, TextStyle.Remark, room, 0.5f);
        title.At(Anchor.Top, 0, 7);
        // The label has to be in place before the sign joins the sheet, as OnFrame writes to it
        // without asking for null.
        sign.number = sheet.GameObject.AddLabel("", Figure, room, 0.5f).At(Anchor.Bottom, 0, 4);
        return sheet.GameObject.Add(sign).GameObject;
    }
}
