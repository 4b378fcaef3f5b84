using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

/// <summary>Tells everybody who shows coins or gems when there are more or fewer. Whoever changes a balance calls it.</summary>
public sealed class PlayerInfoController : Singleton<PlayerInfoController>
{
    private readonly List<PlayerInfo> views = [];

    public void Register(PlayerInfo view)
    {
        if (!views.Contains(view))
            views.Add(view);
    }

    public void Unregister(PlayerInfo view) => views.Remove(view);

    public void UpdatePlayerCoin() => views.ForEach(view => view.UpdateCoinInfo());

    public void UpdatePlayerGem() => views.ForEach(view => view.UpdateGemInfo());
}
