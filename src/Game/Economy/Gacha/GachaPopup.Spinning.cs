/*
 * Shows a draw that DrawGacha has already paid and granted. StartSpin chooses the slot to stop at
 * and starts ShowAfterSpin, which waits while OnFrame moves the light. Stop, reached by the last
 * step or by SkipSpin, clears isSpinning, and the routine goes on to the news. It clears isDrawing
 * at its very end, so until then Close does nothing and a press can't start another draw.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Economy;

/// <summary>The light that runs around the things and stops at the one that was drawn.</summary>
public sealed partial class GachaPopup
{
    private const float spinStepInterval = 0.02f;
    private const int spinRoundsBeforeStop = 5;
    /// <summary>
    /// The light's own slot gets 1, those behind it 0.8, 0.6, 0.4 and 0.2.
    /// </summary>
    private const int Trail = 5;
    private const float ShakeSeconds = 1.8f;
    private const float ShakeDegrees = 16;

    private bool isSpinning;
    private float spinTimer;

    /// <summary>Where the light is. The next draw goes on from there.</summary>
    private int currentSlot;
    private int targetSlot;
    private int spinRound;

    /// <summary>For those who know already how a light runs.</summary>
    public void SkipSpin()
    {
        if (isSpinning)
            Stop();
    }

    protected override void OnFrame()
    {
        if (isSpinning)
            StepSpin();
    }

    private void StartSpin(RewardData reward, IReadOnlyList<RewardPopupEntry> news)
    {
        var places = listRewardUI.Index().Where(slot => slot.Item.rewardId == reward.id).ToList();
        // A reward can stand in several slots, or in none if the box holds more than there are
        // slots. Then the light ends where it began.
        targetSlot = places.Count > 0 ? ListShuffleUtils.PickRandom(places).Index : currentSlot;
        (spinRound, spinTimer, isSpinning) = (0, 0, true);
        AudioManager2.Instance.PlaySFX(drawSoundEff);
        lantern?.Transform.ShakeRotation(ShakeSeconds, ShakeDegrees, vibrato: 12, fadeOut: false);
        // Needs isSpinning set before it, or the routine would go straight on to the news.
        StartRoutine(ShowAfterSpin(reward, news));
    }

    private void StepSpin()
    {
        spinTimer += Clock.FrameTime;
        if (spinTimer < spinStepInterval)
            return;
        // A frame makes one step at most, and the time left over is dropped. At 60 frames a second
        // each step takes two frames, so ten slots take about 0.33 seconds.
        spinTimer = 0;
        currentSlot = (currentSlot + 1) % listRewardUI.Count;
        // Counts arrivals at slot 0, not full turns: from slot 7 to slot 2 of ten, the light takes
        // 3 + 40 + 2 = 45 steps.
        if (currentSlot == 0)
            spinRound++;
        if (spinRound >= spinRoundsBeforeStop && currentSlot == targetSlot)
            Stop();
        else
            for (int behind = 0; behind < Trail; behind++)
                SlotBehind(behind).Light((Trail - behind) / (float)Trail);
    }

    private void Stop()
    {
        isSpinning = false;
        foreach (var slot in listRewardUI)
            slot.Light(0);
        // After a skip the light is still on its way and jumps to the target.
        currentSlot = targetSlot;
        SlotBehind(0).Light(1);
    }

    /// <summary>
    /// The count is added because % keeps the sign in C#: 3 behind slot 1 of ten is (1 - 3 + 10) %
    /// 10 = 8.
    /// </summary>
    private GachaRewardItemUI SlotBehind(int places) =>
        listRewardUI[(currentSlot - places + listRewardUI.Count) % listRewardUI.Count];

    private IEnumerator ShowAfterSpin(RewardData reward, IReadOnlyList<RewardPopupEntry> news)
    {
        while (isSpinning)
            yield return null;
        if (IsRare(reward))
            AudioManager2.Instance.PlaySFX(rareSound);
        yield return Wait.Seconds(0.2f);
        RewardSystem.ins.Tell(news);
        UpdateInfo();
        yield return Wait.Seconds(0.5f);
        isDrawing = false;
    }

    private bool IsRare(RewardData reward) =>
        gachaMaster.Rewards.Exists(one =>
            one.reward == reward && one.rarity == GachaRarity.Legendary
        );
}
