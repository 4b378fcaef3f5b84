/*
 * Checks that the gacha opens by itself on the mode select screen, unless a stored preference
 * names a sub screen to go to.
 */
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Selection;

public sealed class GreetingTests : MenuTest
{
    /// <summary>Such as by "Story" in the lobby.</summary>
    [Fact]
    public void TheGachaWaitsForWhoeverComesForAnotherScreen()
    {
        // The base class switches the gacha off, so it is switched on again here.
        GameConfig.GACHA_SYSTEM_ENABLE = 1;
        World.Preferences.SetInt("number_time_play_game", 4);
        var boxes = World.Resources.Load<GachaMasterCollection>(GachaMasterCollection.Path)!;
        var box = boxes.GetActiveGachas()[0];
        // Gives as many items as one round of the first active box takes.
        LocalProgressStore.AddGachaItem(box.itemRequire!.id, box.numItemPerRound);
        string opened = SceneController.SCENE_MODE_SELECT + "subScene";
        World.Preferences.SetText(opened, nameof(ModeSelectSubScreen.StoryMode));
        Assert.False(IsGachaOpen());
        // Only this preference changes between the two visits, so it alone makes the difference.
        World.Preferences.SetText(opened, "");
        Assert.True(IsGachaOpen());
    }

    private bool IsGachaOpen()
    {
        World.Scenes.Load(SceneController.SCENE_MODE_SELECT);
        Play(3);
        // A popup that is not found counts as closed, like one whose content is hidden.
        return World.FindFirst<GachaPopup>()?.content.IsActive == true;
    }
}
