using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>
/// Teaches the first song. It holds the music where something has to be learned, and lets it go on when the player has met the
/// note or read what there is to read. The first note of a lane waits right on its shape; later ones wait only for a player who
/// would be too late for a perfect hit.
/// </summary>
public sealed class TutorialController : Component
{
    private const int InFront = 200;

    private readonly bool[] knownLanes = new bool[4];
    private readonly List<GameObject> hints = [];
    private Dialog? prompt;
    private bool opponentNoteShown;
    private bool firstNoteShown;
    private bool longNoteShown;
    private bool wrongTapShown;

    private static GameController? Game => GameStatic.Game;

    /// <summary>Nobody has to learn anything while the game plays itself.</summary>
    private static bool IsTeaching =>
        Game is { gameState: GameState.PLAYING }
        && PresentPlay.ins?.Mode != GameMode.Cloud
        && !GameConfig.AUTO_PLAY;

    protected override void OnFirstFrame()
    {
        if (Game is not { } game)
            return;
        game.onTouchBox += OnTouchBox;
        game.onMissOrWrongTapBox += OnMissOrWrongTap;
        GameConfig.IS_SHOW_OP_NOTE_IN_TUTORIAL = 0;
    }

    protected override void OnFrame()
    {
        if (!IsTeaching)
            return;
        foreach (var note in NotesOf(isLong: false))
            Watch(note);
        foreach (var note in NotesOf(isLong: true))
            WatchLong(note);
    }

    /// <summary>In time for a good hit.</summary>
    private bool MustWait(BoxBase note) =>
        note is { isTouched: false, isOpponent: false }
        && Game!.IsBoxOverLine(note, 0)
        && (!knownLanes[note.lane] || Game.GetTouchState(note) != JudgementState.PERFECT);

    private static IEnumerable<BoxBase> NotesOf(bool isLong) =>
        Game!
            .NotePools.Of("", isLong)
            .usedObjects.ToArray()
            .Select(one => one.Get<BoxBase>())
            .OfType<BoxBase>();

    private void Watch(BoxBase note)
    {
        if (MustWait(note))
            Hold(note);
        else if (
            !opponentNoteShown
            && GameConfig.IS_SHOW_OP_NOTE_IN_TUTORIAL >= 1
            && note.isOpponent
            && Game!.IsBoxTouchLine(note)
        )
            ExplainOpponent(note);
    }

    /// <summary>The very first time in words too.</summary>
    private void Hold(BoxBase note)
    {
        Stop(note);
        float lane = note.Transform.Position.X;
        if (firstNoteShown)
            Point("tutorial-hand", lane);
        else
            Explain("tutorial-first-note", "tutorial-hand", lane);
        firstNoteShown = true;
    }

    /// <summary>A late frame may have carried the note past the reach of the player, who could then never go on.</summary>
    private static void Stop(BoxBase note)
    {
        Game!.PauseTutorial();
        Game.Jumps.GoBackTo(note);
    }

    private void ExplainOpponent(BoxBase note)
    {
        opponentNoteShown = true;
        int order = note.icon.sortingOrder;
        Stop(note);
        Explain("tutorial-opponent-note", "tutorial-warning", note.Transform.Position.X);
        note.icon.sortingOrder = InFront;
        prompt?.WhenOver(() => note.icon.sortingOrder = order);
    }

    private void WatchLong(BoxBase note)
    {
        if (!MustWait(note))
            return;
        if (longNoteShown)
        {
            Hold(note);
            return;
        }
        longNoteShown = true;
        Stop(note);
        Explain("tutorial-long-note", "tutorial-hand", note.Transform.Position.X);
    }

    private void OnTouchBox(BoxBase? note)
    {
        if (note is { isOpponent: false })
            Learn(note.lane);
        if (
            Game is not { canTouchedNote: true, gameState: GameState.PAUSE_TUTORIAL }
            || PresentPlay.ins?.Mode == GameMode.Cloud
        )
            return;
        GameConfig.IS_SHOW_OP_NOTE_IN_TUTORIAL = 1;
        GoOn();
        prompt.OrNone()?.End();
    }

    /// <summary>The first note of each lane is cheered, the very first one by the whole street.</summary>
    private void Learn(int lane)
    {
        if (knownLanes[lane])
            return;
        if (!knownLanes.Contains(true))
            AudioManager2.Instance.PlayCheers();
        knownLanes[lane] = true;
        Game!.mapData?.opPlayer.OrNone()?.PlayAnimationByName("Hey");
    }

    private void OnMissOrWrongTap(BoxBase? note)
    {
        if (!IsTeaching || wrongTapShown || !Game!.canTouchedNote)
            return;
        wrongTapShown = true;
        Explain("tutorial-wrong-tap", "tutorial-warning", 0);
    }

    private void Explain(string dialogue, string hint, float x)
    {
        Game!.PauseTutorial();
        Point(hint, x);
        prompt = Templates.Make(dialogue)?.Get<Dialog>();
        prompt?.Load("", GoOn);
    }

    /// <summary>At the place where the note has to be met.</summary>
    private void Point(string hint, float x)
    {
        if (Templates.Make(hint) is not { } made)
            return;
        float y = Game!.GetPerfectAreaPosition(Game.isNoteDownToUp).Y;
        made.Transform.Position = new(x, y);
        hints.Add(made);
    }

    private void GoOn()
    {
        Game?.ResumeTutorial();
        foreach (var hint in hints)
            hint.OrNone()?.Destroy();
        hints.Clear();
    }
}
