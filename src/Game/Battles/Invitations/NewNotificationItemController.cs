/*
 * Shows one piece of news as a banner that removes itself: Show writes the text and starts Leave,
 * which waits, fades the group and destroys the object.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Battles;

/// <summary>Falls in from the top, and goes by itself.</summary>
internal sealed class NewNotificationItemController : Component
{
    private const float Seconds = 4;
    /// <summary>
    /// With the wait before it, a banner lasts about 4.4 seconds.
    /// </summary>
    private const float Leaving = 0.4f;

    public required Label txtContent;
    public required AlphaGroup group;

    public void Show(INotification notification)
    {
        txtContent.Text = notification.Content;
        StartRoutine(Leave());
    }

    private IEnumerator Leave()
    {
        yield return Wait.Seconds(Seconds);
        yield return group.FadeTo(0, Leaving);
        GameObject.Destroy();
    }
}
