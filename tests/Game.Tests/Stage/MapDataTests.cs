/*
 * Checks who sings a note on a stage, how characters are swapped or replaced, and which settings a
 * song starts with. The constructor casts three singers: wick for the player, baron for the
 * opponent and nell as the girlfriend. GetPlayers both returns the singers of a note and updates
 * the current player of that side, so the order of calls matters. Tests that need the clock or the
 * swapped sides call StartSong or add a LevelController first.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Video;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Stage;

public sealed class MapDataTests : StageTest
{
    private readonly MapData stage;

    public MapDataTests()
    {
        stage = new GameObject("stage").Add<MapData>();
        // Only wick is marked as made for the player's side; whether a character is mirrored
        // depends on this mark and the side it stands on.
        stage.myPlayer = Cast("wick", one => one.isBoyfriendTemplate = true);
        stage.opPlayer = Cast("baron");
        stage.girlFriendPlayer = Cast("nell");
    }

    [Fact]
    public void ANoteIsSungByEverybodyPresentWhoGoesByItsTag()
    {
        var (left, right, absent) = (Cast("left"), Cast("right"), Cast("absent"));
        left.tag = "twin";
        right.tags = ["double", "twin"];
        absent.tag = "twin";
        absent.GameObject.SetActive(false);
        // The absent one comes first and has the right tag, so only its being switched off can
        // keep it out.
        stage.opPlayers = [absent, left, right];

        Assert.Equal([left, right], stage.GetPlayers(new BoxBaseData { note_tag = "twin" }));
        // The first singer found becomes the current one; with no match for the tag, both fall
        // back to the stage's own opponent.
        Assert.Equal(left, stage.CurrentOpPlayer);
        Assert.Equal([stage.opPlayer!], stage.GetPlayers(new BoxBaseData { note_tag = "nobody" }));
        Assert.Equal(stage.opPlayer, stage.CurrentOpPlayer);
    }

    [Fact]
    public void TheGirlfriendSingsHerNotesOnlyWhereTheStageKnowsThem()
    {
        // Both marks are set: mustHitSection alone gives the note to the player, and gfSection
        // wins only once isUseGfSection is on.
        var hers = new BoxBaseData { gfSection = true, mustHitSection = true };
        Assert.Equal([stage.myPlayer!], stage.GetPlayers(hers));
        stage.isUseGfSection = true;
        Assert.Equal([stage.girlFriendPlayer!], stage.GetPlayers(hers));
    }

    [Fact]
    public void OneShadowSingsTheSecondNotesAndIsGoneWhenItHasSung()
    {
        var clock = StartSong(stage).musicController!;
        var second = new BoxBaseData { mustHitSection = true, isMainNote = false };
        // Order and place are set before the shadow is asked for, as it takes them over: the same
        // feet, and 5 - 1 = 4 to stand just behind.
        stage.myPlayer!.spriteRenderer!.sortingOrder = 5;
        stage.myPlayer.SetPosition(new Vector2(2, 0));

        var shadow = Assert.Single(stage.GetPlayers(second));
        shadow.Sing(0);
        Play(10);
        Assert.Equal("wick_Sub", shadow.GameObject.Name);
        Assert.Equal(new Vector2(2, 0), shadow.GetFootPosition());
        Assert.Equal(4, shadow.spriteRenderer!.sortingOrder);
        // After 0.2 s the shadow is partly faded, and after 0.8 s it is gone from sight.
        Assert.InRange(shadow.GetAlpha(), 0.5f, 0.6f);
        Assert.Contains(shadow.GameObject, clock.ListTick);

        Play(30);
        Assert.Equal(0, shadow.GetAlpha());
        // The faded shadow is kept and given out again, so second notes do not pile up copies.
        Assert.Same(shadow, Assert.Single(stage.GetPlayers(second)));
    }

    [Fact]
    public void SwappedSidesKeepTheirPlacesAndTheirLeftAndRight()
    {
        // Both are held in variables first, because the swap changes who is current on each side.
        var (wick, baron) = (stage.myPlayer!, stage.opPlayer!);
        stage.SwapCharacter();
        Assert.Equal((baron, wick), (stage.CurrentMyPlayer, stage.CurrentOpPlayer));
        // With the flag off the lanes are not mirrored, so left stays left for both after the
        // swap.
        Assert.False(wick.isSwapCharacter);
        Assert.False(baron.isSwapCharacter);
    }

    [Fact]
    public void ALoadedCharacterMovesIntoTheObjectOfTheStage()
    {
        // The guest has other poses than wick, which lets the last assertion show that the poses
        // moved over too.
        var (wick, guest) = (stage.myPlayer!, Cast("guest", poses: "dances"));
        wick.tag = "lead";
        wick.SetPosition(new Vector2(2, 0));
        guest.characterSelectionScale = 2;
        guest.offsetShowCam = 3;
        var focus = stage.Transform;
        wick.SetFocusTransform(focus);

        // The stage's object survives and the guest is used up. Name, tag, feet and focus stay
        // wick's; scale, camera offset and poses come from the guest.
        Assert.Same(wick, stage.ChangeCharacterInfo(wick, guest, CharacterType.Boyfriend));
        Assert.True(guest.IsDestroyed);
        Assert.Equal(("wick", "lead"), (wick.GameObject.Name, wick.tag));
        Assert.Equal(new Vector2(2, 0), wick.GetFootPosition());
        // The size 2 is the guest's. Its x is negative because the guest, not marked for the
        // player's side, now stands there and is turned round.
        Assert.Equal(new Vector2(-2, 2), wick.Transform.LocalScale);
        Assert.Equal(3, wick.offsetShowCam);
        Assert.Same(focus, wick.GetFocusTransform());
        Assert.True(wick.isSwapCharacter);
        wick.Tick(120);
        Assert.Equal("danceRight", wick.curAnim);
    }

    [Fact]
    public void OneMadeOtherwiseTakesThePlaceOfTheStagesOwn()
    {
        var (baron, guest) = (stage.opPlayer!, Cast("guest"));
        // One more renderer makes the guest's build differ from baron's, so its looks cannot be
        // moved over and the whole object is exchanged.
        guest.GameObject.Add<SpriteRenderer>();
        baron.SetPosition(new Vector2(-2, 0));
        baron.SetFocusTransform(stage.Transform);
        stage.opPlayers = [baron];
        baron.GameObject.Layer = Layers.Named("Map");

        Assert.Same(guest, stage.ChangeCharacterInfo(baron, guest, CharacterType.Opponent));
        Assert.True(baron.IsDestroyed);
        // Both the field and the list must point to the guest, or notes would go to a destroyed
        // singer.
        Assert.Equal((guest, guest), (stage.opPlayer, Assert.Single(stage.opPlayers)));
        Assert.Equal("baron", guest.GameObject.Name);
        Assert.Equal(new Vector2(-2, 0), guest.GetFootPosition());
        Assert.Same(stage.Transform, guest.GetFocusTransform());
        // The layer has to reach each part of the guest, not just its root.
        Assert.All(guest.GameObject.Tree(), part => Assert.Equal(Layers.Named("Map"), part.Layer));
    }

    [Fact]
    public void AnotherSingerOfTheStageTakesOverTheSideThatIsPlayed()
    {
        var next = Cast("next");
        // Without a song and a level the call changes nothing.
        stage.ChangeOpPlayerInMap(next.GameObject);
        Assert.NotEqual(next, stage.opPlayer);

        StartSong(stage);
        // With the sides swapped, the call for the opponent changes myPlayer, and the one for the
        // player is aimed at opPlayer.
        new GameObject("level").Add<LevelController>().Play.Swap(true);
        stage.ChangeOpPlayerInMap(next.GameObject);
        Assert.Equal((next, next), (stage.myPlayer, stage.CurrentMyPlayer));
        // The tree has no Character, so the change is refused with a log line and baron stays.
        stage.ChangeMyPlayerInMap(new GameObject("tree"));
        Assert.Equal("baron", stage.opPlayer!.GameObject.Name);
        Assert.Contains(Logged, line => line.Contains("Doi nhan vat khong thanh cong"));
    }

    /// <summary>
    /// A value of -1 means not set. Hell expects 2 and 3 with or without records, so these do not
    /// come from the list; normal finds no record and gets nothing but -1.
    /// </summary>
    [Theory]
    [InlineData(GameDifficulty.easy, 2, 1, -1)]
    [InlineData(GameDifficulty.hard, 2, -1, -1)]
    [InlineData(GameDifficulty.hell, 2, 2, 3)]
    [InlineData(GameDifficulty.hell, 0, 2, 3)]
    [InlineData(GameDifficulty.normal, 0, -1, -1)]
    public void EachDifficultyHasTheNearestRulesThatThereAre(
        GameDifficulty difficulty,
        int records,
        float damage,
        float speed
    )
    {
        new GameObject("level").Add<LevelController>().Play.ChooseDifficulty(difficulty);
        var rules = new MapDataConfigV2
        {
            difficultyConfigs =
            [
                .. new MapConfig[]
                {
                    new() { enemyDamage = 1 },
                    new(),
                }[..records],
            ],
        };
        var chosen = rules.GetConfigForDifficulty();
        Assert.Equal((damage, speed), (chosen.enemyDamage, chosen.minSpeed));
        stage.enemyDamage = 7;
        chosen.ApplyTo(stage);
        // The 7 set before shows the difference: -1 leaves it alone, any other damage replaces it.
        Assert.Equal(damage == -1 ? 7 : damage, stage.enemyDamage);
    }

    /// <summary>The opening runs before the first frame of the stage.</summary>
    [Fact]
    public void WhatTheOpeningChangesIsNeitherLostNorKeptForTheNextSong()
    {
        var rules = new NoteMappingData { listRuntime = [new()] };
        var film = new GameObject("film").Add<VideoPlayer>();
        film.Transform.Position = new(1, 2);
        var next = new GameObject("next").Add(
            new MapData { noteMappingData = rules, videoPlayer = film }
        );
        // The list is emptied as soon as the stage is added, not in its first frame; otherwise the
        // entry added below would be lost.
        Assert.Empty(rules.listRuntime);

        rules.listRuntime.Add(new());
        film.Transform.Position = new(99, 0);
        Play();
        next.ResetVideoPlayerPositionToDefault();

        Assert.Single(rules.listRuntime);
        // The default place is the one the film had when the stage was added, not the 99 it was
        // moved to before the first frame.
        Assert.Equal(new Vector2(1, 2), film.Transform.Position);
    }

    [Theory]
    [InlineData("InGameAnimationControl")]
    [InlineData("GameOverSubstate")]
    [InlineData("CameraShake")]
    [InlineData("HealthBar")]
    [InlineData("MusicTimeBar")]
    [InlineData("GroupObjectEnableController")]
    [InlineData("UIColliderDetector")]
    [InlineData("TextScroller")]
    public void AStageMayBring(string component)
    {
        // With two dollar signs only double braces are filled in, so the single ones stay as JSON.
        var file = $$"""{ "name": "part", "components": [{ "type": "{{component}}" }] }""";
        File.WriteAllText(Path.Combine(World.Data.Path, "part.object.json"), file);
        World.Resources.Add(World.Data.Path);
        var part = World.Resources.Load<Template>("part")!.Object;
        Assert.Equal(component, Assert.Single(part.Components).GetType().Name);
    }
}
