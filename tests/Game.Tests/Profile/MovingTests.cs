/*
 * Sends progress to a test server under one culture, fetches it under another and compares the
 * preferences before and after; a second test does the same with unreadable answers. Both go
 * through Await, which plays the game on until one of two callbacks comes. The order matters:
 * Stored must be taken before the backup, because a backup resets the progress on the device.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Backend;
using Lanternfall.Serving;

namespace Lanternfall.Game.Tests.Profile;

/// <summary>The player's progress on its way to another device and back.</summary>
public sealed class MovingTests : OnlineTest
{
    private const string Id = "7c1f9a52";

    /// <summary>
    /// Runs before each test case, so the level controller is there when the backup collects its
    /// data.
    /// </summary>
    public MovingTests() => new GameObject("level").Add<LevelController>();

    [Theory]
    [InlineData("vi-VN", "de-DE")]
    [InlineData("en-US", "ar-SA")]
    [InlineData("fr-FR", "th-TH")]
    public void EverythingComesBackWhateverTheLanguages(string from, string to)
    {
        // A negative number shows whether the sign survives the change of culture.
        LocalProgressStore.SetPlayerCoin(-1234567);
        LocalProgressStore.SetPlayerGem(36);
        LocalProgressStore.SetAvatarUnlocked("nell", 1);
        LocalProgressStore.SetHighScoreIfHigher(GameMode.FreePlay, "marrowbeat", 98765);
        LocalProgressStore.SetBoostItemCount(BoostItemKind.Speed, 3);
        LocalStoreHub.Instance.GetPlayerDataStorage().SetPlayerName("Linh Đặng");
        LocalStoreHub.Instance.GetAchievementStorage().SetCollected("first");
        SettingController.CommonMapZoom = 1.25f;
        SettingController.CurrentLanguage = 3;
        var before = Stored();
        InCulture(from, () => Await((yes, no) => Client.Backup(Id, _ => yes(), no)));
        // Between the two requests the coins and the name are back at their defaults, so what is
        // compared at the end can only have come from the server. The language stays with the
        // device.
        Assert.Equal(GameConfig.DEFAULT_PLAYER_COIN, LocalProgressStore.GetPlayerCoin());
        Assert.Equal("Anonymous", LocalStoreHub.Instance.GetPlayerDataStorage().GetPlayerName());
        Assert.Equal(3, SettingController.CurrentLanguage);
        InCulture(to, () => Await((yes, no) => Client.Restore(Id, yes, no)));
        Assert.Equal(before, Stored());
    }

    [Theory]
    [InlineData(Trouble.Nonsense)]
    [InlineData(Trouble.Cut)]
    [InlineData(Trouble.Failure)]
    public void AnAnswerThatCannotBeReadChangesNothing(Trouble trouble)
    {
        LocalProgressStore.SetPlayerCoin(77);
        var before = Stored();
        Server.Troubles.Begin(trouble, 1);
        // The callbacks are swapped because the request must fail; a success would make Await's
        // assertion fail.
        Await((yes, no) => Client.Backup(Id, _ => no!(), yes));
        // Begin is called again so that the restore's first request is hit too.
        Server.Troubles.Begin(trouble, 1);
        Await((yes, no) => Client.Restore(Id, no, yes));
        Assert.Equal(before, Stored());
    }

    private static IBackupClient Client => ApplicationClient.Instance.BackupClient;

    /// <summary>
    /// Sorted by key, so that two snapshots can be compared entry by entry.
    /// </summary>
    private SortedDictionary<string, object?> Stored() =>
        new(World.Preferences.Keys.ToDictionary(key => key, World.Preferences.Find));

    /// <summary>Plays on until the first of both is called; the other must not be.</summary>
    private void Await(Action<Action, Action> ask)
    {
        // Stays null until one of the callbacks comes, which tells a refusal from an answer still
        // on its way.
        bool? hasWorked = null;
        ask(() => hasWorked = true, () => hasWorked = false);
        PlayUntil(() => hasWorked != null);
        Assert.True(hasWorked);
    }
}
