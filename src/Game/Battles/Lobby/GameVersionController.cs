using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Battles;

/// <summary>Stands at the door to the other players: the server says whether this game is new enough to come in.</summary>
internal sealed class GameVersionController : Component
{
    public GameObject updatePopup = null!;
    public GameObject offlinePopup = null!;
    public GameObject strangerPopup = null!;

    private string storeAddress = "";

    /// <param name="enter">Runs when the player may come in, perhaps at once.</param>
    public void Check(IApplicationServer server, Action enter)
    {
        offlinePopup.SetActive(false);
        server.CheckGameVersion(
            answer =>
            {
                if (!IsDestroyed)
                    Decide(answer, enter);
            },
            () =>
                (server is BattleServer { IsStranger: true } ? strangerPopup : offlinePopup)
                    .OrNone()
                    ?.SetActive(true)
        );
    }

    public void onUpdate() => World.Device.OpenLink(storeAddress);

    /// <summary>Against the computer, for which nobody has to be online.</summary>
    public void GoToTrainingScene()
    {
        AudioManager2.Instance.PlaySFX("confirmMenu");
        AlphaLoading.Instance.StartLoading();
        StartRoutine(Go());

        IEnumerator Go()
        {
            yield return Wait.Seconds(1);
            var player = new OfflinePlayer();
            player.LoadOfflineIdentity();
            BattleGameConfiguration.Instance.Player = player;
            DebugLog.Log("GameVersionController.GoToTrainingScene: Initialized OfflinePlayer");
            World.Scenes.Load(SceneController.SCENE_LEVEL_SELECT);
        }
    }

    private void Decide(GameVersionResponse answer, Action enter)
    {
        Log.Info("Update option: " + answer.updateOption);
        if (answer.updateOption is not ("flexible" or "immediate"))
        {
            enter();
            return;
        }
        storeAddress = answer.appStoreUrl;
        updatePopup.SetActive(true);
    }
}
