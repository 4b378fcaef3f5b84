/*
 * Answers which cosmetic of each kind is in use by asking SkinKinds, which holds the choice; this
 * part of the class stores nothing itself. The checks for custom resources compare that answer
 * with the default id of the same kind. They are right only as long as these constants equal the
 * ids that SkinKinds gives for the defaults.
 */
using Lanternfall.Game.Cosmetics;

namespace Lanternfall.Game.Profile;

/// <summary>The cosmetic resources in use.</summary>
public sealed partial class PlayerDataStorage
{
    /// <summary>
    /// Compared as plain text with the id in use, so changing it here alone would make the default
    /// singer count as custom.
    /// </summary>
    public const string DefaultBoyfriendId = "default-bf";
    public const string DefaultOpponentId = "default-op";
    public const string DefaultGirlfriendId = "default-gf";
    public const string DefaultNoteId = "default-note";
    public const string DefaultMapId = "default-map";
    public const string DefaultSongId = "default-song";
    public const string DefaultHealthBarId = "default-health-bar";
    public const string DefaultTouchEffectId = "default-touch-effect";
    public const string DefaultComboTextId = "default-combo-text";
    public const string DefaultComboTextEachTurnId = "default-combo-text-each-turn";
    public const string DefaultCountdownId = "default-count-down-start-game";

    public string GetInUseBoyfriend() => SkinKinds.Singers.InUse;

    /// <summary>
    /// "default-bf" gives false, and a different id gives true, whether or not a resource of that
    /// id exists.
    /// </summary>
    public bool HasCustomBoyfriend() => GetInUseBoyfriend() != DefaultBoyfriendId;

    public string GetInUseOpponent() => SkinKinds.Rivals.InUse;

    public bool HasCustomOpponent() => GetInUseOpponent() != DefaultOpponentId;

    public string GetInUseGirlfriend() => SkinKinds.Drummers.InUse;

    public bool HasCustomGirlfriend() => GetInUseGirlfriend() != DefaultGirlfriendId;

    public string GetInUseNote() => SkinKinds.Notes.InUse;

    public bool HasCustomNote() => GetInUseNote() != DefaultNoteId;

    public string GetInUseMap() => SkinKinds.Stages.InUse;

    public string GetInUseHealthBar() => SkinKinds.HealthBars.InUse;

    public bool HasCustomHealthBar() => GetInUseHealthBar() != DefaultHealthBarId;

    public string GetInUseTouchEffect() => SkinKinds.TouchEffects.InUse;

    public bool HasCustomTouchEffect() => GetInUseTouchEffect() != DefaultTouchEffectId;

    public string GetInUseComboText() => SkinKinds.ComboTexts.InUse;

    public bool HasCustomComboText() => GetInUseComboText() != DefaultComboTextId;

    public string GetInUseComboTextEachTurn() => SkinKinds.TurnTexts.InUse;

    /// <summary>
    /// Texts for each turn are a kind of their own with their own default, so a custom combo text
    /// has no effect on this answer.
    /// </summary>
    public bool HasCustomComboTextEachTurn() =>
        GetInUseComboTextEachTurn() != DefaultComboTextEachTurnId;

    public string GetInUseCountdown() => SkinKinds.Countdowns.InUse;

    public bool HasCustomCountdown() => GetInUseCountdown() != DefaultCountdownId;

    /// <summary>
    /// Only drops the choice. What GetInUseMap gives afterwards is up to SkinKinds.Stages.
    /// </summary>
    public void ClearInUseMap() => SkinKinds.Stages.InUse = "";

    public void ClearInUseCharacters()
    {
        // Follows the list in SkinKinds, so a role added there is reset too without a change here.
        foreach (var role in SkinKinds.Roles)
            role.InUse = "";
    }
}
