/*
 * Takes player progress through a backup to a test server and a restore from it, and checks that
 * coins, files, pictures and settings end up where they belong. Tests fill LocalProgressStore and
 * its neighbours, run requests through Await or Try, which play the game on until a callback
 * comes, and compare snapshots from Stored. A backup is sent and then confirmed; after that it
 * waits under Id until a restore fetches it. Several tests cut this chain at a chosen request with
 * Server.Troubles, or speak to the server directly with Send as a stranger or as the device
 * itself.
 */
using System.Reflection;
using System.Text.Json.Nodes;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Tests.Backend;
using Lanternfall.Serving;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;

namespace Lanternfall.Game.Tests.Profile;

/// <summary>The player's progress on its way to another device and back.</summary>
public sealed class DeviceMoveTests : OnlineTest
{
    private const string Id = "7c1f9a52";
    /// <summary>
    /// GetProperties finds nothing unless both a visibility flag and a static or instance flag are
    /// given; these two pick public static properties.
    /// </summary>
    private const BindingFlags AnySetting = BindingFlags.Static | BindingFlags.Public;

    /// <summary>
    /// xUnit makes a new instance for each test case, so each one has its own level controller
    /// before it starts; WhateverIsWonLeaves reads it through LevelController.ins.
    /// </summary>
    public DeviceMoveTests() => new GameObject("level").Add<LevelController>();

    /// <summary>
    /// The backup is made under one culture and read under another, so a number or date written in
    /// the current culture's form would come back changed. Thai, for example, counts years in the
    /// Buddhist calendar, and the coins are negative because signs differ too.
    /// </summary>
    [Theory]
    [InlineData("vi-VN", "de-DE")]
    [InlineData("en-US", "ar-SA")]
    [InlineData("fr-FR", "th-TH")]
    public void EverythingComesBackWhateverTheLanguages(string from, string to)
    {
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
        // A backup takes progress away, so coins and name fall back to their defaults, while
        // language and zoom belong to the device and stay.
        Assert.Equal(GameConfig.DEFAULT_PLAYER_COIN, LocalProgressStore.GetPlayerCoin());
        Assert.Equal("Anonymous", LocalStoreHub.Instance.GetPlayerDataStorage().GetPlayerName());
        Assert.Equal(3, SettingController.CurrentLanguage);
        Assert.Equal(1.25f, SettingController.CommonMapZoom);
        // The id has a trailing space here, and the restore must find the backup all the same.
        InCulture(to, () => Await((yes, no) => Client.Restore(Id + " ", yes, no)));
        var after = Stored();
        // Remove returns false for a missing key, so this also demands that the move left an entry
        // under Stays.Key. Without that entry the preferences must equal the first snapshot.
        Assert.True(after.Remove(Stays.Key));
        Assert.Equal(before, after);
    }

    [Fact]
    public void WhateverIsWonLeaves()
    {
        var before = Stored();
        // Going through the enum gives a newly added reward type its turn by itself. If it stores
        // a key that backups don't take along, the comparison of keys below fails.
        foreach (var kind in Enum.GetValues<RewardType>())
            RewardSystem.ins.GrantReward(new RewardData("thing", kind, 1));
        LocalStoreHub.Instance.GetHardModeUnlockStorage().SetHardModeUnlock("first", 1);
        LevelController.ins!.Catalogue.Songs[0].SetNoteUpUnlocked(GameMode.FreePlay);
        PlayerInfoController.CountTimePlaySong("marrowbeat");
        // One picture has a network address and the other is the player's own. Both must leave
        // with the character and come back with their contents.
        const string Face = "http://pictures.example/gran.png";
        const string Mine = DataPaths.OwnPicture + "gran";
        new CharacterGifData
        {
            id = "gran",
            health_icon_url = Face,
            health_icon_die_url = Mine,
        }.SaveToDisk();
        // The pictures are put straight where OfPicture looks for each address, so nothing has to
        // be downloaded.
        SafeFile.Write(DataPaths.OfPicture(Face), "a face");
        SafeFile.Write(DataPaths.OfPicture(Mine), "my picture");
        CustomCharacterListController.AddNewCharacter("gran");
        BinaryDataStorage.Instance.Save(new List<string> { "custom_0" }, "custom_avatars");
        var ownFace = PlayerInfoController.MakeCustomAvatarPath("custom_0");
        SafeFile.Write(ownFace, "my face");

        Await((yes, no) => Client.Backup(Id, _ => yes(), no));

        // Only new keys are compared: what was there before may stay, but of all that was won
        // nothing may remain except the note about the sent backup.
        Assert.Equal([SentBackup.Key], Stored().Keys.Except(before.Keys));
        Assert.Null(PlayerInfoController.GetSongPlayMost());
        Assert.Null(CharacterGifData.LoadFromDisk("gran"));
        Assert.False(File.Exists(DataPaths.OfPicture(Face)));
        Assert.False(File.Exists(DataPaths.OfPicture(Mine)));
        Assert.False(File.Exists(ownFace));
        Await((yes, no) => Client.Restore(Id, yes, no));
        Assert.Equal("marrowbeat", PlayerInfoController.GetSongPlayMost()?.songId);
        Assert.NotNull(CharacterGifData.LoadFromDisk("gran"));
        Assert.Equal("a face", File.ReadAllText(DataPaths.OfPicture(Face)));
        Assert.Equal("my picture", File.ReadAllText(DataPaths.OfPicture(Mine)));
        Assert.Equal("my face", File.ReadAllText(ownFace));
    }

    /// <summary>Those from the network can be fetched again.</summary>
    [Fact]
    public void WhereNotAllPicturesHaveRoomThePlayersOwnComeFirst()
    {
        // 20 << 20 is 20,971,520 bytes, or about 28 million characters as Base64. Two pictures
        // have this size, but only the player's own is reported as left behind; the network one
        // goes unmentioned.
        Build("huge", DataPaths.OwnPicture + "huge", new byte[20 << 20]);
        Build("fetched", "http://pictures.example/fetched.png", new byte[20 << 20]);
        Build("gran", DataPaths.OwnPicture + "gran", "my picture"u8);
        Assert.Equal(["huge"], BackupFiles.FindLeftBehind());
        var backup = new BackupDataCollection(Id);
        backup.CollectBackupDatas();
        // Files travel as Base64 text, so the small picture is looked for in that form. It must be
        // in the backup although a larger one had to stay out.
        var picture = Convert.ToBase64String("my picture"u8);
        Assert.Contains(backup.backupDatas, entry => entry.data == picture);

        static void Build(string id, string address, ReadOnlySpan<byte> picture)
        {
            new CharacterGifData { id = id, health_icon_url = address }.SaveToDisk();
            CustomCharacterListController.AddNewCharacter(id);
            SafeFile.Write(DataPaths.OfPicture(address), picture);
        }
    }

    /// <summary>It can't tell what became of progress. The player is asked once, and not before each further move.</summary>
    [Fact]
    public async Task AnOlderServerLetsThePlayerMoveAgainAndAgain()
    {
        // A real server on port 0, which lets the system choose a free port. The address is known
        // only after StartAsync, so the environment variable can't be set earlier.
        var builder = WebApplication.CreateSlimBuilder();
        builder.WebHost.UseUrls("http://127.0.0.1:0");
        await using var older = builder.Build();
        // These answers say less than the test server's: the backup answer names no move, and
        // waiting is false even right after a backup.
        older.MapGet("/waiting", () => new { isWaiting = false });
        older.MapGet("/restore", () => new { backupDatas = Array.Empty<object>() });
        older.MapPost("/backup", () => new { success = true, isToConfirm = true });
        older.MapPost("/confirm", () => new { success = true });
        await older.StartAsync(TestContext.Current.CancellationToken);
        Environment.SetEnvironmentVariable("LANTERNFALL_CLIENT_DATA_URL", older.Urls.First());
        try
        {
            // These coins leave with the first backup, so finding 5000 in a kept copy at the end
            // shows that the first copy outlived three further moves.
            LocalProgressStore.SetPlayerCoin(5000);
            Await((yes, no) => Client.Backup(Id, _ => yes(), no));
            DeviceMove.Send(Id);
            PlayUntil(() => CommonPopup.ins.IsOpen);
            // So does Return.
            CommonPopup.ins.OnClickButton1();
            // Button 1 declines, so the first move still counts as astray.
            Assert.True(Client.IsAstray);
            Client.LetBe();
            // After the one LetBe, three backups in a row must succeed, since Await fails as soon
            // as one of them is turned down.
            for (int i = 0; i < 3; i++)
                Await((yes, no) => Client.Backup(Id, _ => yes(), no));
            // He looks for something that has not arrived.
            Await((yes, no) => Client.Restore(Id, no, yes));
            // The callbacks of the restore were swapped: it had to fail, because this server hands
            // out an empty list. Such a failure makes the move count as astray again.
            Assert.True(Client.IsAstray);
            // He may have been wrong.
            Assert.Contains(
                Directory.GetFiles(World.Data.Path, "sent-backup*"),
                copy => File.ReadAllText(copy).Contains("5000")
            );
        }
        finally
        {
            // The variable holds for the whole process, so it is removed even after a failed
            // assertion; otherwise later tests would call a server that has stopped.
            Environment.SetEnvironmentVariable("LANTERNFALL_CLIENT_DATA_URL", null);
        }
    }

    /// <summary>The player has said that each had arrived before he sent the next one.</summary>
    [Fact]
    public void TheNewestCopiesOfWhatHasArrivedStay()
    {
        for (int i = 1; i <= 6; i++)
        {
            SentBackup.Write(new(Id) { deviceId = "player " + i }, "server");
            var copy = Path.Combine(World.Data.Path, "sent-backup.json");
            // Writes in a quick loop could share one time stamp. Set a day apart, their ages are
            // clear, and which copies are the oldest doesn't depend on the speed of the machine.
            File.SetLastWriteTimeUtc(copy, DateTime.UnixEpoch.AddDays(i));
        }
        var kept = Directory.GetFiles(World.Data.Path, "sent-backup*").Select(File.ReadAllText);
        // Six writes leave four copies, the current one and three before it, so 1 and 2 are gone.
        // Order makes the result independent of how the folder lists its files.
        Assert.Equal(
            ["player 3", "player 4", "player 5", "player 6"],
            kept.Select(copy => JsonNode.Parse(copy)!["deviceId"]!.ToString()).Order()
        );
        Assert.Equal("player 6", SentBackup.Read()?.deviceId);
    }

    /// <summary>Such as one whose folder was copied from another computer.</summary>
    [Fact]
    public async Task WhomTheServerKnowsFromAnotherDeviceMovesUnderANewId()
    {
        // The server hears of this device's id from another identity first, so the game's own
        // request then comes under an id that is already taken.
        await Send("/supporter/user-information", identity: Stranger(World.Data.DeviceId));
        LocalProgressStore.SetPlayerCoin(5000);
        DeviceMove.Send(Id);
        PlayUntil(() => CommonPopup.ins.IsOpen);
        // While the question is open nothing has left: the coins are still here.
        Assert.Equal(5000, LocalProgressStore.GetPlayerCoin());

        CommonPopup.ins.OnClickButton2();
        // Button 2 agrees to the move. SentBackup.Id turning into Id is the sign that the backup
        // has gone out, and only then is there something to restore.
        PlayUntil(() => SentBackup.Id == Id);
        Await((yes, no) => Client.Restore(Id, yes, no));
        Assert.Equal(5000, LocalProgressStore.GetPlayerCoin());
    }

    /// <summary>As when the game is killed between the save and the files.</summary>
    [Fact]
    public void FilesFollowWhatWasSavedAtTheNextStart()
    {
        PlayerInfoController.CountTimePlaySong("marrowbeat");
        var backup = new BackupDataCollection(Id);
        backup.CollectBackupDatas();
        // The play count is kept in a file, not in the preferences, so its removal is checked only
        // after Settle has run.
        backup.DeleteAllLocal();
        BackupFiles.Settle();
        Assert.Null(PlayerInfoController.GetSongPlayMost());

        // WriteLocal holds files back after Begin: the play count is still missing until Settle
        // puts it in place. A second Settle has nothing left to do and must not harm what the
        // first one did.
        BackupFiles.Begin(leaving: []);
        backup.backupDatas.ForEach(entry => entry.WriteLocal());
        Assert.Null(PlayerInfoController.GetSongPlayMost());
        BackupFiles.Settle();
        BackupFiles.Settle();
        Assert.Equal("marrowbeat", PlayerInfoController.GetSongPlayMost()?.songId);

        // Killed in between: what is in its place already stays there.
        var folder = Path.Combine(World.Data.Path, "characters");
        // The same entries are now both leaving and arriving, so a Settle that starts over could
        // delete what it has just put back.
        BackupFiles.Begin(leaving: backup.backupDatas);
        backup.backupDatas.ForEach(entry => entry.WriteLocal());
        new BackupData { key = "file:characters/gif/gran.json", data = "QUJD" }.WriteLocal();
        // A plain file with the folder's name keeps gran.json from being written, which stands for
        // the kill halfway. Once it is deleted, the next Settle must finish the rest and leave the
        // play count alone.
        File.WriteAllText(folder, "in the way");
        BackupFiles.Settle();
        File.Delete(folder);
        BackupFiles.Settle();
        Assert.Equal("marrowbeat", PlayerInfoController.GetSongPlayMost()?.songId);

        // A move that was never saved leaves nothing for the next one.
        Assert.Throws<FormatException>(() =>
            World.Preferences.SaveTogether(() =>
            {
                // The exception escapes SaveTogether, so nothing noted inside may count. Otherwise
                // the Settle below would delete the play count, which is listed as leaving here.
                BackupFiles.Begin(leaving: backup.backupDatas);
                new BackupData { key = "file:stray.dat", data = "QUJD" }.WriteLocal();
                throw new FormatException();
            })
        );
        BackupFiles.Settle();
        Assert.NotNull(PlayerInfoController.GetSongPlayMost());
        // A forgotten stray.dat might turn up only with the next move, so another one is begun and
        // settled before looking for it.
        BackupFiles.Begin(leaving: []);
        BackupFiles.Settle();
        Assert.False(File.Exists(Path.Combine(World.Data.Path, "stray.dat")));
    }

    [Fact]
    public void SettingsStayHereToo()
    {
        // The game plays before the snapshot, so that what it stores by merely running isn't taken
        // for a setting later.
        Play();
        var before = Stored();
        SettingController.ApplySetting();
        // Reflection includes settings added later. Properties that can't be written or are null
        // are skipped, and types that Another doesn't know are set to the value they had.
        foreach (var setting in typeof(SettingController).GetProperties(AnySetting))
            if (setting.CanWrite && setting.GetValue(null) is { } value)
                setting.SetValue(null, Another(value));
        // Except compares keys together with values, so this holds the entries that are new or
        // changed.
        var set = Stored().Except(before).ToArray();
        // With few or no changed entries the last assertion would pass without proving anything.
        Assert.True(set.Length > 20);

        Await((yes, no) => Client.Backup(Id, _ => yes(), no));

        // Each changed entry must still be there with the same value; a setting that was reset
        // would remain in the difference.
        Assert.Empty(set.Except(Stored()));
    }

    [Fact]
    public void ARefusedBackupChangesNothing()
    {
        LocalProgressStore.SetPlayerCoin(77);
        var before = Stored();
        // The callbacks are swapped, since an empty id has to be refused. The whole snapshot is
        // compared, so a refusal may not leave even a note behind.
        Await((yes, no) => Client.Backup("", _ => no(), yes));
        Assert.Equal(before, Stored());

        Await((yes, no) => Client.Backup(Id, _ => yes(), no));
        LocalProgressStore.SetPlayerCoin(5);
        Await((yes, no) => Client.Look(Id, isWaiting => (isWaiting ? yes : no)(), no));
        // One backup already waits under this id, as Look has just shown. A second one must be
        // refused, or it would replace the first; the 5 coins therefore stay here.
        Await((yes, no) => Client.Backup(Id, _ => no(), yes));
        Assert.Equal(5, LocalProgressStore.GetPlayerCoin());
    }

    [Fact]
    public void NothingLeavesWithoutAFileThatCannotBeRead()
    {
        PlayerInfoController.CountTimePlaySong("marrowbeat");
        // Finish comes first so that the play count is on disk before its file is locked.
        BinaryDataStorage.Instance.Finish();
        // FileShare.None keeps the backup from reading these files. ToList opens them at once;
        // without it the query would lock nothing, as nobody enumerates it before the backup.
        var held = Directory
            .GetFiles(World.Data.Path, "*.dat*")
            .Select(path => File.Open(path, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
            .ToList();
        Await((yes, no) => Client.Backup(Id, _ => no(), yes));
        // The locks must go before the play count is read again. It is still there, so the failed
        // backup deleted nothing.
        held.ForEach(file => file.Dispose());
        Assert.NotNull(PlayerInfoController.GetSongPlayMost());
    }

    [Fact]
    public void WhatIsHereIsReplacedOnlyIfThePlayerSaysSo()
    {
        LocalProgressStore.SetPlayerCoin(77);
        Await((yes, no) => Client.Backup(Id, _ => yes(), no));
        // The server now holds 77 and the device 5000, so the coins tell which progress is in
        // place.
        LocalProgressStore.SetPlayerCoin(5000);
        var screen = new GameObject("screen");
        var popup = new RestoreGameDataPopup
        {
            backupDataId = new GameObject("field", screen).Add(new TextField { Value = Id }),
            restoreButton = new GameObject("button", screen).Add<Button>(),
        };
        screen.Add(popup).OnRestoreDataButtonClicked();
        // Checking right after the click would prove little, because a restore takes a while.
        // These steps give an unasked one time to show itself.
        Play(20);
        Assert.Equal(5000, LocalProgressStore.GetPlayerCoin());

        CommonPopup.ins.OnClickButton2();
        PlayUntil(() => LocalProgressStore.GetPlayerCoin() == 77);
    }

    /// <summary>
    /// The matrix pairs each trouble with each request number from 1 to 6, so a new Trouble value
    /// gets six cases of its own.
    /// </summary>
    public static readonly MatrixTheoryData<Trouble, int> BrokenLines = new(
        Enum.GetValues<Trouble>(),
        [1, 2, 3, 4, 5, 6]
    );

    /// <summary>Whichever request goes wrong, the coins are in one place, and come back once.</summary>
    [Theory]
    [MemberData(nameof(BrokenLines))]
    public async Task ABrokenLineNeitherLosesNorDoubles(Trouble trouble, int number)
    {
        LocalProgressStore.SetPlayerCoin(5000);
        Server.Troubles.Begin(trouble, number);
        // Try accepts either outcome, since the number decides whether the backup or the restore
        // is hit, or neither. What counts is where the coins are once the line works again.
        Try(end => Client.Backup(Id, _ => end(), end));
        Try(end => Client.Restore(Id, end, end));
        Server.Troubles.End();
        Try(end => Client.Restore(Id, end, end));
        Assert.Equal(5000, LocalProgressStore.GetPlayerCoin());

        // 5000 less 4000 leaves 1000. A backup still lying on the server would bring back 5000
        // here, so this restore must fail, and a stranger must get an empty list as well.
        LocalProgressStore.SpendPlayerCoin(4000);
        Await((yes, no) => Client.Restore(Id, no, yes));
        Assert.Equal(1000, LocalProgressStore.GetPlayerCoin());
        var left = await Send("/clientData/restore?backupDataId=" + Id, identity: Stranger());
        Assert.Contains("\"backupDatas\":[]", left.Text);
    }

    /// <summary>As when a line breaks, and what was said on it arrives after all.</summary>
    [Fact]
    public async Task AConfirmationThatComesAgainChangesNothing()
    {
        var late = new JsonObject();
        // Two rounds with different amounts under the same id show that the second move isn't
        // mixed up with the first. After the loop, late holds the confirmation of the second.
        foreach (int coins in (int[])[5000, 6000])
        {
            LocalProgressStore.SetPlayerCoin(coins);
            // Request 2 is the confirmation. The backup still succeeds, and what could not be said
            // stays in the preferences, from where the test takes it and sends it itself.
            Server.Troubles.Begin(Trouble.Cut, 2);
            Await((yes, no) => Client.Backup(Id, _ => yes(), no));
            late = JsonNode.Parse(World.Preferences.GetText("UnconfirmedBackup"))!.AsObject();
            await Confirm(late);
            Await((yes, no) => Client.Restore(Id, yes, no));
            Assert.Equal(coins, LocalProgressStore.GetPlayerCoin());
            // The progress has been fetched by now, so the same confirmation must not make it wait
            // again.
            await Confirm(late);
            Await((yes, no) => Client.Look(Id, isWaiting => (isWaiting ? no : yes)(), no));
        }

        // The device still has what the server got, until it says itself that it has let go.
        Server.Troubles.Begin(Trouble.Cut, 1);
        Try(end => Client.Backup(Id, _ => end(), end));
        await Confirm(late);
        Await((yes, no) => Client.Look(Id, isWaiting => (isWaiting ? no : yes)(), no));
        Assert.Equal(6000, LocalProgressStore.GetPlayerCoin());

        Task Confirm(JsonObject said) => Send("/clientData/confirm", said, OnlineIdentity.OfDevice);
    }

    /// <summary>The host has a newer server since the other device fetched it, and only now hears that it has arrived.</summary>
    [Fact]
    public async Task WhatAnOlderServerHandedOutIsNotHandedOutAgain()
    {
        var backups = Directory.CreateDirectory(Path.Combine(Server.Folder, "backups"));
        // This stored backup is ready but names no move, so the news of its arrival can be matched
        // by the id alone. After that a stranger must get nothing.
        await File.WriteAllTextAsync(
            Path.Combine(backups.FullName, Id + ".json"),
            """{ "isReady": true, "backupDatas": [{ "key": "PlayerCoin", "data": "5000", "typeCode": 9 }] }""",
            TestContext.Current.CancellationToken
        );
        var news = new { backupDataId = Id, isRestored = true };
        await Send("/clientData/confirm", news, OnlineIdentity.OfDevice);
        var left = await Send("/clientData/restore?backupDataId=" + Id, identity: Stranger());
        Assert.Contains("\"backupDatas\":[]", left.Text);
    }

    /// <summary>It can be large, and others play meanwhile.</summary>
    [Fact]
    public async Task NobodyWaitsForTheProgressOfOthers()
    {
        var backups = Directory.CreateDirectory(Path.Combine(Server.Folder, "backups"));
        var file = new FileInfo(Path.Combine(backups.FullName, Id + ".json"));
        // The held file makes each question about this id wait. ToList sends all 50 at once, and
        // the delay gives them time to reach the server.
        var held = file.Open(FileMode.Create, FileAccess.ReadWrite, FileShare.None);
        var questions = Enumerable
            .Range(0, 50)
            .Select(_ => Send("/clientData/waiting?backupDataId=" + Id, identity: Stranger()))
            .ToList();
        await Task.Delay(200, TestContext.Current.CancellationToken);
        // The leaderboard must answer while the questions still hang. If more than 9 of the 50
        // were done by then, the answer would have come after them rather than beside them.
        await Send("/songLeaderboard/leaderboard?leaderboardKey=marrowbeat");
        // Each of them waits for a second.
        Assert.InRange(questions.Count(question => question.IsCompleted), 0, 9);
        await held.DisposeAsync();
        await Task.WhenAll(questions);
    }

    /// <summary>Neither does he keep what a beginner was given, nor miss what a beginner has collected.</summary>
    [Fact]
    public void WhoComesBackHasWhatHeHadAndNothingElse()
    {
        var goals = LocalStoreHub.Instance.GetAchievementStorage();
        LocalProgressStore.SetPlayerCoin(5000);
        LocalProgressStore.SetAvatarUnlocked("nell", 1);
        SettingController.CommonMapZoom = 1.25f;
        // The second round backs up what the first one restored, so a gain that slipped through
        // once would be carried on and show up below.
        for (int i = 0; i < 2; i++)
        {
            Await((yes, no) => Client.Backup(Id, _ => yes(), no));
            LocalProgressStore.SetPlayerGem(10);
            LocalProgressStore.SetAvatarUnlocked("tallow", 1);
            LocalProgressStore.SetBoostItemCount(BoostItemKind.Speed, 3);
            PlayerInfoController.CountTimePlaySong("marrowbeat");
            goals.SetCollected("first");
            Await((yes, no) => Client.Restore(Id, yes, no));
        }
        // The backup held no gems and no boosts, so the 10 and the 3 gained in between must fall
        // to 0 and not merely be left as they are.
        Assert.Equal(
            (5000, 0, 0),
            (
                LocalProgressStore.GetPlayerCoin(),
                LocalProgressStore.GetPlayerGem(),
                LocalProgressStore.GetBoostItemCount(BoostItemKind.Speed)
            )
        );
        Assert.True(LocalProgressStore.IsAvatarUnlocked("nell"));
        Assert.False(LocalProgressStore.IsAvatarUnlocked("tallow"));
        Assert.False(goals.IsCollected("first"));
        Assert.Null(PlayerInfoController.GetSongPlayMost());
        Assert.Equal(1.25f, SettingController.CommonMapZoom);
    }

    /// <summary>The old device still has a copy, until another one has the progress.</summary>
    [Fact]
    public void AServerThatLosesABackupGetsItAgain()
    {
        LocalProgressStore.SetPlayerCoin(5000);
        Await((yes, no) => Client.Backup(Id, _ => yes(), no));
        // The server forgets the backup after the device has let go of its progress, so only the
        // sent copy on this device can bring it back.
        Directory.Delete(Path.Combine(Server.Folder, "backups"), recursive: true);

        // Settle sends the kept copy again. The coins here stay at their default, because the
        // progress still belongs to the move.
        Await((yes, no) => Client.Settle(yes, no));
        Assert.Equal(GameConfig.DEFAULT_PLAYER_COIN, LocalProgressStore.GetPlayerCoin());
        Await((yes, no) => Client.Look(Id, isWaiting => (isWaiting ? yes : no)(), no));

        Await((yes, no) => Client.Restore(Id, yes, no));
        Assert.Equal(5000, LocalProgressStore.GetPlayerCoin());
        Assert.Empty(Directory.GetFiles(World.Data.Path, "sent-backup*"));
        // The restore has removed the copies, so this Settle has nothing to send. Sending again
        // would let the same progress be fetched twice.
        Await((yes, no) => Client.Settle(yes, no));
        Await((yes, no) => Client.Look(Id, isWaiting => (isWaiting ? no : yes)(), no));
    }

    /// <summary>He has paid for it, and his next song is elsewhere.</summary>
    [Fact]
    public void WhatWaitedForANextSongMovesToo()
    {
        LocalProgressStore.SetBoostItemCount(BoostItemKind.Health, 2);
        // One of the two boosts is paid for and waits for the next song. The backup counts it back
        // in, so 2 are restored and not 1.
        Balance.PayBoost(BoostItemKind.Health, () => ActiveBoosts.SwitchOn(BoostItemKind.Health));
        var battles = BattleGameConfiguration.Instance;
        Await((yes, no) => Client.Backup(Id, _ => yes(), no));
        Assert.False(ActiveBoosts.IsAnyOn);
        Assert.NotSame(battles, BattleGameConfiguration.Instance);

        // This boost is switched on without being paid for. The restore must clear it, and its
        // count stays 0.
        ActiveBoosts.SwitchOn(BoostItemKind.Speed);
        Await((yes, no) => Client.Restore(Id, yes, no));
        Assert.False(ActiveBoosts.IsAnyOn);
        Assert.Equal(
            (2, 0),
            (
                LocalProgressStore.GetBoostItemCount(BoostItemKind.Health),
                LocalProgressStore.GetBoostItemCount(BoostItemKind.Speed)
            )
        );
    }

    [Fact]
    public async Task ABackupBringsOnlyWhatBackupsHave()
    {
        World.Preferences.SetText("GetBackupDataIdKey", "mine");
        var key = World.Data.DeviceKey;
        // Of these entries only PlayerGem may arrive. The others are no objects, lack a key or
        // data, or name something that backups don't carry, such as the device key or a path out
        // of the folder. Type 9 is TypeCode.Int32 and 18 is String.
        var sent = await Send(
            "/clientData/backup",
            JsonNode.Parse(
                $$"""
                {"deviceId":"stranger","backupDataId":"{{Id}}","backupDatas":[
                  null, 7, {"key":"PlayerCoin"}, {"data":"1"}, {"key":"PlayerGem","data":"7","typeCode":9},
                  {"key":"GetBackupDataIdKey","data":"theirs","typeCode":18},
                  {"key":"file:device-key","data":"QUJD"}, {"key":"file:../device-key","data":"QUJD"}
                ]}
                """
            ),
            Stranger()
        );
        // The answer names the move, and the confirmation has to repeat it before the backup is
        // handed out.
        var move = JsonNode.Parse(sent.Text)!["move"]!.ToString();
        await Send("/clientData/confirm", new { backupDataId = Id, move }, Stranger());

        Await((yes, no) => Client.Restore(Id, yes, no));

        Assert.Equal(7, LocalProgressStore.GetPlayerGem());
        Assert.Equal("mine", World.Preferences.GetText("GetBackupDataIdKey"));
        // A new DataFolder on the same path is asked, so that a key already held in memory can't
        // hide a changed file.
        Assert.Equal(key, new DataFolder(World.Data.Path).DeviceKey);
    }

    private static IBackupClient Client => ApplicationClient.Instance.BackupClient;

    /// <summary>
    /// Sorting by key lets two snapshots be compared whatever order the preferences list them in.
    /// </summary>
    private SortedDictionary<string, object?> Stored() =>
        new(World.Preferences.Keys.ToDictionary(key => key, World.Preferences.Find));

    /// <summary>
    /// Gives a value that differs from the old one for bool, int and float, such as 1.25 to 1.75.
    /// Other types come back unchanged and so don't count as changed settings.
    /// </summary>
    private static object Another(object value) =>
        value switch
        {
            bool on => !on,
            int number => number + 1,
            float number => number + 0.5f,
            _ => value,
        };

    /// <summary>Plays on until the action is called.</summary>
    private void Try(Action<Action> ask)
    {
        bool hasEnded = false;
        ask(() => hasEnded = true);
        PlayUntil(() => hasEnded);
    }

    /// <summary>Plays on until the first of both is called; the other must not be.</summary>
    private void Await(Action<Action, Action> ask)
    {
        // Null means that no answer has come yet, so either callback ends the wait and a wrong one
        // fails at the assertion. Tests that expect a refusal pass yes and no the other way round.
        bool? hasWorked = null;
        ask(() => hasWorked = true, () => hasWorked = false);
        PlayUntil(() => hasWorked != null);
        Assert.True(hasWorked);
    }
}
