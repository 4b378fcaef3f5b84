using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Puts a thing in use, for the next song and all that follow.</summary>
public abstract partial class CharacterSelect
{
    private Routine? useRoutine;

    public void OnPreviewUse()
    {
        if (current is not { } one || !IsUnlocked(one))
            return;
        UseCell(one);
        // The button that was pressed is gone.
        if (CellOf(one)?.Get<Button>() is { } cell)
            World.Presses.Cursor.LeadTo(cell);
        AnalyticsService.Instance.SendDesignEvent($"Game:{ReportName}Select:{one.Id}", 1);
    }

    /// <summary>What has to be downloaded first is in use as soon as it is there. The latest choice counts.</summary>
    public void UseCell(CharacterResource one)
    {
        useRoutine?.Stop();
        useRoutine = StartRoutine(WaitAndUseCell(one));
    }

    protected virtual IEnumerator WaitAndUseCell(CharacterResource one)
    {
        if (!IsDefault(one) && !one.IsCached())
            yield return Wait.Until(one.IsCached);
        bool isChanged = InUseId != one.Id;
        Chosen = one.Id;
        World.Preferences.Save();
        if (isChanged)
            onCharacterChange.Raise();
        ShowChoice();
        KeepForSongs();
    }

    /// <summary>Something else may have been put in use elsewhere.</summary>
    public void ShowChoice()
    {
        UpdateState();
        RefreshActionButtons();
    }

    /// <summary>The built-in ones of the three roles.</summary>
    protected static bool IsDefault(CharacterResource one) =>
        one.Id
            is PlayerDataStorage.DefaultBoyfriendId
                or PlayerDataStorage.DefaultGirlfriendId
                or PlayerDataStorage.DefaultOpponentId;

    /// <summary>
    /// The next song takes what is in use from there without loading it again. What is not on the stage here, it loads itself.
    /// </summary>
    private void KeepForSongs()
    {
        if (Kind is { } kind)
            CustomObjectCacheManager.Instance[kind] =
                loaded is var (id, found) && id == InUseId ? found : null;
    }
}
