using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Backend;

/// <summary>What a player has to say.</summary>
public sealed class Feedback
{
    public string userId = World.Current.Data.DeviceId;

    /// <summary>The place of the chosen kind in the list of kinds.</summary>
    public int type;
    public string gamePackageId = GamePlayer.GamePackageId;
    public string email = "";
    public string content = "";
}
