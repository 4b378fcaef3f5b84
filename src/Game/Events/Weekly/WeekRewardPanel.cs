/*
 * Shows a week's rewards side by side on a layer over the canvas. Add builds the layer and leaves
 * it switched off; Show fills it, switches it on and starts HideSoon, which switches it off after
 * three seconds. A click or the back key does so earlier.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Events;

/// <summary>Shows what a week has just brought, in the light, for a moment or until the player puts it away.</summary>
public sealed class WeekRewardPanel : Component
{
    private const float Seconds = 3;
    private const float Room = 560;
    private const float LargestReward = 250;

    public required GameObject tRewardHolder;

    public static WeekRewardPanel Add(GameObject canvas)
    {
        var layer = canvas.AddClosedLayer();
        layer.SetActive(false);
        layer.Add<Button>().TakesBackKey().Clicked.Bind(() => layer.SetActive(false));
        Radiance.Add(layer, 1000, 640, 0);
        var row = new GameObject("rewards", layer);
        row.Add(new Row { Spacing = new(24, 0), Align = new(0.5f) });
        row.Transform.Rectangle!.Fill();
        // The component sits on the layer itself, so switching its GameObject on or off takes the
        // whole panel along.
        return layer.Add(new WeekRewardPanel { tRewardHolder = row });
    }

    public void Show(List<EventReward> rewards)
    {
        // Clears what an earlier call has left, as hiding the panel keeps the row's children.
        tRewardHolder.DestroyChildren();
        // Shares 560 among the rewards, up to 250 for one: one or two get 250, four get 140.
        foreach (var (i, reward) in rewards.Index())
            AddReward(reward, Math.Min(LargestReward, Room / rewards.Count)).SettlesIn(i);
        GameObject.SetActive(true);
        StartRoutine(HideSoon());
    }

    private GameObject AddReward(EventReward reward, float across)
    {
        var won = new GameObject(reward.rewardId, tRewardHolder);
        won.Add<Rectangle>().SizeOffset = new(across, across + 80);
        won.AddPicture(new(across)).At(Anchor.Top).Sprite = reward.rewardIcon;
        won.AddText(reward.rewardName, TextStyle.Title, across, 0.5f).At(Anchor.Bottom, 0, 30);
        won.AddText(reward.Kind, TextStyle.OnGlow with { Size = 24 }, across, 0.5f)
            .At(Anchor.Bottom);
        return won;
    }

    private IEnumerator HideSoon()
    {
        yield return Wait.Seconds(Seconds);
        GameObject.SetActive(false);
    }
}
