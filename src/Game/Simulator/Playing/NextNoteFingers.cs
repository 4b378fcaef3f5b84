using Lanternfall.Engine.Input;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Simulator;

/// <summary>Every press, wherever it is, means the player's next note.</summary>
/// <param name="press">Told the note, the finger and where it is.</param>
internal sealed class NextNoteFingers(GameController game, Action<BoxBase, int, Vector2> press)
{
    private readonly bool[] areDown = new bool[LaneFingers.Most];

    /// <summary>Once a frame.</summary>
    /// <param name="waitingLine">A note that nobody has touched lets the song wait as soon as it is so far behind its line.</param>
    public void Step(float waitingLine)
    {
        if (GameController.IsSelfPlaying)
            return;
        Array.Clear(areDown);
        var presses = game.Fingers.Look();
        foreach (var one in presses)
            areDown[one.Finger] |= one.IsDown;
        foreach (var one in presses)
            if (one.Phase == TouchPhase.Began)
                using (game.Moment.At(one.Time))
                    Press(one.Finger, one.Point);
            else if (!one.IsDown)
                using (game.Moment.At(one.Time))
                    LetGo(one.Finger);
        foreach (var box in Find(box => box.isTouched))
            if (IsDown(box.touchIndex))
                game.HandleLongTouchedOnNote(box, box.touchIndex, box.boxPosition);
            else
                game.HandleTouchEndOnNote(box, box.touchIndex);
        if (Find(box => !box.isTouched).Exists(box => game.IsBoxOverLine(box, waitingLine)))
            game.PauseTutorial();
    }

    private void Press(int finger, Vector2 point)
    {
        if (Find(box => !box.isTouched && IsFreeFor(box, finger)) is not [var next, ..])
            return;
        game.PlayRecord.AddPressedLane(game.GetLanePress(point.X, finger));
        press(next, finger, point);
    }

    private void LetGo(int finger)
    {
        foreach (var box in Find(box => box.isTouched && box.touchIndex == finger))
            game.HandleLongTouchedOnNote(box, finger, box.boxPosition);
    }

    /// <summary>A finger keeps the note that it meant, even where it could not hit it.</summary>
    private bool IsFreeFor(BoxBase box, int finger) =>
        box.touchIndex < 0 || box.touchIndex == finger || !IsDown(box.touchIndex);

    private bool IsDown(int finger) => finger >= 0 && areDown[finger];

    /// <summary>The player's notes on their way, wherever they are, the first one first.</summary>
    private List<BoxBase> Find(Func<BoxBase, bool> isMeant) =>
        [
            .. game
                .NotePools.OnTheirWay()
                .Where(box => !box.isOpponent && !box.IsTouchEnd && isMeant(box))
                .OrderBy(box => box.noteStartTime),
        ];
}
