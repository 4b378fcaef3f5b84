/*
 * Checks in the running game that a long hint in the list of singers begins to the right of the
 * skill sign. The driver opens the mode menu, a wish leads to the singer "lustre", and the looks
 * screen is measured once it has settled.
 */
using Lanternfall.Driving;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Cosmetics.Choosing;

public sealed class SingerSignsTests
{
    [Fact]
    public void ALongHintBeginsBesideTheSkill()
    {
        using var driver = new Driver(new DriverOptions());
        driver.Wait(1);
        driver.Open(SceneController.SCENE_MODE_SELECT);
        driver.Wait(1);
        // The wish must be there before the looks are opened, because it decides which singer they
        // open on.
        LevelController.ins!.Wish.Follow(new(SkinKinds.Singers.Way, "lustre"));
        ModeSelectController.ins!.OnClickLooks();
        driver.Wait(2);
        var list = driver.World.FindFirst<CharacterResourceCollectionController>()!;
        var skill = list.skillContainer!.GameObject.Children[0].Transform.Rectangle!.WorldBounds;
        var hint = list.guideText!.GameObject.Parent!.Transform.Rectangle!.WorldBounds;
        Assert.True(skill.Max.X < hint.Min.X);
    }
}
