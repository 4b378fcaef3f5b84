/*
 * Checks that the combo text a player wears follows the preferences when other progress arrives on
 * the device. The test preloads one look, changes the stored choice, calls DeviceMove.BeginAnew
 * and asks again what is worn.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Profile;

public sealed class WornAfterMoveTests : GameTest
{
    [Fact]
    public void TheNewPlayersLookIsWorn()
    {
        new GameObject("level").Add<LevelController>();
        World.Preferences.SetText("combotext-InUseCharacter", "sea-glass");
        Run(CustomObjectCacheManager.Instance.PreloadAll());
        Assert.Equal("combotexts/sea-glass", Worn());

        // Other progress came to this device.
        World.Preferences.SetText("combotext-InUseCharacter", "tin-toys");
        // No PreloadAll follows, so BeginAnew itself must lead to the new look being loaded.
        DeviceMove.BeginAnew();
        Play(5);
        Assert.Equal("combotexts/tin-toys", Worn());
    }

    private string Worn()
    {
        string name = "none";
        Run(SkinKinds.ComboTexts.Wear(one => name = one.Name));
        return name;
    }

    private void Run(IEnumerator routine)
    {
        var running = CustomObjectCacheManager.Instance.StartRoutine(routine);
        for (int i = 0; i < 500 && !running.IsDone; i++)
        {
            // Waits for the loading before each frame, so that the 500 rounds are not used up
            // while files are still being read.
            World.Resources.Preloading.Wait();
            Play();
        }
    }
}
