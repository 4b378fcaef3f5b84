using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Battles;

/// <summary>Calls out what has just arrived, but not to somebody who sees it on the board.</summary>
internal sealed class NewNotificationController : Component
{
    public required GameObject newNotificationsContainer;

    /// <summary>Those of the last time. What went and comes back is news again.</summary>
    private INotification[] shownNotifications = [];

    public void Show(IEnumerable<INotification> notifications)
    {
        INotification[] now = [.. notifications];
        foreach (var one in now)
            if (
                GameObject.IsActive
                && !Array.Exists(shownNotifications, old => old.Identifier == one.Identifier)
            )
                InvitationCards.AddBanner(newNotificationsContainer).Show(one);
        shownNotifications = now;
    }

    protected override void OnDisabled() => newNotificationsContainer.DestroyChildren();
}
