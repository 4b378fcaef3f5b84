/*
 * Lets the game's own web clients talk to the test server and plays on until their callbacks have
 * come. Most tests note each callback as a word in outcomes, so one comparison shows which came,
 * how often and in what order. The rest look at what an answer held, at the progress on the device
 * or at the text of a request.
 */
using System.Text.Json.Nodes;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Serving;

namespace Lanternfall.Game.Tests.Backend;

public sealed class WebClientTests : OnlineTest
{
    /// <summary>
    /// In the order in which the callbacks came. The test framework makes a new object for each
    /// case, so the list starts empty.
    /// </summary>
    private readonly List<string> outcomes = [];

    private static ApplicationClient Clients => ApplicationClient.Instance;

    [Fact]
    public void ProgressMovesToTheServerAndBack()
    {
        new GameObject("level").Add<LevelController>();
        World.Preferences.SetText("PlayerNameKey", "Linh Đặng 灯");
        LocalProgressStore.SetPlayerGem(7);
        LocalProgressStore.SetCharacterUnlock("OP-", "baron", 1);

        // A backup moves the progress: once the server has taken it, the gems, the unlocked singer
        // and the name are gone from the device.
        Clients.BackupClient.Backup("my-code", _ => outcomes.Add("sent"), Fail);
        PlayUntil(() => outcomes.Count == 1);
        Assert.False(LocalProgressStore.IsCharacterUnlocked("OP-", "baron"));
        Assert.Equal(
            (0, false),
            (LocalProgressStore.GetPlayerGem(), World.Preferences.Has("PlayerNameKey"))
        );

        // A wrong code fails and uses nothing up, for the right code still brings everything back
        // afterwards. Each request is waited for before the next, which fixes the order of the
        // words.
        Clients.BackupClient.Restore("another-code", () => outcomes.Add("back"), Fail);
        PlayUntil(() => outcomes.Count == 2);
        Clients.BackupClient.Restore("my-code", () => outcomes.Add("back"), Fail);
        PlayUntil(() => outcomes.Count == 3);

        Assert.Equal(["sent", "failed", "back"], outcomes);
        Assert.Equal(7, LocalProgressStore.GetPlayerGem());
        Assert.True(LocalProgressStore.IsCharacterUnlocked("OP-", "baron"));
        // The name has letters beyond ASCII, so it also shows that the text survives the way there
        // and back.
        Assert.Equal("Linh Đặng 灯", World.Preferences.GetText("PlayerNameKey"));
    }

    [Theory]
    [InlineData(Trouble.Failure)]
    [InlineData(Trouble.Silence)]
    [InlineData(Trouble.Cut)]
    [InlineData(Trouble.Nonsense)]
    public void ProgressStaysUntilTheServerHasIt(Trouble trouble)
    {
        new GameObject("level").Add<LevelController>();
        LocalProgressStore.SetPlayerGem(7);
        // Has to begin before the backup, which is the request it is meant to spoil.
        Server.Troubles.Begin(trouble);

        Clients.BackupClient.Backup("my-code", _ => outcomes.Add("sent"), Fail);
        PlayUntil(() => outcomes.Count > 0);

        Assert.Equal(["failed"], outcomes);
        // The gems may be taken from the device after a good answer and not before; otherwise a
        // failed backup would lose them.
        Assert.Equal(7, LocalProgressStore.GetPlayerGem());
    }

    [Fact]
    public void NothingIsSentWhileRequestsAreSwitchedOff()
    {
        GameConfig.IS_CALL_API_REQUEST = 0;

        Clients.SupporterClient.Subscribe(_ => outcomes.Add("done"), Fail);
        Clients.AdsBannerClient.GetBanners(_ => outcomes.Add("done"), Fail);
        // Time enough for a late callback to show. Neither success nor failure may be reported, so
        // a caller that waits for one of them would wait in vain.
        Play(50);

        Assert.Empty(outcomes);
        Assert.Equal(0, Server.Troubles.Count);
    }

    [Fact]
    public void AnAnswerThatNobodyCanTakeIsAFailure()
    {
        // Here the request succeeds and the receiver throws. The exception must end in the failure
        // callback and not in the game's loop.
        Clients.ServerTimeClient.GetServerTime(_ => throw new FormatException(), Fail);
        PlayUntil(() => outcomes.Count > 0);
        Assert.Equal(["failed"], outcomes);
    }

    [Fact]
    public void KnowsWhoWantsNews()
    {
        GetUserInformationResponse? known = null;
        Clients.SupporterClient.FollowUs(
            new FollowUsRequest("linh@example.com"),
            answer => outcomes.Add("follows " + answer.subscribed),
            Fail
        );
        // The question below depends on the address having arrived, so the first answer is waited
        // for.
        PlayUntil(() => outcomes.Count == 1);
        Clients.SupporterClient.GetUserInformation(answer => known = answer, Fail);
        PlayUntil(() => known != null);

        Assert.Equal(["follows True"], outcomes);
        Assert.Equal(("linh@example.com", true), (known!.email, known.subscribed));
    }

    [Fact]
    public void UploadsAPictureOfThePlayersOwn()
    {
        using var canvas = new SkiaSharp.SKBitmap(4, 4);
        var picture = new Picture(SkiaSharp.SKImage.FromBitmap(canvas));
        var upload = new UploadAvatarRequest("me_avatar_0.jpg", picture);
        // Stays empty until the answer comes, and its length tells the wait below that it has.
        var id = "";

        Clients.PlayerInfoClient.UploadAvatar(upload, answer => id = answer.avatarId, Fail);
        PlayUntil(() => id.Length > 0);
        var transfer = World.Web.Get($"{Server.Address}/userAsset/avatars/{id}.jpeg");
        PlayUntil(() => transfer.IsDone);

        // The size is what can be compared: a JPEG does not keep each pixel as it was.
        Assert.Equal(
            (4, 4),
            (Picture.Read(transfer.Bytes)!.Width, Picture.Read(transfer.Bytes)!.Height)
        );
    }

    [Fact]
    public void AsksTheOutsideServiceForBannersOnceItIsThere()
    {
        var answers = new List<BannerDataList?>();
        void Ask() => GSHelper.Instance.RQGetAdsData("game", "home", answers.Add);

        Ask();
        // The first question is answered with null at once, before a frame has been played. The
        // second one has to wait and gets the list.
        Assert.Equal([null], answers);
        Ask();
        PlayUntil(() => answers.Count == 2);
        GameConfig.IS_USE_BACKUP_SERVER = 1;
        Ask();
        PlayUntil(() => answers.Count == 3);

        // Skips that first null. The other two answers, one of them with the backup server
        // switched on, must begin with the same banner.
        Assert.All(answers.Skip(1), answer => Assert.Equal("harbour", answer!.list![0].week));
    }

    [Fact]
    public void RequestsTellFirstWhoAsks()
    {
        var text = JsonRecords.Write(
            new PlayerInfoRowRequest(new() { subData = "song", score = 3 })
        );

        // A JsonObject lists its members in the order of the text, so this compares order as well
        // as names. The members subData and score do not appear under those names.
        Assert.Equal(
            ["deviceId", "gamePackageId", "os", "userKey", "leaderboardKey", "value"],
            JsonNode.Parse(text)!.AsObject().Select(member => member.Key)
        );
    }

    private void Fail() => outcomes.Add("failed");
}
