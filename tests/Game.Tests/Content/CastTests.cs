/*
 * Checks the animation sets of three singers against the parameters and clip names that the game
 * looks up by text. The tests load a set from the path characters/NAME/NAME and ask it for those
 * names, four lanes at a time, so a renamed clip or parameter fails here with its name.
 */
using Lanternfall.Engine.Animation;

namespace Lanternfall.Game.Tests.Content;

public sealed class CastTests : GameTest
{
    /// <summary>One whose pictures change and one whose limbs move; all others are made like the first.</summary>
    [Theory]
    [InlineData("wick")]
    [InlineData("lustre")]
    [InlineData("umber")]
    public void ACharacterCanPlayWhatTheGameAsksFor(string who)
    {
        var animation = World.Resources.Load<AnimationSet>($"characters/{who}/{who}");

        Assert.NotNull(animation);
        Assert.Empty(Logged);
        Assert.All(["Idle", "IdleSpeed"], name => Assert.True(animation.HasParameter(name), name));
        for (int lane = 0; lane < 4; lane++)
            Assert.All(
                ["Sing", "SingLongStart", "SingLongEnd", "SingLongSpeed", "MissNote"],
                name => Assert.True(animation.HasParameter(name + lane), name + lane)
            );
        Assert.All(["idle_stop", "Hey", "cheer"], name => Assert.NotNull(animation.Clip(name)));
    }

    /// <summary>The start is played again three times a beat.</summary>
    [Theory]
    [InlineData("wick")]
    [InlineData("lustre")]
    [InlineData("umber")]
    public void AHeldNoteMostlyShowsItsOwnPoseInTheFastestSongs(string who)
    {
        // At 200 beats a minute a beat lasts 0.3 seconds, and a start that is repeated three times
        // a beat comes every 0.1 seconds. The clip may fill half of that, 0.05 seconds.
        const float beat = 60 / 200f;
        var animation = World.Resources.Load<AnimationSet>($"characters/{who}/{who}");

        for (int lane = 0; lane < 4; lane++)
            Assert.InRange(animation!.Clip("SingLongStart" + lane)!.Length, 0, beat / 3 / 2);
    }
}
