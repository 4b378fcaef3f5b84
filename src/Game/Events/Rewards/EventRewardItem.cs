using Lanternfall.Game.Backend;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Events;

public abstract class EventRewardItem : IEventRewardItem
{
    public string Title { get; set; } = "";
    public string IconUrl { get; set; } = "";

    public abstract string IconCachePath { get; }

    protected static Player Player => BattleGameConfiguration.Instance.Player;

    /// <summary>Without a server there is nobody to give it.</summary>
    public void Claim(Action? onSuccess, Action? onFailed)
    {
        if (ApplicationMonoServer.Instance?.Server is { } server)
            Claim(server, onSuccess, onFailed);
        else
            onFailed?.Invoke();
    }

    protected abstract void Claim(IApplicationServer server, Action? onSuccess, Action? onFailed);
}
