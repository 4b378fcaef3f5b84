using Lanternfall.Game.Chart;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Notes;

/// <summary>What happens to a note that is hit, held and let go.</summary>
public partial class BoxBase
{
    /// <summary>How much further a note is held before it bursts again, in units.</summary>
    private const float RepeatDistance = 3;

    internal bool isTouched;

    /// <summary>It is a long one that was hit.</summary>
    internal bool canTouchLong;

    /// <summary>It was hit, let go and counted.</summary>
    internal bool isTouchEnded;

    /// <summary>The judgement was shown.</summary>
    internal bool isJudged;
    internal JudgementState touchedState = JudgementState.BAD;

    /// <summary>Where it was when it was hit.</summary>
    internal float startTouchPositionY;

    /// <summary>How much of it was held, in units.</summary>
    internal float heldDistance;
    private float lastRepeatDistance;

    public bool IsTouchEnd => isTouched && isTouchEnded;

    internal bool IsHeld => canTouchLong && !isTouchEnded;

    private NoteEventPayload Payload => new(animIndex, noteTag, !isOpponent);

    /// <summary>Somebody plays for this side whose hits are judged.</summary>
    private bool IsJudgedSide => !isOpponent || IsTwoPlayerMode;

    [Promised]
    public JudgementState GetBoxTouchedState() => touchedState;

    public JudgementState GetBoxState() => touchedState;

    public void SetBoxTouchedState(JudgementState state) => touchedState = state;

    /// <inheritdoc cref="Hit"/>
    [Promised]
    public bool touchedBox(float offset, float containerY) => Hit();

    /// <summary>The note is hit. False when it was already.</summary>
    internal bool Hit()
    {
        if (isTouched)
            return false;
        if (harm > 0)
        {
            Hurt();
            return true;
        }
        controller!.TruePressButton(isOpponent);
        Heal();
        icon.IsEnabled = false;
        isTouched = true;
        startTouchPositionY = boxPosition.Y;
        if (!IsTwoPlayerMode && !isOpponent && !isJudged)
            Judge();
        if (IsLongNote())
            BeginHold();
        else
            SingOnce();
        controller.OnTouchedBox(this);
        onTap.Raise();
        return true;
    }

    /// <summary>A long note is held on.</summary>
    /// <param name="distance">How much of it has passed, in units.</param>
    public void longTouchedBox(float distance)
    {
        if (isTouchEnded || !IsLongNote())
            return;
        heldDistance = MathF.Max(heldDistance, distance);
        if (
            IsJudgedSide
            && touchedState == JudgementState.PERFECT
            && distance > lastRepeatDistance + RepeatDistance
        )
            BurstAgain(distance);
        ShortenLine(sizeY - distance);
        if (IsOver)
            EndWhole();
    }

    /// <summary>The note is let go, and counts.</summary>
    public void touchEnd()
    {
        if (!isTouched || isTouchEnded)
            return;
        if (!isOpponent)
            Score();
        if (IsLongNote())
            EndHold();
        isTouchEnded = true;
        lineObj?.SetActive(false);
    }

    /// <summary>It was held until its end. What has passed since the last frame was held too.</summary>
    private void EndWhole()
    {
        heldDistance = sizeY;
        touchEnd();
    }

    /// <summary>It was to be left alone: a mistake that is neither judged nor sung.</summary>
    private void Hurt()
    {
        icon.IsEnabled = false;
        isTouched = isTouchEnded = true;
        // Before it costs health, since that may be the end.
        if (PreGameOverController.Instance is { } end)
            (end.gameOverReason, end.touchNoteTarget) = (GameOverReason.HURT_NOTE, this);
        Burst(isRemembered: false);
        Notes.EventHandler.ins?.HandleEvent(this, EventItemType.TOUCHED_NOTE, Payload);
        controller!.Mistakes.Hurt(this);
        onTap.Raise();
    }

    /// <summary>Health for a hit, unless the stage has something else in mind with this note: then it is one that hurts.</summary>
    private void Heal()
    {
        if (Notes.EventHandler.ins?.HandleEvent(this, EventItemType.TOUCHED_NOTE, Payload) != true)
            controller!.HandleTouchSuccessNote(this);
        else if (PreGameOverController.Instance is { } end)
            (end.gameOverReason, end.touchNoteTarget) = (GameOverReason.HURT_NOTE, this);
    }

    private void Judge()
    {
        touchedState = controller!.PlayBoxTouchedEffectText(this);
        if (touchedState == JudgementState.PERFECT)
            Burst(isRemembered: true);
        controller.Score.TellStage();
        isJudged = true;
    }

    private void Burst(bool isRemembered) =>
        controller!.TouchEffects.Burst(
            this,
            new Vector2(boxPosition.X, PerfectLine),
            animIndex,
            touchEffectTemplate,
            isRemembered
        );

    private void BurstAgain(float distance)
    {
        lastRepeatDistance = distance;
        if (SettingController.IsTouchEffectRepeatingEnable)
            Burst(isRemembered: false);
        Haptics.Medium();
    }

    private void SingOnce()
    {
        foreach (var singer in FindSingers())
            singer.Sing(animIndex);
        if (IsJudgedSide)
        {
            controller!.TapAreas.DyeAnswer(lane, shownColor);
            controller.PlayTouchAnim(lane, isNoteDownToUp);
        }
        touchEnd();
    }

    private void BeginHold()
    {
        canTouchLong = true;
        RaiseLine();
        foreach (var singer in FindSingers())
            singer.SingLongStart(animIndex);
        if (IsJudgedSide)
        {
            controller!.TapAreas.DyeAnswer(lane, shownColor);
            controller.StartLoopTouchAnim(lane, isNoteDownToUp);
        }
        if (IsOver)
            touchEnd();
    }

    private void EndHold()
    {
        if (IsJudgedSide)
            controller!.StopLoopTouchAnime(lane, isNoteDownToUp);
        foreach (var singer in FindSingers())
            singer.SingLongEnd(animIndex);
        int bonus = calculateLength(heldDistance) - 1;
        if (isOpponent || bonus <= 0 || PresentPlay.ins?.Mode == GameMode.Food)
            return;
        int healed = (int)(controller!.Health.HoldingRatio * bonus);
        controller.healthBar?.Decrease(
            -healed,
            controller.mapData?.minHPRemainWhenEnemyDamage ?? 0
        );
    }
}
