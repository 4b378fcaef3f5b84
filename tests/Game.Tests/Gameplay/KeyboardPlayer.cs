using Lanternfall.Driving;
using Lanternfall.Engine.Input;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Tests.Gameplay;

/// <summary>Plays the arrow keys as a very good player does, and sees nothing but the notes on the lanes.</summary>
internal sealed class KeyboardPlayer(Driver driver, GameController game)
{
    private static readonly Key[] Keys =
    [
        Key.LeftArrow,
        Key.DownArrow,
        Key.UpArrow,
        Key.RightArrow,
    ];
    private readonly BoxBase?[] held = new BoxBase?[4];

    public int LongNotes { get; private set; }

    /// <summary>Presses what is at the hit line, and lets go of what is over.</summary>
    public void Look(IEnumerable<BoxBase> notes)
    {
        for (int lane = 0; lane < Keys.Length; lane++)
            if (held[lane] is { IsTouchEnd: true })
                Press(lane, null);
        foreach (var note in notes)
            if (!note.isOpponent && !note.isTouched && held[note.lane] == null && IsAtLine(note))
                Press(note.lane, note);
    }

    private bool IsAtLine(BoxBase note) =>
        MathF.Abs(note.boxPosition.Y - game.GetPerfectAreaPosition(note.isNoteDownToUp).Y) < 0.2f;

    private void Press(int lane, BoxBase? note)
    {
        held[lane] = note;
        LongNotes += note?.IsLongNote() == true ? 1 : 0;
        driver.World.Input.Keys.Report(Keys[lane], note != null);
    }
}
