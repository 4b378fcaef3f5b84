/*
 * Holds the state of the setup panel and opens, locks and closes it. One Show prepares a search
 * and the other an invitation; both set the mode flags, then let Open arrange the shared parts,
 * and then fill in week and difficulty. The flags decide later which settings can be changed and
 * how a search runs. CanChangeSetting locks the panel when a search or invitation starts, and
 * Reopen undoes that when it comes to nothing.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Battles;

/// <summary>Sets a battle up: what is played, and against whom.</summary>
public sealed partial class CustomBattleController : Component
{
    public required PlayerUI playerUI;
    public required PlayerUI foeUI;
    public required Button btnFindBattle;
    public required Button btnInviteBattle;

    /// <summary>In the place of the button that began it.</summary>
    public required GameObject searching;
    public required NetworkErrorController somethingWentWrong;
    public required CustomBattleWeekController customBattleWeekController;
    public required CustomBattleDifficultyController customBattleDifficultyController;
    public required CustomBattleSongController customBattleSongController;
    public required CustomBattleCharacterController customBattleCharacterController;
    public required TimerController timerController;
    public required CustomBattleInvitingController waitingForAcceptation;

    /// <summary>Tells that the friend does not want to play now.</summary>
    public required GameObject animMatchDeclined;

    /// <summary>What the foe is to the player.</summary>
    public required Label inviting;
    public required GameObject closeButton;

    /// <summary>
    /// Has to be set before a friend is invited, since both the invite button and a crossed
    /// invitation use it without a check.
    /// </summary>
    internal NotificationController notificationController = null!;

    /// <summary>The player chooses the song and the side too.</summary>
    private bool isCustomMatch;
    /// <summary>
    /// Hides the week's number and locks the week until FindRandomPlayer rolls it.
    /// </summary>
    private bool isRandomWeek;

    /// <summary>Everything is left to chance.</summary>
    private bool isQuickMatch;

    /// <summary>The friend who is invited, or nobody yet.</summary>
    private BaseUser foe = new EmptyFriend();

    /// <summary>
    /// These are looked up anew on each use. Level and Server expect their instances to exist, and
    /// the marks only quiet the compiler.
    /// </summary>
    private static BattleGameConfiguration Battle => BattleGameConfiguration.Instance;
    private static LevelController Level => LevelController.ins!;
    private static IApplicationServer Server => ApplicationMonoServer.Instance!.Server!;

    /// <summary>Opens it to look for somebody.</summary>
    public void Show(bool isCustomMatch, bool isRandomWeek, bool isQuickMatch)
    {
        (this.isCustomMatch, this.isRandomWeek) = (isCustomMatch, isRandomWeek);
        // All three flags have to stand before Open, which reads isCustomMatch to decide whether
        // song and side may be changed.
        this.isQuickMatch = isQuickMatch;
        // Kept for SearchAgain. The Show for a friend does not write it, so an invitation leaves
        // the last search in place.
        Battle.Search = new(isCustomMatch, isRandomWeek, isQuickMatch);
        Open(new EmptyFriend());
        customBattleWeekController.ChangeWeek(Battle.Settings.week, hideNumber: isRandomWeek);
        customBattleWeekController.AllowManualChange(!isRandomWeek);
        customBattleDifficultyController.ChangeDifficulty(
            Battle.Settings.difficulty,
            hide: isQuickMatch
        );
        if (isQuickMatch)
            OnFindBattle_FreeMatch();
    }

    public void ShowQuickMatch() =>
        Show(isCustomMatch: false, isRandomWeek: true, isQuickMatch: true);

    /// <summary>Opens it to invite a friend.</summary>
    public void Show(Friend friend)
    {
        (isCustomMatch, isRandomWeek, isQuickMatch) = (true, false, false);
        // Open hides the foe, so the friend's picture is switched on only after it.
        Open(friend);
        inviting.Say(() => friend.Type.Translated());
        foeUI.UpdateUI(friend);
        foeUI.GameObject.SetActive(true);
        KeepInWeek(1, allowChange: true);
        customBattleDifficultyController.ChangeDifficulty(Battle.Settings.difficulty, hide: false);
        CanChangeSetting(true);
    }

    /// <summary>One step back: a search ends first. That of a quick match is all there is.</summary>
    public void Close()
    {
        // In an ordinary search the first call ends the search and the second closes the panel. In
        // a quick match one call does both.
        if (isSearching)
        {
            StopSearch();
            if (!isQuickMatch)
                return;
        }
        GameObject.SetActive(false);
    }

    public void KeepInWeek(int week, bool allowChange)
    {
        customBattleWeekController.AllowManualChange(allowChange);
        customBattleWeekController.ChangeWeek(week, hideNumber: false);
    }

    /// <summary>
    /// Locking hides all four choices. Unlocking shows week and difficulty in every mode, but song
    /// and side only in a custom match. KeepChoice can bring those two back for viewing after a
    /// lock.
    /// </summary>
    public void CanChangeSetting(bool isAllowed)
    {
        if (!isAllowed)
        {
            customBattleCharacterController.HideSelection();
            customBattleSongController.HideSelection();
            customBattleDifficultyController.HideSelection();
            customBattleWeekController.HideSelection();
            return;
        }
        if (isCustomMatch)
        {
            customBattleCharacterController.ShowSelection();
            customBattleSongController.ShowSelection();
        }
        customBattleDifficultyController.ShowSelection();
        customBattleWeekController.ShowSelection();
    }

    /// <summary>
    /// The service can outlive this panel and would otherwise go on calling it.
    /// </summary>
    protected override void OnDestroyed() => UnsubscribeMatchEvents();

    /// <summary>
    /// Puts every shared part into its starting state, whatever an earlier use left behind. The
    /// type of the user decides the mode: EmptyFriend shows the search button, anybody else the
    /// invite button and what they are to the player.
    /// </summary>
    private void Open(BaseUser invited)
    {
        foe = invited;
        bool isInvitation = invited is not EmptyFriend;
        btnFindBattle.GameObject.SetActive(!isInvitation);
        searching.SetActive(false);
        btnInviteBattle.GameObject.SetActive(isInvitation);
        btnFindBattle.IsUsable = btnInviteBattle.IsUsable = true;
        inviting.GameObject.Parent!.SetActive(isInvitation);
        foeUI.GameObject.SetActive(false);
        animMatchDeclined.SetActive(false);
        waitingForAcceptation.Hide();
        closeButton.SetActive(true);
        playerUI.UpdateUI(Battle.Player);
        AllowChoiceOfSong();
        GameObject.SetActive(true);
    }

    /// <summary>
    /// Needed again after a search, because KeepChoice has taken the buttons of song and side away.
    /// </summary>
    private void AllowChoiceOfSong()
    {
        customBattleSongController.AllowManualChange(isCustomMatch);
        customBattleCharacterController.AllowManualChange(isCustomMatch);
    }

    /// <summary>Nothing came of it: the player can choose again.</summary>
    private void Reopen()
    {
        CanChangeSetting(true);
        AllowChoiceOfSong();
        closeButton.SetActive(true);
        // Both are made usable, though only one is on show; which one is visible was decided in
        // Open, and GiveUpSearch brings back the search button itself.
        btnFindBattle.IsUsable = btnInviteBattle.IsUsable = true;
    }
}
