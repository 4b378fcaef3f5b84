/*
 * Plays the card animation at a press of the test button, for a random reward from the box that
 * the assigned popup holds. When the animation reports its reward, the name goes to the log and
 * nothing more is done with it here.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Economy;

/// <summary>Lets developers see the cards fly without buying anything. Its box needs more than 30 rewards.</summary>
public sealed class GachaAnimationTester : Component
{
    private const int First = 30;

    public Button? testButton;
    public GachaAnimationPopup? gachaAnimationPopup;

    protected override void OnFirstFrame() => testButton?.Clicked.Add(Test);

    private void Test()
    {
        if (gachaAnimationPopup is not { gachaMaster: { } box } popup)
        {
            DebugLog.LogError("GachaAnimationPopup is not assigned!");
            return;
        }
        // The upper bound is exclusive: with 40 rewards the index runs from 30 to 39.
        var reward = box.listRewards[World.Random.Next(First, box.listRewards.Count)];
        popup.PlayGachaAnimation(
            box,
            reward,
            drawn => DebugLog.Log("Gacha complete! Received reward: " + drawn.name)
        );
    }
}
