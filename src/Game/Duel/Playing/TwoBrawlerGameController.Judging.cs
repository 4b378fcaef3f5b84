/*
 * Turns hits and misses into points, words and a new state of the health bar. A box's direction,
 * or the half that was pressed, tells the lanes, and IsSecondPlayers turns that into a player.
 * Hits are judged, counted, shown as a word and then passed to the bar; late notes and vain
 * presses both end in CountMiss. Until duelGamePlay exists, nothing is counted.
 */
using System.Globalization;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Duel;

/// <summary>Gives every hit and every miss to the one whose lanes it was in.</summary>
public sealed partial class TwoBrawlerGameController
{
    /// <summary>From a hit line to the word that judges, which rises a little. Where it stands for itself, from the middle.</summary>
    private const float WordDistance = 0.85f;
    private const float RisingWordDistance = 0.5f;
    private const float FreeWordHeight = 4;

    /// <summary>By lane, those of the upper half last. A new one takes the place of the one before.</summary>
    private readonly TextScoreBonusEffect?[] words = new TextScoreBonusEffect?[8];

    /// <summary>
    /// The cast throws if the scene's health bar is of another type.
    /// </summary>
    private TwoBrawlerHealthBar Bar => (TwoBrawlerHealthBar)healthBar!;

    public override void HandleTouchSuccessNote(BoxBase box)
    {
        if (duelGamePlay is not { } duel)
            return;
        var judgement = GetTouchState(box);
        box.SetBoxTouchedState(judgement);
        if (IsSecondPlayers(box.isNoteDownToUp))
            duel.SecondPlayerTouched(box.TotalTouchedNotes, judgement);
        else
            duel.FirstPlayerTouched(box.TotalTouchedNotes, judgement);
        // Read only after the hit has been counted, since the word shows this number.
        int combo = PlayerOf(duel, box.isNoteDownToUp).Combo;
        PlayBoxTouchedEffectTextByState(box, judgement, box.isNoteDownToUp, combo);
        if (judgement == JudgementState.PERFECT)
            TouchEffects.Burst(
                box,
                new(box.boxPosition.X, box.PerfectLine),
                box.lane,
                box.touchEffectTemplate,
                isRemembered: true
            );
        UpdateDuelBar();
    }

    public override void HandleMissNote(BoxBase box)
    {
        // A missed note silences the voices until TruePressButton turns them up again; a press in
        // vain leaves them as they are.
        musicController?.musicPlayer?.SetVolume(Voices, 0);
        CountMiss(box.lane, box.isNoteDownToUp);
    }

    public override void MissPressButton(int lane, bool isSecondLaneSet)
    {
        PlayTouchAnimMiss(lane, isSecondLaneSet);
        CountMiss(lane, isSecondLaneSet);
    }

    public override void TruePressButton(bool isOpponent)
    {
        musicController?.musicPlayer?.SetVolume(Voices, 1);
        Haptics.Medium();
        StageFocus.KeepTurn();
    }

    private void UpdateDuelBar()
    {
        if (duelGamePlay != null)
            Bar.UpdateBar(duelGamePlay);
    }

    /// <summary>
    /// With the first player below, a miss in the upper half goes to the second player and
    /// opPlayer's singer; with the first player above, to the first and myPlayer's.
    /// </summary>
    private void CountMiss(int lane, bool isUpper)
    {
        if (duelGamePlay is not { } duel)
            return;
        if (IsSecondPlayers(isUpper))
            duel.SecondPlayerMissed();
        else
            duel.FirstPlayerMissed();
        var singer = IsSecondPlayers(isUpper) ? mapData?.opPlayer : mapData?.myPlayer;
        singer.OrNone()?.MissNote(lane);
        UpdateDuelBar();
    }

    /// <summary>Whose lanes are in that half.</summary>
    private static bool IsSecondPlayers(bool isUpper) => isUpper == IsSelectPlayer1;

    private static IDuelPlayer PlayerOf(DuelResultCalculator duel, bool isUpper) =>
        IsSecondPlayers(isUpper) ? duel.SecondPlayer : duel.FirstPlayer;

    private void PlayBoxTouchedEffectTextByState(
        BoxBase box,
        JudgementState judgement,
        bool isUpper,
        int combo
    )
    {
        if (GetTextScoreBonusEffect(box.textScoreBonusEffectTemplate.OrNone()) is not { } word)
            return;
        // The word handed out may still be listed under an earlier lane. It is struck off there
        // first, or the End below, or a later one for that lane, would stop it while it is in new
        // use.
        int known = Array.IndexOf(words, word);
        if (known >= 0)
            words[known] = null;
        // Lane 2 has place 2 in the lower half and 6 in the upper.
        int place = isUpper ? box.lane + 4 : box.lane;
        words[place].OrNone()?.End();
        words[place] = word;
        bool isTurned = isUpper && IsUpperTurned;
        word.Transform.Position = PlaceOf(word, box, isUpper, isTurned);
        word.Transform.LocalScale = new(isTurned ? -1 : 1);
        word.PlayEffectByState(
            judgement,
            combo.ToString(CultureInfo.InvariantCulture),
            "",
            JudgementTexts.NextOrder
        );
    }

    /// <summary>
    /// Outwards is up for the upper half and down for the lower. An upright word above its line
    /// rises away from it, so it starts nearer: with lines at 5 and -5 it stands at 5.5, a turned
    /// one at 5.85, and the lower half's at -5.85. Words without a distance of their own go to 4 or
    /// -4 in the middle.
    /// </summary>
    private Vector2 PlaceOf(TextScoreBonusEffect word, BoxBase box, bool isUpper, bool isTurned)
    {
        int outwards = isUpper ? 1 : -1;
        if (word.distanceFromLine <= 0)
            return new(0, outwards * FreeWordHeight);
        float distance = isUpper && !isTurned ? RisingWordDistance : WordDistance;
        return new(box.boxPosition.X, box.PerfectLine + outwards * distance);
    }
}
