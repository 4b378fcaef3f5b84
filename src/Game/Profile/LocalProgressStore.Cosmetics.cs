/*
 * Remembers which characters, avatars and frames the player owns and which avatar and frame are in
 * use. Ownership of characters and avatars is a flag per id, while the owned frames are one text
 * of ids with commas between them. Choosing something does not check that it is unlocked; callers
 * ask first.
 */
namespace Lanternfall.Game.Profile;

/// <summary>Characters, skins, avatars and frames.</summary>
public static partial class LocalProgressStore
{
    private const string AvatarKey = "CurrentLocalAvatarId";
    private const string FrameKey = "CurrentLocalFrameId";
    private const string FramesKey = "ListFrameIdUnlocked";
    /// <summary>
    /// Has to equal ListFrameDataMaster.DEFAULT_FRAME_ID, or the frame of a new player would not be
    /// found by its own id.
    /// </summary>
    private const string DefaultFrame = "default";

    /// <param name="prefix">Names the kind of resource: empty for player characters, "GF-", "OP-" and so on.</param>
    public static string MakeCharacterUnlockKey(string prefix, string resourceId) =>
        $"{prefix}UnlockCharacter{resourceId}";

    /// <summary>
    /// Looks at one family of keys: prefix "GF-" with id "7" reads "GF-UnlockCharacter7", and an
    /// empty prefix reads "UnlockCharacter7". Flags set with SetCharacterUnlockById have other keys
    /// and do not count here.
    /// </summary>
    public static bool IsCharacterUnlocked(string prefix, string resourceId) =>
        IsOn(MakeCharacterUnlockKey(prefix, resourceId));

    public static void SetCharacterUnlock(string prefix, string resourceId, int value) =>
        Preferences.SetInt(MakeCharacterUnlockKey(prefix, resourceId), value);

    /// <summary>The older family of unlocks, without kinds.</summary>
    public static bool IsCharacterUnlockedById(string id) => IsOn("unlock_char_" + id);

    public static void SetCharacterUnlockById(string id, int value) =>
        SetAndSave("unlock_char_" + id, value);

    public static bool IsAvatarUnlocked(string avatarId) => IsOn("AvatarIdStatus_" + avatarId);

    public static void SetAvatarUnlocked(string avatarId, int value) =>
        Preferences.SetInt("AvatarIdStatus_" + avatarId, value);

    public static int GetCurrentLocalAvatarId() => Preferences.GetInt(AvatarKey);

    public static void SetCurrentLocalAvatarId(int id) => Preferences.SetInt(AvatarKey, id);

    public static string GetCurrentLocalFrameId() => Preferences.GetText(FrameKey, DefaultFrame);

    public static void SetCurrentLocalFrameId(string id) => Preferences.SetText(FrameKey, id);

    /// <summary>
    /// "default,gold" gives two ids, and a player with nothing stored gets just "default". The ids
    /// are not trimmed, so a space after a comma would become part of an id. The list is new at
    /// each call; changing it stores nothing.
    /// </summary>
    [Promised]
    public static List<string> GetUnlockedFrameIds() =>
        [.. Preferences.GetText(FramesKey, DefaultFrame).Split(',')];

    public static int GetBFSelectCount() => Preferences.GetInt("BF_Select_Count");

    public static void SetBFSelectCount(int count) => Preferences.SetInt("BF_Select_Count", count);

    public static int GetGFSelectCount() => Preferences.GetInt("GF_Select_Count");

    public static void SetGFSelectCount(int count) => Preferences.SetInt("GF_Select_Count", count);
}
