using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Gameplay;

/// <summary>What a touch or a miss is worth.</summary>
public partial class GameController
{
    /// <summary>So close to the hit line, as a part of the touch window, a touch is perfect.</summary>
    protected const float PERFECT_TOUCH_RATIO = 0.5f;
    protected const float GOOD_TOUCH_RATIO = 0.75f;
    protected const float COOL_TOUCH_RATIO = 0.9f;

    /// <summary>The music player's second track.</summary>
    internal const int Voices = 1;

    /// <summary>The note that was hit last. A press on an empty lane hurts whoever sang it.</summary>
    internal BoxBase? lastTouchedBox;

    internal Combos Combos => field ??= new(this);

    public event BoxEvent? onTouchBox;

    /// <param name="touchPoint">Where the finger really is: a press in the wrong half of the screen does nothing.</param>
    public virtual void HandleTouchOnNote(
        BoxBase box,
        int touchIndex,
        Vector2 point,
        Vector2 touchPoint
    )
    {
        if (!box.isOpponent && IsPressLine(touchPoint.X, touchPoint.Y))
            box.Hit();
    }

    public virtual void HandleLongTouchedOnNote(BoxBase box, int touchIndex, Vector2 point)
    {
        if (box.canTouchLong)
            box.longTouchedBox(box.PastLine);
    }

    public virtual void HandleTouchEndOnNote(BoxBase? box, int touchIndex)
    {
        if (!box.Exists())
            return;
        box.touchEnd();
        Presses.heldBoxObjects.Remove(box.GameObject);
    }

    public virtual JudgementState GetTouchState(BoxBase box)
    {
        float distance = MathF.Abs(box.PastLine);
        float window = GetTouchAreaSpeedFactor();
        return distance <= PERFECT_TOUCH_RATIO * window ? JudgementState.PERFECT
            : distance <= GOOD_TOUCH_RATIO * window ? JudgementState.GOOD
            : distance <= COOL_TOUCH_RATIO * window ? JudgementState.COOL
            : JudgementState.BAD;
    }

    /// <summary>Judges a touched note, counts it and shows the judgement.</summary>
    public virtual JudgementState PlayBoxTouchedEffectText(BoxBase box)
    {
        var state = CountTouch(box);
        JudgementTexts.Show(state, box);
        Combos.ShowPlayerCombo200Effect();
        return state;
    }

    /// <summary>Counts a judgement that belongs to no note, and shows it.</summary>
    public void PlayBoxTouchedEffectTextByState(JudgementState state)
    {
        Score.CountHit(state);
        JudgementTexts.Show(state);
    }

    /// <summary>A note was hit: the opponent's cost health, the player's give some.</summary>
    public virtual void HandleTouchSuccessNote(BoxBase box)
    {
        if (!box.isOpponent)
        {
            lastTouchedBox = box;
            healthBar?.Increase(1);
            CameraNudge.Begin(box.lane);
        }
        else if (mapData is { enemyDamage: > 0 } stage)
            healthBar?.Decrease(
                stage.enemyDamage * Health.RivalsShare,
                stage.minHPRemainWhenEnemyDamage
            );
    }

    /// <inheritdoc cref="Combos.CheckAndShowComboInTurn"/>
    public virtual void CheckAndShowComboInTurn(BoxBase box) => Combos.CheckAndShowComboInTurn(box);

    public virtual void HandleMissNote(BoxBase box) { }

    /// <summary>Somebody sings: the voices are heard again.</summary>
    public virtual void TruePressButton(bool isOpponent)
    {
        var singer = isOpponent ? mapData?.opPlayer : mapData?.myPlayer;
        if (mapData is not { HasVoicePlayer: true } || singer?.IsVoiceEnabled != true)
            musicController?.musicPlayer?.SetVolume(Voices, 1);
        if (!isOpponent)
            Haptics.Medium();
        Mistakes.IsOpponentSinging = isOpponent;
        StageFocus.KeepTurn();
    }

    public virtual void OnTouchedBox(BoxBase? box)
    {
        if (box != null)
            onTouchBox?.Invoke(box);
    }

    /// <summary>Judges a touched note and counts it.</summary>
    protected JudgementState CountTouch(BoxBase box)
    {
        var state = GetTouchState(box);
        Score.CountHit(state);
        return state;
    }
}
