/*
 * Builds the card for the day's login reward and switches it between a collect button and a
 * collected badge. Show has to run first, since it sets the event, the popup and the two objects
 * that the other methods use. A click only hands the rewards to the popup; OnCollectedReward is
 * what stores the progress and flips the card.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Events;

/// <summary>Today's coins for coming back, as a card among the events.</summary>
internal sealed class ConsecutiveLoginEventItemController : Component
{
    private const float Height = 124;

    private GameObject collected = null!;
    private GameObject collectButton = null!;
    private EventRewardNotificationController notificationPopup = null!;
    private LoginGameEvent loginEvent = null!;

    public string EventId => loginEvent.EventId;

    public void Show(LoginGameEvent today, EventRewardNotificationController popup)
    {
        (loginEvent, notificationPopup) = (today, popup);
        GameObject.GetOrAdd<Rectangle>().SizeOffset = new(Space.Width, Height);
        var card = GameObject.AddCard(new(Space.Width, Height));
        card.Transform.Rectangle!.Fill();
        card.AddRosette(Icon.Calendar, Skin.Leaf, 84).At(Anchor.Left, 16);
        card.AddText(today.Title, TextStyle.Name with { Size = 28 }, 270)
            .At(Anchor.TopLeft, 116, 16);
        // The text starts 54 down and is 124 - 66 = 58 high, so it ends at 112, 12 above the
        // card's lower edge. The height is fixed so that longer text shrinks into it.
        var text = card.AddParagraph(today.PrimaryContent, TextStyle.Remark, 280, 0);
        (text.Rectangle.FitHeight, text.Rectangle.SizeOffset) = (false, new(280, Height - 66));
        (text.Align, text.Overflow) = (new(0, 1), TextOverflow.Shrink);
        text.At(Anchor.TopLeft, 116, 54);
        var button = card.AddButton("Collect", new(150, Space.Button), Skin.Amber);
        button.At(Anchor.Right, Space.Inset).Clicked.Bind(OnCollectRewardButtonClicked);
        collectButton = button.GameObject;
        collected = card.AddBadge("Collected", Skin.Leaf, Icon.Check).GameObject.Parent!;
        collected.At(Anchor.Right, Space.Inset);
        ShowCollected(today.IsCollected);
    }

    /// <summary>All of it is the player's.</summary>
    public void OnCollectedReward()
    {
        var storage = LocalStoreHub.Instance.GetLoginRewardStorage();
        // The count sets the size of the next reward and the time marks this one as collected, so
        // they are saved as one step.
        World.Preferences.SaveTogether(() =>
        {
            storage.IncrementReceivedCount();
            // The event's own day is stored, not the present time: a card left open past midnight
            // still marks the day it was made for.
            storage.SetLastCollectedTime(loginEvent.LocalPublishedDate);
        });
        ShowCollected(true);
        AnalyticsEvents.CustomGame.OnCollectedLoginReward(storage.GetReceivedCount());
    }

    /// <summary>The coins come at once, and so does the mark that they were collected.</summary>
    private void OnCollectRewardButtonClicked() =>
        World.Preferences.SaveTogether(() =>
            notificationPopup.Show(loginEvent.Rewards, loginEvent.EventId)
        );

    private void ShowCollected(bool isCollected)
    {
        collected.SetActive(isCollected);
        collectButton.SetActive(!isCollected);
    }
}
