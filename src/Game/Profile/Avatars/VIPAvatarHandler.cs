using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Profile;

/// <summary>Knows whose frame is the one for friends of the house.</summary>
public sealed class VIPAvatarHandler : Singleton<VIPAvatarHandler>
{
    /// <summary>Everybody is one on his own device, and gets the frame unless he has earned another.</summary>
    public static void GiveFrame()
    {
        if (LocalProgressStore.GetCurrentLocalFrameId() == ListFrameDataMaster.DEFAULT_FRAME_ID)
            LocalProgressStore.SetCurrentLocalFrameId(ListFrameDataMaster.VIP_FRAME_ID);
    }

    /// <param name="playerId">Empty for the player of this device.</param>
    [Promised]
    public bool IsVIP(string playerId) =>
        playerId.Length == 0 || BattleGameConfiguration.Instance.Player.Id == playerId;
}
