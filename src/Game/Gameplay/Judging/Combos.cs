/*
 * Rewards runs of hits in two separate ways. CheckAndShowComboInTurn counts hits turn by turn and
 * shows the number at the turn's last note. ShowPlayerCombo200Effect compares the whole combo with
 * a threshold and switches an effect and an echo on the player's character on or off. It can be
 * called again and again, since what is already shown is not started twice.
 */
using System.Globalization;
using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Gameplay;

/// <summary>What a long run of hits brings.</summary>
internal sealed class Combos(GameController game)
{
    private static readonly Vector2 AboveHead = new(0, 1);

    internal ComboTextEffect? comboTextEffectEachTurn;
    /// <summary>
    /// The turn that the count belongs to; it only moves forward, when a note of a later turn
    /// arrives.
    /// </summary>
    private int comboTurnIndex;
    private int comboInTurnCount;

    /// <summary>No note of the turn was missed.</summary>
    internal bool isComboInTurnAlive = true;
    private GameObject? combo200Effect;
    private EchoFX? comboEcho;

    /// <summary>Counts a note that leaves the lanes; the last one of a turn shows how many were hit.</summary>
    public void CheckAndShowComboInTurn(BoxBase box)
    {
        // The opponent's notes are left out, so they neither count nor begin a new turn.
        if (
            GameConfig.SHOW_COMBO_IN_TURN_ENABLE == 0
            || !comboTextEffectEachTurn.Exists()
            || box.isOpponent
        )
            return;
        var note = box.boxBaseData;
        // The first note of a later turn clears the count and revives the run. This must come
        // before the check below, or one broken turn would silence all that follow.
        if (note.turnIndex > comboTurnIndex)
            (comboTurnIndex, comboInTurnCount, isComboInTurnAlive) = (note.turnIndex, 0, true);
        // An untouched note is not counted, and if it is the turn's last one, no text appears for
        // that turn.
        if (!isComboInTurnAlive || !box.isTouched)
            return;
        comboInTurnCount++;
        if (!note.isLastNoteOfTurn)
            return;
        comboTextEffectEachTurn.ShowComboText(comboInTurnCount);
        if (game.mapData?.CurrentMyPlayer is { } player)
            player.PlayAnimationByName(player.animComboName);
    }

    /// <summary>Lets the player's character shine while the combo is very long.</summary>
    public void ShowPlayerCombo200Effect()
    {
        // The effect is only decoration, so a failure is logged and does not reach the caller.
        try
        {
            // A combo equal to the threshold already counts as long.
            if (game.Score.Combo < GameConfig.COMBO_EFFECT_THRESHOLD)
                EndLongCombo();
            else if (LocalStoreHub.Instance.GetPlayerDataStorage().IsContinuousComboEffect())
                ShowLongCombo();
        }
        catch (Exception failure)
        {
            Log.Error("ShowPlayerCombo200Effect: " + failure.Message);
        }
    }

    private void ShowLongCombo()
    {
        if (game.mapData?.CurrentMyPlayer is not { } player)
            return;
        // Only an effect that is missing or switched off is shown, so the girlfriend's animation
        // plays once per showing and not at each further hit.
        if (
            game.playerCombo200EffectTemplate != null
            && combo200Effect.OrNone() is not { IsSwitchedOn: true }
        )
            ShowEffectOn(player);
        if (!comboEcho.Exists())
            comboEcho = Echo(player);
    }

    private void ShowEffectOn(Character player)
    {
        // The copy is made once and reused for later long combos.
        combo200Effect =
            combo200Effect.OrNone() ?? game.playerCombo200EffectTemplate!.Copy(player.GameObject);
        var place = combo200Effect.Transform;
        place.LocalPosition = AboveHead;
        // The same size on every character, however often it is shown.
        var scale = player.Transform.LocalScale;
        // The template's scale is divided by the character's: 1 on a character of scale 2 gives
        // 0.5. A scale of 0 would mean dividing by zero, so 1 is used.
        var whole = game.playerCombo200EffectTemplate!.Transform.LocalScale;
        place.LocalScale = new(
            scale.X == 0 ? 1 : whole.X / scale.X,
            scale.Y == 0 ? 1 : whole.Y / scale.Y
        );
        combo200Effect.SetActive(true);
        var drummer = game.mapData!.CurrentGirlFriendPlayer;
        drummer?.PlayAnimationByName(drummer.anim200ComboName);
        Log.Info($"Showing 200 combo effect at combo: {Combo}");
    }

    private EchoFX Echo(Character player)
    {
        // A component left over from an earlier long combo is taken again, so all its values are
        // set anew and it is switched back on.
        var echo = player.GameObject.GetOrAdd<EchoFX>();
        echo.subject = player.GameObject.InChildren<SpriteRenderer>()?.GameObject;
        echo.TimeBtwSpawns = 0.15f;
        echo.timeExist = 0.5f;
        echo.colorChange = new SKColor(255, 255, 255, 31);
        echo.scaleTarget = 1;
        echo.timeScale = 0.3f;
        echo.relativePositionTarget = AboveHead;
        echo.timeMove = -1;
        echo.material = game.playerCombo200EffectMaterial;
        echo.IsEnabled = true;
        Log.Info($"Added EchoFX to player at combo: {Combo}");
        return echo;
    }

    private void EndLongCombo()
    {
        if (combo200Effect.OrNone() is { IsSwitchedOn: true } effect)
        {
            effect.SetActive(false);
            Log.Info($"Hiding 200 combo effect at combo: {Combo}");
        }
        if (comboEcho.OrNone() is not { } echo)
            return;
        echo.IsEnabled = false;
        // Forgetting the echo makes the next long combo set it up again, on whoever is the
        // player's character by then.
        comboEcho = null;
        Log.Info($"Disabled EchoFX at combo: {Combo}");
    }

    private string Combo => game.Score.Combo.ToString(CultureInfo.InvariantCulture);
}
