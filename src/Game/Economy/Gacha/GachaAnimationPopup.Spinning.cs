/*
 * Moves the strip of cards to the drawn one and then walks through what was won. Spin needs the
 * cards and targetIndex that PlayGachaAnimation prepares. While isSpinning is set, OnFrame scales
 * the cards and plays the passing sound; the end of the tween calls Reveal, whose sequence leads
 * to ShowWon. From there TellNext runs each time the won popup is hidden, until News is empty and
 * the whole popup closes.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Economy;

/// <summary>How the cards fly, and how the last one is revealed.</summary>
public sealed partial class GachaAnimationPopup
{
    private const float PassVolume = 0.5f;
    private const float Fade = 0.5f;
    private const float Grown = 1.5f;
    private const float Growth = 0.3f;

    private bool isSpinning;
    private Tween spin;

    /// <summary>Where the strip was when the last card passed.</summary>
    private float lastPassX;

    /// <summary>From one card to the next.</summary>
    private float Step => itemTemplates[0].Transform.Rectangle!.Size.X + itemSpacing;

    private float StripX => carouselContent.AnchoredPosition.X;

    protected override void OnFrame()
    {
        if (!isSpinning)
            return;
        // Measured from the last sound, not from a fixed grid: with a Step of 220, a jump from 0
        // to -500 sounds once, and the next is due at -720.
        if (MathF.Abs(StripX - lastPassX) >= Step)
            Pass();
        ScaleCards();
    }

    private void Spin()
    {
        isSpinning = true;
        lastPassX = 0;
        carouselContent.AnchoredPosition = default;
        ScaleCards();
        StartRoutine(PlayDrawSound());
        // The card at targetIndex lies at Step * targetIndex on the strip, so moving the strip by
        // the negative of that brings it to the middle.
        spin = carouselContent
            .MoveTo(new(-Step * targetIndex, 0), spinDuration)
            .Ease(Easing.OutQuart)
            .OnComplete(Reveal);
    }

    private IEnumerator PlayDrawSound()
    {
        // Starts the clip so late that it ends with the spin: 3 seconds less a clip of 1.2 means a
        // wait of 1.8. If the spin is over by then, it is not played.
        yield return Wait.Seconds(spinDuration - (drawSound?.Length ?? 0));
        if (isSpinning)
            AudioManager2.Instance.PlaySFX(drawSound);
    }

    private void Pass()
    {
        lastPassX = StripX;
        audioSource.Stop();
        audioSource.PlayOneShot(itemPassSound, PassVolume);
    }

    /// <summary>The nearer to the middle, the larger. The one in the middle lies over its neighbours.</summary>
    private void ScaleCards()
    {
        for (int i = 0; i < carouselItems.Count; i++)
        {
            // The distance counts in card widths and stops at two. With an itemScaleAmount of 1.2
            // the middle card has scale 1.2, one a single width away 1.1, and from two widths on
            // 1.
            float far = MathF.Min(MathF.Abs(i * Step + StripX) / (2 * (Step - itemSpacing)), 1);
            carouselItems[i].Transform.LocalScale = new(
                itemScaleAmount + (1 - itemScaleAmount) * far
            );
        }
        int nearest = Math.Clamp((int)MathF.Round(-StripX / Step), 0, carouselItems.Count - 1);
        carouselItems[nearest].GameObject.SiblingIndex = int.MaxValue;
    }

    private void Reveal()
    {
        // Scales once more at the final position, since OnFrame stops doing so when isSpinning is
        // cleared below.
        ScaleCards();
        // Chance may have decided only now what exactly it is.
        if (News.FirstOrDefault()?.icon is { } found)
            carouselItems[targetIndex].iconImage?.Sprite = found;
        gachaRewardEffect?.Appear();
        AudioManager2.Instance.PlaySFX(
            drawnReward!.rarity == GachaRarity.Legendary ? rareRevealSound : rewardRevealSound
        );
        var show = World.Tweens.Sequence();
        show.Append(
            carouselItems[targetIndex].Transform.ScaleTo(Grown, Growth).Ease(Easing.OutBack).Yoyo(2)
        );
        for (int i = 0; i < carouselItems.Count; i++)
            if (i != targetIndex)
                show.Join(carouselItems[i].GameObject.GetOrAdd<AlphaGroup>().FadeTo(0, Fade));
        show.Call(ShowWon);
        isSpinning = false;
        // Runs before ShowWon, which waits for the sequence and reads News only then.
        onComplete?.Invoke(drawnReward);
    }

    private void ShowWon()
    {
        carouselContent.GameObject.SetActive(false);
        titleText?.GameObject.SetActive(false);
        gachaRewardEffect?.GameObject.SetActive(false);
        closeButton.alpha = 0;
        closeButton.FadeTo(1, Fade);
        // Without news the drawn reward itself is shown; hiding it leads to TellNext, which then
        // closes.
        if (News.Count == 0)
            won.ShowRewardPopup(drawnReward!.icon, "", "", drawnReward.name.Translated());
        else
            TellNext();
    }

    private void TellNext()
    {
        if (News.Count == 0)
        {
            Hide();
            return;
        }
        var next = News[0];
        // Shortened before the popup opens, so that the next call takes the following entry. A new
        // list is made, and the one that was set stays as it was.
        News = [.. News.Skip(1)];
        won.Show(next, News);
    }
}
