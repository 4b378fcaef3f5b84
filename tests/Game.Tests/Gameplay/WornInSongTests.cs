/*
 * Checks that what the player has chosen in the preferences, from singers and notes to stage,
 * music and bars, shows up in the next song, and where it must stay away. The tests write ids
 * under a prefix and "InUseCharacter", start a song, and then look at the stage and the lanes that
 * were built. The choices have to be written before the start, because the song reads them while
 * it sets itself up. Other tests swap the cast or the time bar in a running song.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Gameplay;

/// <summary>What the player has chosen is there in the next song.</summary>
public sealed class WornInSongTests : SongTest
{
    [Fact]
    public void WearsEverythingThatWasChosen()
    {
        // Each key is the prefix and the common ending, as in "NOTE-InUseCharacter". The one
        // without a prefix is the player's own singer.
        foreach (
            var (prefix, id) in new[]
            {
                ("", "twins"),
                ("GF-", "skerry"),
                ("OP-", "jack"),
                ("NOTE-", "sea-glass"),
                ("healthbar-", "tin-toys"),
                ("toucheffect-", "fireworks"),
                ("combotext-", "night-post"),
                ("countdown-", "gingerbread"),
            }
        )
            Driver.World.Preferences.SetText(prefix + "InUseCharacter", id);
        var green = new SkiaSharp.SKColorF(0, 1, 0);
        LocalProgressStore.SetNoteColor("sea-glass_2", green, 0);

        Start();

        var stage = Game.mapData!;
        Assert.Equal(
            ["twins", "skerry", "jack"],
            new[] { stage.myPlayer, stage.girlFriendPlayer, stage.opPlayer }.Select(one =>
                one!.characterResource!.Resource.Id
            )
        );
        Assert.Equal(2, stage.myPlayer!.characterResource!.CoinMultiplier);
        Assert.NotNull(Game.healthBar!.cloth);
        Assert.Equal("fireworks", stage.tapEffect!.Get<TouchEffect>()!.id);
        Assert.Equal("skins/night-post/", stage.textScoreBonusEffect!.id);
        Assert.NotNull(stage.introAsset);
        // The usual picture is loaded only for comparison: a template that still held it would
        // show that the chosen notes weren't put in.
        var usual = Driver.World.Resources.Load<Engine.Drawing.Sprite>("pictures/notes#note-0");
        Assert.NotEqual(usual, Game.boxSquareTemplate.Get<BoxBase>()!.iconSpriteList[0]);
        // Index 2 belongs to the "_2" under which the colour was stored above.
        var target = Game.TapAreas.Falling.Targets!.sNotesLayer1[2].GameObject;
        var answer = target.Parent!.Find("answer")!.Get<Engine.Drawing.SpriteRenderer>()!;
        // The answer may be drawn half transparent, so its alpha is set to 1 and only the colour
        // itself is compared.
        Assert.Equal(green, answer.color.WithAlpha(1));
    }

    [Theory]
    [InlineData("marrowbeat", "", true)]
    [InlineData("marrowbeat", "MAP-", false)]
    [InlineData("marrowbeat", "SONG-", false)]
    [InlineData("comet-for-two", "MAP-", true)]
    public void AStageShowsWordsOnlyToItsOwnSong(string song, string chosen, bool isShown)
    {
        SkipLesson();
        // An empty prefix here stands for no choice, as the player's singer isn't what is tested.
        if (chosen != "")
            Driver.World.Preferences.SetText(chosen + "InUseCharacter", "comet-for-two");
        Start(song: song);

        // One event of each kind, so words that are shown make two labels, and words that are held
        // back make none.
        foreach (var kind in new[] { EventTriggerType.Lyric, EventTriggerType.Chat_Overlay })
            Game.HandleEvent(new() { triggerType = kind, mappingEventData2 = "La la" });

        Assert.Equal(
            isShown ? 2 : 0,
            Driver.World.FindAll<Label>().Count(line => line.Text.Contains("La la"))
        );
        // The next song has its own again.
        Assert.False(Driver.World.Preferences.Has("SONG-InUseCharacter"));
    }

    [Theory]
    [InlineData(GameMode.StoryMode, false)]
    [InlineData(GameMode.FreePlay, true)]
    public void AChosenStageWaitsWhileTheStoryIsTold(GameMode mode, bool isUsed)
    {
        SkipLesson();
        Driver.World.Preferences.SetText("MAP-InUseCharacter", "comet-for-two");
        Driver.Play("salt-and-candles", GameDifficulty.normal, mode);
        Driver.WaitFor(() => Game.Loading.IsDone, "the stage", 20);
        // A choice that has been used is taken out of the preferences. In free play it is gone
        // once the stage is loaded, while the story leaves it for a later song.
        Assert.Equal(isUsed, !Driver.World.Preferences.Has("MAP-InUseCharacter"));
    }

    [Fact]
    public void ChosenNotesLeaveTheKeysOfASecondRowInSight()
    {
        Driver.World.Preferences.SetText("NOTE-InUseCharacter", "gingerbread");
        Start(GameMode.FreePlayNoteUp);
        Driver.Wait(1);
        // Looks through the whole tree of the rising row, since the chosen notes could hide a key
        // at any depth.
        Assert.All(
            Game.TapAreas.Rising.Row!.GameObject.Tree().Where(part => part.Name == "key up"),
            key => Assert.True(key.IsActive)
        );
    }

    [Theory]
    [InlineData(GameMode.CharacterTestV2)]
    [InlineData(GameMode.TilesHopFreePlay)]
    public void AChosenHealthBarLeavesOtherWaysToPlayWhole(GameMode mode)
    {
        SkipLesson();
        Driver.World.Preferences.SetText("healthbar-InUseCharacter", "tin-toys");
        Start(mode);
        Assert.True(Game.gameUI.Exists());
        // A width of at least 400 shows that the chosen bar was not squeezed in a mode with
        // another layout.
        Assert.True(Game.healthBar!.Transform.Rectangle!.Size.X >= 400);
    }

    [Fact]
    public void AStageBringsATimeBarThatIsAsWideAsTheUsualOne()
    {
        Start();
        // Both are taken before the swap, as Game.timeBar may be another one afterwards.
        var (usual, left) = (Game.timeBar!.Transform.Rectangle!.Size.X, Game.timeBar.txtTimeLeft!);
        var own = new GameObject("own time");
        // Fill would stretch the new bar over its parent, so an equal width at the end shows that
        // it was fitted to the usual one.
        own.Add<Rectangle>().Fill();
        own.Add<MusicTimeBar>();
        Game.mapData!.timeBarCustom = own;

        Game.SetupCustomTimeBar();

        // Found by its component among the parts that appear at the start of the song. It is
        // switched on by hand, as the song hasn't come that far.
        var bar = Game.gameUI!.listStartGame.Find(part => part.Get<MusicTimeBar>() != null)!;
        bar.SetActive(true);
        Assert.Equal(usual, bar.Transform.Rectangle!.Size.X);
        Assert.True(left.GameObject.IsActive);
    }

    [Fact]
    public void DevelopersSeeOneCastAfterTheOther()
    {
        Start();
        Game.DebugChangeCharacter();
        // Gives the change a moment to take hold. Without it the wait below could end at once with
        // the old song, which is still playing.
        Driver.Wait(0.1);
        Driver.WaitFor(() => Game.isPlaying(), "the song to begin again", 20);
        Assert.Equal("wick", Game.mapData!.myPlayer!.characterResource!.Resource.Id);

        Game.DebugChangeCharacter();
        Driver.Wait(0.1);
        Driver.WaitFor(() => Game.isPlaying(), "the song to begin again", 20);
        Assert.Equal("default-bf", Game.mapData!.myPlayer!.characterResource!.Resource.Id);
    }

    /// <summary>They may have been cleared, and there is no network.</summary>
    [Fact]
    public void WhoeverIsOnTheStageStaysWhenThePicturesOfTheChosenOneAreGone()
    {
        // Leaves a record of a singer on the disk whose only animation names no pictures, so there
        // is nothing to draw.
        new CharacterGifData { id = "lost", animations = [new() { name = "Idle" }] }.SaveToDisk();
        Driver.World.Preferences.SetText("InUseCharacter", "lost");

        Start();

        // The lost singer would have been a CharacterGif. Another kind that is active means that
        // the stage kept its own.
        Assert.IsNotType<CharacterGif>(Game.mapData!.myPlayer);
        Assert.True(Game.mapData.myPlayer!.GameObject.IsActive);
    }

    [Fact]
    public void SingsFromSamplesWhereTheSongIsWrittenForIt()
    {
        Driver.Play("paper-hearts", GameDifficulty.normal, GameMode.FreePlay);
        Driver.Auto(true);
        Driver.WaitFor(() => Game.isPlaying(), "the song to begin", 20);

        Assert.True(Game.mapData!.HasBothVoicePlayer);
        // A SampledVoice is looked for among the children until one appears, since none need be
        // there before the first sung note.
        Driver.WaitFor(
            () => PianoSoundController.Instance.GameObject.AllInChildren<SampledVoice>().Count > 0,
            "a voice to sing",
            20
        );
    }
}
