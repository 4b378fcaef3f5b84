/*
 * Starts a free song as Gale and checks that Space sets off his automatic play, unless lane 0 is
 * mapped to Space and so claims the key.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Gameplay;

public sealed class SkillTests : SongTest
{
    /// <summary>Gale sings by himself for a while.</summary>
    [Theory]
    [InlineData(Key.LeftArrow, true)]
    [InlineData(Key.Space, false)]
    public void HasAKeyUnlessThatSings(Key firstLane, bool isUsed)
    {
        Driver.Set("InUseCharacter", "gale");
        // Mapped before Start, so the song begins with it.
        GameInputManager.Instance.SetKeyboardMapping(0, firstLane);
        SkipLesson();
        Start(GameMode.FreePlay);
        Driver.WaitFor(() => Game.isPlaying(), "the song to begin", 20);
        Driver.Press(Key.Space, 0.1);
        Assert.Equal(isUsed, AutoPlaySkill.TRIGGERED_AUTO_PLAY);
    }
}
