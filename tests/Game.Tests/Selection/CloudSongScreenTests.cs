/*
 * Drives the screen for songs from a server, from listing and searching to download and play,
 * through a Driver that taps and reads what is on the screen. The constructor sets stored values,
 * puts the driver online and waits for the Home scene, so each test starts there and opens
 * CloudSong itself. Troubles makes chosen requests fail, while the server's folder and address
 * serve the tests about new songs and singers. Game is looked up anew at each use, because another
 * GameController can take the place of the one before. Dispose ends the driver after each test.
 */
using Lanternfall.Driving;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Platform;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Serving;

namespace Lanternfall.Game.Tests.Selection;

public sealed class CloudSongScreenTests : IDisposable
{
    private const string Song = "Rain on Tin Roofs";

    /// <summary>A singer, two tracks and the chart.</summary>
    private const int Files = 4;

    private readonly Driver driver = new();
    private readonly GameServer server;
    private readonly Troubles troubles;
    private readonly string address;

    public CloudSongScreenTests()
    {
        driver.Set("number_time_play_game", "3");
        driver.Set("cloud-song-about", "1");
        server = driver.GoOnline();
        (troubles, address) = (server.Troubles, server.Address);
        driver.Scene("Home", 1);
        driver.Wait(1);
    }

    /// <summary>
    /// Null until a game exists, so waits that may begin earlier ask with a null check.
    /// </summary>
    private static GameController? Game => GameStatic.Game;

    public void Dispose() => driver.Dispose();

    [Fact]
    public void EveryFailureEndsOnAUsableScreen()
    {
        foreach (var kind in Enum.GetValues<Trouble>())
        {
            // The first request is the list itself, so the screen has to offer another try before
            // any song can be seen.
            troubles.Begin(kind, 1);
            driver.Open("CloudSong");
            driver.Wait(1);
            driver.Tap("Try again");
            driver.See(Song, 1);
            // Each round gets one file further. Round 0 fails at the first request; in later
            // rounds the file that failed before arrives and the second request fails. Four rounds
            // thus make each of the four files fail once.
            for (int file = 0; file < Files; file++)
            {
                // What failed the last time comes now, and the next one fails.
                troubles.Begin(kind, file == 0 ? 1 : 2);
                driver.Tap("Play");
                driver.See("Download failed", 3);
                driver.Wait(1);
                // A tap on something else shows that the screen still takes input after the
                // failure message.
                driver.Tap("favourite");
            }
            // Without this the files fetched for one kind of trouble would still be there for the
            // next, and fewer requests would be made than the loop counts on.
            Directory.Delete(driver.World.Data.Path + "/cache", recursive: true);
        }
        troubles.End();
        driver.Tap("Play");
        // Skipping while the song loads must keep the player on the list, even after there was
        // time for the download to end.
        SceneLoading.Instance.OnClickSkip();
        driver.Wait(5);
        Assert.Equal("CloudSong", driver.World.Scenes.Active.Name);
        // Both characters are stored as the player's choice, but only the second may appear on the
        // stage. The opponent has to be default-op and not lustre.
        driver.Set("OP-InUseCharacter", "lustre");
        driver.Set("GF-InUseCharacter", "skerry");
        driver.Tap("Play");
        driver.Scene("CloudGame", 5);
        // The song has an opponent of its own, and nobody else.
        driver.WaitFor(() => Game is { Loading.IsDone: true }, "the stage", 20);
        var stage = Game!.mapData!;
        Assert.Equal(
            ("default-op", "skerry"),
            (
                stage.opPlayer!.characterResource!.Resource.Id,
                stage.girlFriendPlayer!.characterResource!.Resource.Id
            )
        );

        // A song of a few seconds earns no more than so much of a whole one.
        driver.WaitFor(() => Game.isPlaying(), "the song to begin", 20);
        // Read before the end time is cut to 15, because the bonus depends on the length of the
        // song. The division is one of whole numbers and drops the remainder.
        int whole = Game.GetSongCoinBonus(SongResult.WIN);
        Game.musicController!.currentSong.endTime = 15;
        Assert.Equal(whole / 4, Game.GetSongCoinBonus(SongResult.WIN));
    }

    /// <summary>Where the song has none, it was chosen by chance.</summary>
    [Fact]
    public void ItsStageStaysWhenThePlayerTurnsTheWindow()
    {
        driver.Open("CloudSong");
        driver.Wait(1);
        driver.Tap("Play");
        driver.WaitFor(() => Game?.isPlaying() == true, "the song to begin", 20);
        // Takes away the song's own stage, so that the name set below is the only source for the
        // stage.
        PresentPlay.ins!.Start.Shared!.stage = new DefaultSongStage();
        // Chance never leads there.
        LevelController.ins!.SharedSong.Stage = "candle-thief";
        // The old controller is kept for comparison. Without it the last wait could be satisfied
        // by the game that ran before the window was turned.
        var before = Game!;
        driver.Resize(1280, 720);
        before.PauseGame();
        before.ResumeGame();
        driver.WaitFor(() => Game != before && Game!.isPlaying(), "the song to go on", 20);

        Assert.Equal("candle-thief", LevelController.ins.SharedSong.Stage);
    }

    [Theory]
    [InlineData("", true)]
    [InlineData("two-tins-one-string", false)]
    public void NobodySaysInItWhatBelongsToAnotherSong(string borrowedStage, bool isShown)
    {
        driver.Open("CloudSong");
        driver.Wait(1);
        driver.Tap("Play");
        driver.WaitFor(() => Game?.isPlaying() == true, "the song to begin", 20);
        // The borrowed stage is set only once the song plays. The same chat event then follows in
        // both cases, so the stage name alone decides whether the line is seen.
        LevelController.ins!.SharedSong.Stage = borrowedStage;

        Game!.HandleEvent(
            new() { triggerType = EventTriggerType.Chat_Overlay, mappingEventData2 = "Hello?" }
        );

        Assert.Equal(isShown, driver.CanSee("<YourDefaultCharacter> Hello?"));
    }

    [Fact]
    public void WhoLovesManySongsSeesThoseThatAreStillThere()
    {
        var storage = LocalStoreHub.Instance.GetPlayerDataStorage();
        for (int i = 0; i < 15; i++)
            storage.AddFavoriteSong("gone-" + i);
        // The one song that exists is added after fifteen that do not. It has to be found among
        // them, and all 16 ids must stay in the storage although most lead to no song.
        storage.AddFavoriteSong("rain-on-tin-roofs");
        driver.Open("CloudSong");
        driver.Wait(1);
        troubles.End();
        driver.Tap("Loved");
        driver.See(Song, 1);
        Assert.Equal((2, 16), (troubles.Count, storage.GetFavoriteSongs().Count()));
    }

    /// <summary>Also when the word is taken away again.</summary>
    [Fact]
    public void AWordThatIsSearchedForIsReported()
    {
        driver.Open("CloudSong");
        driver.Wait(1);
        driver.Tap("search");
        driver.Type("Tin");
        driver.Tap("Search");
        driver.See(Song, 1);
        driver.World.FindFirst<CloudSongController>()!.OnSearchTyped("");
        var log = File.ReadAllText(Path.Combine(driver.World.Data.Path, "analytics.log"));
        // The piece before the first event is dropped. Of each other piece only the leading
        // letters count, so a search that was cleared gives an empty word and still makes an
        // entry.
        var words = log.Split("OnSearchedCloudSong:").Skip(1);
        Assert.Equal(
            ["Tin", ""],
            words.Select(rest => string.Concat(rest.TakeWhile(char.IsLetter)))
        );
    }

    [Fact]
    public void TheNextPageComesBelowTheFirstAndIsRemembered()
    {
        driver.Open("CloudSong");
        driver.Wait(1);
        driver.Tap("All");
        driver.Wait(1);
        driver.Scroll(Song, -40);
        driver.Wait(1);
        driver.Tap("More");
        driver.See("Matchbox Heroes", 1);
        // Trouble begins before the tabs are changed, so the song seen on coming back to All has
        // to come from what was remembered.
        troubles.Begin(Trouble.Failure);
        driver.Tap("Hot");
        driver.Tap("All");
        driver.See(Song, 1);
        // The remembered page is looked up by an equal query. It holds 10 songs, so those that
        // More brought were not added to it.
        Assert.Equal(10, CloudSongQuery.Instance.GetCachedPage(new() { pageSize = 10 }).Count);
    }

    [Fact]
    public void WhatTheHostPutsIntoAFolderIsThereAtOnceAndPlays()
    {
        driver.Open("CloudSong");
        driver.Wait(1);
        // The folder is made while the server runs and the screen is open. It holds only music and
        // one chart: the title comes from the folder's name and the difficulty from the name
        // hard.json.
        var song = Directory.CreateDirectory(server.SongFolder + "/Night Train").FullName;
        var content = ContentFolder.Find();
        File.Copy(content + "/MusicData/marrowbeat_Inst.ogg", song + "/Inst.ogg");
        File.Copy(content + "/Level/marrowbeat-hard.json", song + "/hard.json");
        driver.Tap("New");
        driver.See("Night Train", 1);
        // The lot decides who sings there.
        var row = driver.World.FindFirst<CloudSongItemController>()!;
        Assert.False(row.opponentAvatarLoader!.GameObject.IsActive);
        driver.Tap("Play");
        driver.Scene("CloudGame", 10);
        driver.WaitFor(() => Game?.isPlaying() == true, "the song to begin", 30);
        // The game plays by itself from here, so notes are passed without any keys.
        driver.Auto(true);
        driver.WaitFor(() => Game!.Score.Passed > 0, "the first notes", 20);
        // Nobody has signed it, and nothing stands in the place of the name.
        Assert.Contains(
            driver.World.FindAll<Label>(),
            line => line.Text.Contains("AUTO PLAY</color> | Speed")
        );
        Assert.Equal(
            ("Night Train", GameDifficulty.hard),
            (Game!.musicController!.currentSong.songName, PresentPlay.ins!.Difficulty)
        );
    }

    /// <summary>A way to a page is there only where an installation has named the page.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("https://songs.example.org")]
    public void NoButtonLeadsNowhere(string page)
    {
        // The addresses have to be set before the screens open, since the buttons are looked for
        // right after that. Three places are checked: the about text, the support screen and the
        // message about a failed download.
        if (page != "")
            GameConfig.CLOUD_SONG_STORE_URL = GameConfig.DISCORD_URL = page;
        driver.Open("CloudSong");
        driver.Wait(1);
        driver.Tap("About");
        driver.See("Songs by players", 1);
        Assert.Equal(page != "", driver.CanSee("Open the website"));
        driver.Open("ModeSelect5");
        driver.Wait(1);
        ModeSelectController.ins!.OpenScreen(SupportScreen.Build);
        driver.See("Write to us", 1);
        Assert.Equal(page != "", driver.CanSee("Discord"));
        SceneController.DownloadSongFailPopup(new Song());
        driver.See("OK", 1);
        Assert.Equal(page != "", driver.CanSee("Contact Us"));
    }

    [Fact]
    public void SingersOfTheSameNameStayApart()
    {
        driver.Open("CloudSong");
        var singer = new SongOpponent { opponentId = "posy" };
        // Fetches the singer's bundle from one folder and returns the size of the file, which
        // serves to tell the two bundles apart. No callback for failure is given, so a failed
        // fetch shows itself by the wait running out.
        long Bring(string from)
        {
            singer.assetBundleUrl = $"{address}/bundles/{from}";
            bool isThere = false;
            singer.DownloadBundle(() => isThere = true, null);
            driver.WaitFor(() => isThere, from, 5);
            return new FileInfo(singer.GetBundlePath()).Length;
        }

        long first = Bring("wool-notes");
        // The id is posy both times and only the address differs. A bundle kept by id alone would
        // give the first size again.
        Assert.NotEqual(first, Bring("wool-touch"));
        Assert.Equal(first, Bring("wool-notes"));
        troubles.Begin(Trouble.Failure);
        // Requests fail now, so this bundle has to come from what was kept, even though another
        // one of the same id was fetched in between.
        Assert.Equal(first, Bring("wool-notes"));
    }
}
