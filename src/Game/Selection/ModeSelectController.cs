using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Events;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>Lets the player choose how to play, and leads to the screens of each way.</summary>
public sealed partial class ModeSelectController : MenuController
{
    /// <summary>On the menu: how far the player is in the story.</summary>
    public Label? weekText;

    /// <summary>On the menu: how many songs there are.</summary>
    public Label? songCountText;

    /// <summary>None outside its scene.</summary>
    public static new ModeSelectController? ins => (ModeSelectController?)MenuController.ins;

    protected override void OnWake()
    {
        base.OnWake();
        VIPAvatarHandler.GiveFrame();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        SceneLoading.Instance.EndLoading();
        if (SceneLoadingIcon.CoversScreen)
            SceneLoadingIcon.Instance.EndLoading();
        ApplicationClient.Instance.BackupClient.Settle(null, null);
        StartRoutine(TellServer());
        var backTo = Level.Play.Leave();
        if (preSubscene == "")
            preSubscene = backTo;
        HasLedOn = currentSubScene != "" || preSubscene != "";
        // Free play leads back to its list, so whoever comes to the menu from there has only just started the game.
        var wayIn =
            Level.Play.Mode == GameMode.FreePlay ? null : waysIn.GetValueOrDefault(Level.Play.Mode);
        if (currentSubScene == "")
            Level.Play.SetMode(GameMode.StoryMode);
        if (preSubscene != "")
        {
            // What opens now may say at once that it wants to be open the next time too.
            var wanted = preSubscene;
            preSubscene = "";
            if (!EventWays.Return(wanted) && !MainNavigation.GoOn(this, wanted))
                OpenSubScreen(wanted);
        }
        else if (wayIn != null)
            World.Presses.Cursor.AppearAgain(wayIn);
        ShowProgress();
        StartRoutine(MakeAhead());
    }

    /// <summary>What it has not heard yet can wait until the menu is seen.</summary>
    private static IEnumerator TellServer()
    {
        yield return Wait.NextFrame;
        LevelController.ins?.eventService.SendOpenPoints();
        yield return Wait.NextFrame;
        PlayerInfoController.Instance.CheckAndUpdatePlayerInfoCloud(
            GameConfig.PP_RANKING_TABLE_KEY
        );
    }

    /// <summary>
    /// What a player may open is made while he still looks at the menu, a part in each frame, and painted when all of it is
    /// there. Whatever he opens before that is made at once.
    /// </summary>
    private IEnumerator MakeAhead()
    {
        // Most players open one of these first.
        yield return Wait.NextFrame;
        Find(StoryScreen.Build);
        yield return Wait.NextFrame;
        Find(FreePlayScreen.Build);
        yield return Wait.Seconds(1);
        // Their pictures are on their way already.
        yield return Wait.Until(() => World.Resources.Preloading.IsCompleted);
        yield return ShopController.MakeAhead();
        yield return SettingController.MakeAhead();
        yield return Looks.MakeAhead();
        Action[] parts =
        [
            () => _ = SceneLoadingIcon.Instance,
            () => GachaController.ins?.MakeAhead(),
            () => LoginBonusController.ins?.MakeAhead(),
            () => RewardSystem.ins.GetRewardReceivedPopup(),
            PlayerStatisticsCanvasManager.MakeAhead,
            () => Find(AchievementsScreen.Build),
            () => Find(ChallengesScreen.Build),
            () => Find(EventBoardScreen.Build),
            () => Find(LeaderboardScreen.Build),
        ];
        foreach (var make in parts)
        {
            make();
            yield return Wait.NextFrame;
        }
        yield return PaintAhead();
    }

    private void ShowProgress()
    {
        if (LevelController.ins is not { } level)
            return;
        int week = level.Story.FindLastOpen(GameMode.StoryMode);
        weekText?.Say(() => WeekInfo.Tell(week));
        songCountText?.Say(() =>
            string.Format("{0} songs".Translated(), level.Catalogue.Songs.Count)
        );
    }
}
