/*
 * Holds the player's name, avatar, backup id and unlocked weeks, and lists the entries that belong
 * in a backup. The keys for weeks are built from the event of the current play, so the same getter
 * or setter reaches another entry once the event changes. Without an event they lead to the
 * ordinary story's progress.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Profile;

public sealed partial class PlayerDataStorage : PrefsValue, IPlayerDataStorage
{
    /// <summary>
    /// Both the fallback for a missing name and the mark by which HasPlayerName knows one, so it is
    /// compared untranslated; ShownName translates it for display only.
    /// </summary>
    private const string Anonymous = "Anonymous";
    private const string NameKey = "PlayerNameKey";
    private const string AvatarKey = "PlayerAvatarIdKey";
    private const string BackupKey = "GetBackupDataIdKey";

    /// <summary>
    /// Worked out at each use, so a read and a later write reach different entries if the play
    /// changes in between.
    /// </summary>
    private static string EventId => PresentPlay.ins?.EventId ?? "";
    private static string StoryWeekKey => MakeStoryWeekKey(EventId);
    /// <summary>
    /// The event id comes after the stem here but before it in MakeStoryWeekKey: for "e1" the keys
    /// begin "current-week-unlock_e1" and "e1current-week-unlock".
    /// </summary>
    private static string NoteUpWeekKey =>
        $"current-week-unlock_{EventId}{GameStatic.PREFIX_NOTE_UP}";

    /// <summary>Somebody who took no name is called so in the reader's language, and so is the computer.</summary>
    public static string ShownName(string name) =>
        name switch
        {
            Anonymous => "Anonymous".Translated(),
            TrainerFoe.Name => "Trainer".Translated(),
            _ => name,
        };

    public string GetPlayerName() => Get(NameKey, Anonymous);

    public void SetPlayerName(string name) => Set(NameKey, name);

    public bool HasPlayerName() => GetPlayerName() != Anonymous;

    public string GetPlayerAvatarId() => Get(AvatarKey, "");

    public void SetPlayerAvatarId(string id) => Set(AvatarKey, id);

    public int GetPlayerAvatarIndex() => Get("PlayerAvatarKey", 0);

    public void SetPlayerAvatarIndex(int index) => Set("PlayerAvatarKey", index);

    public int GetStoryWeekUnlock() => Get(StoryWeekKey, 0);

    public void SetStoryWeekUnlock(int week) => Set(StoryWeekKey, week);

    public int GetEventCurrentWeekUnlock(string eventId) => Get(MakeStoryWeekKey(eventId), 0);

    public int GetNoteUpWeekUnlock() => Get(NoteUpWeekKey, 0);

    public void SetNoteUpWeekUnlock(int week) => Set(NoteUpWeekKey, week);

    public string GetBackupDataId()
    {
        if (Get(BackupKey, "") is { Length: > 0 } known)
            return known;
        // Stored before it is returned, so that the next call finds this id and does not make
        // another.
        var id = Guid.NewGuid().ToString();
        Set(BackupKey, id);
        return id;
    }

    /// <summary>
    /// Runs as the caller steps through it, and the week keys are those of the event at that
    /// moment; progress in other events is not listed.
    /// </summary>
    public override IEnumerable<BackupData> EnumerateBackupData()
    {
        yield return BackupData.Create(AvatarKey, TypeCode.String);
        yield return BackupData.Create(StoryWeekKey, TypeCode.Int32);
        yield return BackupData.Create(NoteUpWeekKey, TypeCode.Int32);
        yield return BackupData.Create(NameKey, TypeCode.String);
    }

    private static string MakeStoryWeekKey(string eventId) => eventId + "current-week-unlock";
}
