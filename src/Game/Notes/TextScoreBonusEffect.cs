using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;
using SkiaSharp;

namespace Lanternfall.Game.Notes;

/// <summary>Says how well a note was hit: a word, the combo in digits, and a small line of text.</summary>
public sealed partial class TextScoreBonusEffect : PoolItemComponent
{
    private const int PreviewOrder = 200;
    private const int UsualDigits = 3;

    /// <summary>Of the line of text, for templates without a <see cref="container"/>.</summary>
    public SKColorF colorEffectBad = new(1, 1, 1);

    /// <inheritdoc cref="colorEffectBad"/>
    public SKColorF colorEffectCool = new(1, 1, 1);

    /// <inheritdoc cref="colorEffectBad"/>
    public SKColorF colorEffectGood = new(1, 1, 1);

    /// <inheritdoc cref="colorEffectBad"/>
    public SKColorF colorEffectPerfect = new(1, 1, 1);

    public SpriteRenderer gTextBad = null!;
    public SpriteRenderer gTextCool = null!;
    public SpriteRenderer gTextGood = null!;
    public SpriteRenderer gTextPerfect = null!;

    /// <summary>Holds everything but the line of text.</summary>
    public GameObject? container;

    /// <summary>The parts that the player can switch off.</summary>
    public GameObject? ratingContainer;

    /// <inheritdoc cref="ratingContainer"/>
    public GameObject? comboContainer;
    public Label? mainText;

    /// <summary>The places of the digits, from left to right.</summary>
    public List<SpriteRenderer> numSprites = [];

    /// <summary>The digits from 0 to 9.</summary>
    public List<Sprite> numSpritesSource = [];

    /// <summary>Goes with these words: what a lane says when its note was missed, and the digits that end a turn.</summary>
    public Sprite? missWord;

    /// <inheritdoc cref="missWord"/>
    public List<Sprite> turnDigits = [];

    /// <summary>
    /// So far beyond the hit line it stands, in the lane of the note that it judges. At 0 it stays where the stage has put it.
    /// </summary>
    public float distanceFromLine;
    public string id = "default-id";

    /// <param name="sortingOrder">The newest one has the highest and lies on top.</param>
    public void PlayEffectByState(
        JudgementState state,
        string comboText,
        string mainText,
        int sortingOrder
    )
    {
        var (word, color) = state switch
        {
            JudgementState.PERFECT => (gTextPerfect, colorEffectPerfect),
            JudgementState.GOOD => (gTextGood, colorEffectGood),
            JudgementState.COOL => (gTextCool, colorEffectCool),
            JudgementState.BAD => (gTextBad, colorEffectBad),
            _ => (null, default),
        };
        if (word == null)
            return;
        ShowOnly(word, sortingOrder);
        if (container == null)
        {
            PlayLine(word, "x" + comboText, color);
            return;
        }
        ShowParts(mainText);
        WriteCombo(comboText, sortingOrder);
        PlayAll(word);
    }

    /// <summary>A sample for those who choose a skin.</summary>
    [Promised]
    public void Preview()
    {
        container?.SetActive(true);
        ShowOnly(gTextPerfect, PreviewOrder);
        for (int i = 0; i < numSprites.Count; i++)
            ShowDigit(numSprites[i], i, PreviewOrder);
    }

    [Promised]
    public void SetSpriteRendererOrder(int order)
    {
        gTextPerfect.sortingOrder = order;
        foreach (var place in numSprites)
            place.sortingOrder = order;
    }

    /// <summary>Templates may have a fourth place for long combos.</summary>
    protected override void OnFirstFrame()
    {
        if (
            numSprites.Count == UsualDigits
            && numSprites[0].GameObject.Parent?.Children is { Count: > UsualDigits } places
            && places[UsualDigits].Get<SpriteRenderer>() is { } fourth
        )
            numSprites.Add(fourth);
    }

    private void ShowOnly(SpriteRenderer word, int order)
    {
        foreach (
            var one in (ReadOnlySpan<SpriteRenderer>)[gTextBad, gTextCool, gTextGood, gTextPerfect]
        )
            one.GameObject.SetActive(one == word);
        word.sortingOrder = order;
    }

    private void ShowParts(string text)
    {
        container!.SetActive(true);
        ratingContainer?.SetActive(SettingController.IsShowRatingStatus);
        comboContainer?.SetActive(SettingController.IsShowComboStatus);
        mainText?.GameObject.SetActive(SettingController.IsShowHUD);
        mainText?.Text = text;
    }

    private void WriteCombo(string combo, int order)
    {
        if (combo is "" or "0")
        {
            foreach (var place in numSprites)
                place.GameObject.SetActive(false);
            return;
        }
        combo = combo.PadLeft(UsualDigits, '0');
        for (int i = 0; i < numSprites.Count; i++)
            if (i < combo.Length)
                ShowDigit(numSprites[i], combo[i] - '0', order);
            else
                numSprites[i].GameObject.SetActive(false);
    }

    private void ShowDigit(SpriteRenderer place, int digit, int order)
    {
        place.GameObject.SetActive(true);
        place.sprite = numSpritesSource[digit];
        place.sortingOrder = order;
    }
}
