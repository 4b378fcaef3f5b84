/*
 * Starts a free-play song from the landscape menu and checks whether the question about the tap
 * area comes up first. The kind of touch that is down when the song starts decides it: the mouse
 * goes straight to the game scene, a finger must answer before the scene loads.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Selection;

public sealed class TapQuestionTests : MenuTest
{
    [Theory]
    [InlineData(Touches.Mouse, false)]
    [InlineData(1, true)]
    public void OnlyWhoChoosesWithAFingerIsAskedWhereHeTaps(long finger, bool isAsked)
    {
        World.Scenes.Define(new SceneDefinition(SceneController.SCENE_GAME_LANDSCAPE, _ => { }));
        Catalogue("town/a: a0 a1");
        Open(ModeSelectSubScreen.FreePlayLandscape);
        World.Input.Touches.Begin(finger, default);
        Play();

        var list = Find<FreePlayController>().listSongController.scroller;
        list.Cells.OfType<SongUI>().First(entry => entry.song?.id == "a0").StartSong();
        var question = SelectTapAreaControlMode.ins!;
        // Unasked, the tap mode is still Lanes at the end; answer 3 turns it into Columns.
        Assert.Equal(isAsked, question.container.IsActive);
        if (isAsked)
        {
            question.OnSelectControlMode(3);
            question.OnPlaySong();
        }
        WaitFor(SceneController.SCENE_GAME_LANDSCAPE);

        Assert.Equal(SceneController.SCENE_GAME_LANDSCAPE, Scene);
        Assert.Equal(isAsked ? TapMode.Columns : TapMode.Lanes, SettingController.TapMode);
    }
}
