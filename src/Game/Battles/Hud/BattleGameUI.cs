/*
 * Writes the song's title and both sides' name and accuracy on the signs of a battle, and turns
 * the pause action into a way out. UpdateScoreInfo takes both sides from the battle controller and
 * leaves the wording to Tell, so the two signs share one format. OnPauseScreenPlay closes an open
 * emoji panel or asks for confirmation, and the EXIT answer hands over to QuitBattleWithPenalty.
 * The base class hears of pausing and resuming in training matches only.
 */
using System.Globalization;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Online;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Battles;

/// <summary>Tells how both sides of a battle do. Where others pause, one can only leave.</summary>
public sealed class BattleGameUI : GameUI
{
    public Label? songName;

    /// <summary>The foe; the player has <see cref="GameUI.textInfo"/>.</summary>
    public Label? battleTextInfo;

    private static BattleGameConfiguration Battle => BattleGameConfiguration.Instance;

    public override void UpdateScoreInfo()
    {
        // Until the controller has a foe, nothing is written, not even the player's own sign.
        if (Game is not BattleGameController { foeGamePlay: { } foe } game)
            return;
        songName?.Text = PresentPlay.ins?.Song?.songName ?? "";
        Tell(textInfo, PlayerDataStorage.ShownName(Battle.Player.name), game);
        Tell(battleTextInfo, PlayerDataStorage.ShownName(foe.Foe.name), foe);
    }

    public void OnPauseScreenPlay()
    {
        // Escape takes one step back at a time, the button leaves at once.
        if (
            World.Input.Keys.WasPressed(Key.Escape)
            && Game is BattleGameController { playerEmojiController: { IsOpen: true } emojis }
        )
            emojis.TogglePanel();
        else
            ShowExitBattleConfirmPopup();
    }

    /// <summary>The song goes on meanwhile.</summary>
    public void ShowExitBattleConfirmPopup()
    {
        var popup = CommonPopup.ins;
        popup.Show(
            "Exit Battle?".Translated(),
            (
                Battle.IsInvitationMatch
                    ? "Leave your friend alone. Are you sure?"
                    : "You will lose crowns if you exit during battle. Are you sure?"
            ).Translated(),
            "CANCEL".Translated(),
            popup.Hide,
            "EXIT".Translated(),
            () =>
            {
                popup.Hide();
                (Game as BattleGameController)?.QuitBattleWithPenalty();
            },
            close: true
        );
    }

    /// <summary>Against others, the battle itself knows what to do.</summary>
    protected override void OnApplicationPaused()
    {
        if (Battle.IsTrainingMatch)
            base.OnApplicationPaused();
    }

    /// <summary>
    /// Has to test the same condition as OnApplicationPaused, or the base class would be told of a
    /// resume without its pause.
    /// </summary>
    protected override void OnApplicationResumed()
    {
        if (Battle.IsTrainingMatch)
            base.OnApplicationResumed();
    }

    /// <summary>
    /// Accuracy is printed as it comes, without scaling, so it must already be a percentage: 97.456
    /// reads 97.46% where the culture writes a point.
    /// </summary>
    private static void Tell(Label? label, string name, IGameScoreCounter side) =>
        label?.Say(() =>
            string.Format(
                CultureInfo.CurrentCulture,
                "{0}\nAccuracy:{1:F2}%".Translated(),
                name,
                side.Accuracy
            )
        );
}
