/*
 * Checks how a singer picks its pose from notes, misses, beats and named animations, and how it is
 * placed and sorted. Cast from the base class makes the singer, the test calls it directly, and
 * Play lets frames of 0.02 s pass, so Play(30) is 0.6 s. The pose is mostly read back from
 * curAnim, and from the animator where the state's name or progress matters. Without StartSong no
 * clock exists and Tick alone stands for the beat.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Stage;

public sealed class CharacterTests : StageTest
{
    /// <summary>
    /// Lane 6 folds to 6 - 4 = 2. A swapped singer mirrors, so 0 becomes 3, and 7 folds to 3 and
    /// mirrors to 0. Lane 5 is expected under its own number, neither folded nor mirrored.
    /// </summary>
    [Theory]
    [InlineData(false, 0, "Sing0")]
    [InlineData(true, 0, "Sing3")]
    [InlineData(true, 5, "Sing5")]
    [InlineData(false, 6, "Sing2")]
    [InlineData(true, 7, "Sing0")]
    public void SingsTheLaneAsTheArtShowsIt(bool isSwapped, int lane, string pose)
    {
        var singer = Cast("singer", one => one.isSwapCharacter = isSwapped);
        singer.Sing(lane);
        Assert.Equal(pose, singer.curAnim);
    }

    [Fact]
    public void AMissShowsItsColourEvenWithoutAPoseAndTheNextNoteTakesItBack()
    {
        var singer = Cast("singer");
        var body = singer.spriteRenderer!;
        singer.MissNote(6);
        // No pose was found for lane 6, so the name stays empty, yet the colour below must change
        // all the same.
        Assert.Equal("", singer.curAnim);
        Assert.Equal(singer.materialMiss, body.material);
        Assert.Equal(singer.colorChangeWhenMiss, body.material.GetColor());
        singer.Sing(0);
        Assert.Equal(Material.Plain, body.material);
    }

    [Fact]
    public void TheBeatNeverCutsOffANoteButAMissAtOnce()
    {
        var singer = Cast("singer");
        singer.Sing(1);
        singer.Tick(120);
        Assert.Equal("Sing1", singer.curAnim);
        // A beat in the same moment left the note alone; after 0.6 s the note has run out and the
        // beat may bring the idle pose.
        Play(30);
        singer.Tick(120);
        Assert.Equal("Idle", singer.curAnim);

        singer.MissNote(1);
        singer.Tick(120);
        Assert.Equal("Idle", singer.curAnim);
    }

    [Fact]
    public void NothingInterruptsASpecialAnimationAndANewOneHasItsFullTime()
    {
        var singer = Cast("singer");
        singer.PlayAnimationByName("Hey");
        Play(20);
        singer.PlayAnimationByName("cheer");
        // Only 0.4 s of "cheer" have passed here, though 0.8 s since "Hey": the second animation
        // must start the waiting time afresh.
        Play(20);
        singer.Sing(0);
        singer.Tick(120);
        Assert.Equal("cheer", singer.curAnim);
        // curAnim keeps the name that was asked for, while the animator may play a state of
        // another name.
        Assert.Equal("long cheer", singer.animator!.StateName);
        Play(35);
        singer.Sing(0);
        Assert.Equal("Sing0", singer.curAnim);
    }

    [Fact]
    public void SwitchingItOffEndsASpecialAnimation()
    {
        var singer = Cast("singer");
        singer.PlayAnimationByName("Hey");
        // No frame passes between off and on, so it is the switching itself that frees the singer,
        // not time.
        singer.GameObject.SetActive(false);
        singer.GameObject.SetActive(true);
        singer.Sing(0);
        Assert.Equal("Sing0", singer.curAnim);
    }

    [Fact]
    public void TakesThePoseOfAHeldNoteAgainUntilItIsReleased()
    {
        var singer = Cast("singer");
        var poses = singer.animator!;
        singer.SingLongStart(6);
        Assert.Equal("SingLongStart2", singer.curAnim);
        // Without a song a step lasts half a second: the pose comes back after 0.66 s.
        Play(30);
        // Progress counts in lengths of the clip and runs past 1: 0.6 s give 1.2. At 0.7 s the
        // pose has begun again, so it is near zero.
        Assert.Equal(1.2, poses.Progress, 0.05);
        Play(5);
        Assert.InRange(poses.Progress, 0, 0.2);
        singer.SingLongEnd(6);
        Play(60);
        Assert.Equal("idle_stop", poses.StateName);
    }

    [Fact]
    public void IdlesOnEveryOtherBeatOfASongAndOnEveryBeatOfAMenu()
    {
        var singer = Cast("singer");
        singer.idleClip = singer.animator!.Animation!.Clip("idle");
        singer.Tick(120);
        Assert.Equal("Idle", singer.curAnim);
        Assert.Equal(2 / 1.85f, singer.animator.GetNumber("IdleSpeed"), 0.001f);

        var clock = StartSong().musicController!;
        singer.MissNote(0);
        // The beat is set by hand and no frame is played, so the clock cannot move it: 3 keeps the
        // miss, 4 brings the idle pose.
        clock.beatIndex = 3;
        singer.Tick(120);
        Assert.Equal("MissNote0", singer.curAnim);
        clock.beatIndex = 4;
        singer.Tick(120);
        Assert.Equal("Idle", singer.curAnim);
    }

    [Fact]
    public void DancesToTheRightFirstAndThenToAndFro()
    {
        var dancer = Cast("dancer", poses: "dances");
        // Select is lazy: the dancer ticks only while the assertion reads the sequence, and
        // reading it again would tick on.
        var poses = Enumerable
            .Range(0, 4)
            .Select(_ =>
            {
                dancer.Tick(120);
                return dancer.curAnim;
            });
        Assert.Equal(["danceRight", "danceLeft", "danceRight", "danceLeft"], poses);
        Assert.Equal(1, dancer.beatsPerIdle);
    }

    [Fact]
    public void StandsWithItsFeetOnThePointWhateverItsSize()
    {
        var singer = Cast("singer");
        singer.Transform.LocalScale = new Vector2(2);
        singer.SetPosition(new Vector2(3, 4));
        Assert.Equal(new Vector2(3, 4), singer.GetFootPosition());
        // The feet are one unit below the middle at size 1, so two at size 2: 4 + 2 = 6.
        Assert.Equal(new Vector2(3, 6), singer.Transform.Position);
    }

    [Fact]
    public void KeepsItsPartsInOrderWhereverItIsDrawn()
    {
        var singer = Cast("singer");
        var hat = new GameObject("hat", singer.GameObject).Add<SpriteRenderer>();
        hat.sortingOrder = 3;
        // The hat was added after casting, so the parts must be gathered again before the order is
        // set, or its distance of 3 is not known.
        singer.LoadSpriteRenderer();
        singer.SetSortingOrder(1500);
        Assert.Equal((1500, 1503), (singer.spriteRenderer!.sortingOrder, hat.sortingOrder));
        Assert.Equal(1000, singer.GetSortingOrder());
    }

    /// <summary>
    /// Spaces and case do not count, a number stands for itself, and an unknown name gives 0.
    /// </summary>
    [Theory]
    [InlineData(" GF ", 2)]
    [InlineData("dad", 1)]
    [InlineData("2", 2)]
    [InlineData("7", 7)]
    [InlineData("anybody", 0)]
    public void KnowsThePlacesByTheirNames(string text, int place) =>
        Assert.Equal((CharacterType)place, Character.GetCharacterType(text));
}
