namespace Lanternfall.Game.Profile;

/// <summary>The cosmetic resources in use.</summary>
public sealed partial class PlayerDataStorage
{
    public const string DefaultBoyfriendId = "default-bf";
    public const string DefaultOpponentId = "default-op";
    public const string DefaultGirlfriendId = "default-gf";
    public const string DefaultNoteId = "default-note";
    public const string DefaultMapId = "default-map";
    public const string DefaultHealthBarId = "default-health-bar";
    public const string DefaultTouchEffectId = "default-touch-effect";
    public const string DefaultComboTextId = "default-combo-text";
    public const string DefaultComboTextEachTurnId = "default-combo-text-each-turn";
    public const string DefaultCountdownId = "default-count-down-start-game";

    public string GetInUseBoyfriend() => InUse("", DefaultBoyfriendId);

    public bool HasCustomBoyfriend() => GetInUseBoyfriend() != DefaultBoyfriendId;

    public string GetInUseOpponent() => InUse("OP-", DefaultOpponentId);

    public bool HasCustomOpponent() => GetInUseOpponent() != DefaultOpponentId;

    public string GetInUseGirlfriend() => InUse("GF-", DefaultGirlfriendId);

    public bool HasCustomGirlfriend() => GetInUseGirlfriend() != DefaultGirlfriendId;

    public string GetInUseNote() => InUse("NOTE-", DefaultNoteId);

    public bool HasCustomNote() => GetInUseNote() != DefaultNoteId;

    public string GetInUseMap() => InUse("MAP-", DefaultMapId);

    public string GetInUseHealthBar() => InUse("healthbar-", DefaultHealthBarId);

    public bool HasCustomHealthBar() => GetInUseHealthBar() != DefaultHealthBarId;

    public string GetInUseTouchEffect() => InUse("toucheffect-", DefaultTouchEffectId);

    public bool HasCustomTouchEffect() => GetInUseTouchEffect() != DefaultTouchEffectId;

    public string GetInUseComboText() => InUse("combotext-", DefaultComboTextId);

    public bool HasCustomComboText() => GetInUseComboText() != DefaultComboTextId;

    public string GetInUseComboTextEachTurn() =>
        InUse("combotexteachturn-", DefaultComboTextEachTurnId);

    public bool HasCustomComboTextEachTurn() =>
        GetInUseComboTextEachTurn() != DefaultComboTextEachTurnId;

    public string GetInUseCountdown() => InUse("countdown-", DefaultCountdownId);

    public bool HasCustomCountdown() => GetInUseCountdown() != DefaultCountdownId;

    public void ClearInUseMap() => Delete(InUseKey("MAP-"));

    public void ClearInUseCharacters()
    {
        Delete(InUseKey(""));
        Delete(InUseKey("OP-"));
        Delete(InUseKey("GF-"));
    }

    private static string InUseKey(string prefix) => prefix + "InUseCharacter";

    /// <summary>A choice that was taken back is empty.</summary>
    private string InUse(string prefix, string defaultId) =>
        Get(InUseKey(prefix), "") is { Length: > 0 } chosen ? chosen : defaultId;
}
