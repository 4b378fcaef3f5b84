using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

/// <summary>Shows any player and what he sings best, over whichever screen asks.</summary>
public sealed class PlayerStatisticsCanvasManager : Component
{
    internal const string Path = "Prefabs/PlayerStatisticsScreenCanvas";

    private static PlayerStatisticsCanvasManager? instance;

    public required PlayerStatisticsUI playerStatisticsUI;

    static PlayerStatisticsCanvasManager() => ProcessState.OnReset(() => instance = null);

    /// <summary>Made when it is first needed, and kept from then on.</summary>
    public static PlayerStatisticsCanvasManager Instance =>
        instance.OrNone()
        ?? (instance = Templates.MakeLasting<PlayerStatisticsCanvasManager>(Path));

    /// <summary>So that it only has to open.</summary>
    public static void MakeAhead()
    {
        if (instance.OrNone() == null)
            Instance.Close();
    }

    /// <summary>The player of this device.</summary>
    public void OpenOwn()
    {
        var storage = LocalStoreHub.Instance.GetPlayerDataStorage();
        Open(
            GamePlayer.CachedDeviceId,
            storage.GetPlayerName(),
            LocalProgressStore.GetCurrentLocalFrameId(),
            storage.GetPlayerAvatarId()
        );
    }

    public void Open(string playerId, string userName, string frameId, string avatarId) =>
        PlayerInfoController.Instance.GetAvatarIcon(
            avatarId,
            picture => Open(playerId, userName, frameId, picture),
            () => Open(playerId, userName, frameId, avatar: null)
        );

    /// <param name="avatar">None to keep the one before.</param>
    public void Open(string playerId, string userName, string frameId, Sprite? avatar)
    {
        GameObject.SetActive(true);
        playerStatisticsUI.Open(playerId, userName, frameId, avatar);
    }

    public void Close() => GameObject.SetActive(false);
}
