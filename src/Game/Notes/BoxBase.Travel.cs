using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.Notes;

/// <summary>What a note notices on its way: the hit line, the moment when it is too late, the end of the lane.</summary>
public partial class BoxBase
{
    /// <summary>It cannot be missed: nobody sees it.</summary>
    internal bool ignoreTouch;

    /// <summary>It has reached the hit line.</summary>
    internal bool isTriggerPerfect;

    /// <summary>It is too late to hit it.</summary>
    internal bool isTriggerMissed;
    internal bool isMissHandled;
    internal bool hasExitedBottom;

    /// <summary>The height of its hit line.</summary>
    internal float PerfectLine => controller!.GetPerfectAreaPosition(isNoteDownToUp).Y;

    /// <summary>How far it has gone beyond its hit line.</summary>
    internal float PastLine => Past(PerfectLine);

    /// <summary>How far it goes on behind its middle.</summary>
    internal float Reach => Math.Max(HalfSize, sizeY - HalfSize);

    internal static float HalfSize => GameConfig.DEFAULT_BOX_SIZE * 0.5f;

    /// <summary>The end of a long note has passed the hit line.</summary>
    private bool IsOver => PastLine >= sizeY;

    /// <summary>How far it has gone beyond a height on its way.</summary>
    internal float Past(float height) =>
        isNoteDownToUp ? boxPosition.Y - height : height - boxPosition.Y;

    public virtual void OnTriggerPerfect()
    {
        isTriggerPerfect = true;
        onPerfectLine.Raise();
    }

    [Promised]
    public virtual void ClearTriggerPerfect()
    {
        isTriggerPerfect = false;
        onPerfectLine.Raise();
    }

    /// <summary>Lets the controller decide what the miss costs, in modes that have their own rules.</summary>
    public void HandleMissNote()
    {
        if (!isTouched && isMustTouch && controller?.isPlaying() == true)
            controller.HandleMissNote(this);
    }

    protected override void OnFrame()
    {
        if (controller == null || !controller.isPlaying() || isBoxTouchFail)
            return;
        NoticeMiss();
        NoticeExit();
        bool isAtLine = isMustTouch && controller.isTriggerPerfect(this);
        PlayItself(isAtLine);
        if (IsHeld && IsJudgedSide && IsOver)
            EndWhole();
    }

    /// <summary>The opponent's notes are always played, those of players when somebody else plays them.</summary>
    private void PlayItself(bool isAtLine)
    {
        bool isPlayed = !IsJudgedSide || GameController.IsSelfPlaying;
        if (!isPlayed || !isMustTouch)
            return;
        if (isAtLine && !isTouched)
            Hit();
        if (isTouched && IsLongNote())
            longTouchedBox(MathF.Abs(startTouchPositionY - boxPosition.Y));
    }

    private void NoticeMiss()
    {
        if (isTriggerMissed || !controller!.IsBoxPassTouchArea(this))
            return;
        isTriggerMissed = true;
        if (IsTwoPlayerMode)
            HandleMissNote();
        else if (!isMissHandled && !isTouched && !isOpponent && IsMustTouch)
            Miss();
    }

    private void Miss()
    {
        isMissHandled = true;
        if (Notes.EventHandler.ins?.HandleEvent(this, EventItemType.MISS_NOTE, Payload) == true)
            return;
        controller!.MissNote(boxID, lane, combinedNotes, MissDamage(), boxBaseData.note_tag);
        if (PreGameOverController.Instance is { } end)
            end.missNoteTarget = this;
        onMiss.Raise();
    }

    private int MissDamage()
    {
        float damage = controller!.Health.LostByMiss;
        if (damage > 0)
            return (int)damage;
        return IsLongNote() ? calculateLength(sizeY) : 1;
    }

    private void NoticeExit()
    {
        if (hasExitedBottom || !controller!.isTriggerExitBottom1(this))
            return;
        hasExitedBottom = true;
        if (GameConfig.AUTO_PLAY)
            EndWhole();
        endMoving();
    }

    /// <summary>Its way is over, wherever it is.</summary>
    internal void endMoving()
    {
        pool?.Release(GameObject, active: false);
        if (isMustTouch)
            controller!.countBoxPass(!isOpponent);
        lineObj?.SetActive(false);
        controller!.CheckAndShowComboInTurn(this);
    }
}
