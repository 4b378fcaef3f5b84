using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>What a touch or a miss is worth.</summary>
public partial class GameController
{
    /// <summary>So close to the hit line, as a part of the touch window, a touch is perfect.</summary>
    protected const float PERFECT_TOUCH_RATIO = 0.5f;
    protected const float GOOD_TOUCH_RATIO = 0.75f;
    protected const float COOL_TOUCH_RATIO = 0.9f;

    /// <summary>The note that was hit last. A press on an empty lane hurts whoever sang it.</summary>
    internal BoxBase? lastTouchedBox;

    public event BoxEvent? onTouchBox;

    /// <summary>Raised without a box.</summary>
    public event BoxEvent? onMissOrWrongTapBox;

    public virtual void HandleTouchOnNote(
        BoxBase box,
        int touchIndex,
        Vector2 point,
        Vector2 touchPoint
    ) { }

    public virtual void HandleLongTouchedOnNote(BoxBase box, int touchIndex, Vector2 point) { }

    public virtual void HandleTouchEndOnNote(BoxBase? box, int touchIndex) { }

    public virtual JudgementState GetTouchState(BoxBase box) => JudgementState.BAD;

    /// <summary>Judges a touched note, counts it and shows the judgement.</summary>
    public virtual JudgementState PlayBoxTouchedEffectText(BoxBase box) => GetTouchState(box);

    public virtual void HandleTouchSuccessNote(BoxBase box) { }

    public virtual void HandleEndTouchSuccessNote(BoxBase box) { }

    public virtual void HandleMissNote(BoxBase box) { }

    /// <summary>Somebody sings: the voices are heard again.</summary>
    public virtual void TruePressButton(bool isOpponent) { }

    /// <summary>A press on a lane without a note.</summary>
    public virtual void MissPressButton(int lane, bool isSecondLaneSet) { }

    public virtual void MissNote(
        int boxId,
        int lane,
        int combinedNotes,
        int damage,
        string noteTag
    ) { }

    public virtual void ApplyMissPenalty(int lane, int damage, string noteTag) =>
        onMissOrWrongTapBox?.Invoke(null);

    public virtual void OnTouchedBox(BoxBase? box)
    {
        if (box != null)
            onTouchBox?.Invoke(box);
    }
}
