/*
 * Makes saving the preferences fail and follows what SavingNotice tells the player: a popup once
 * no song is running, and a toast when saving works again. The world gets a real folder on disk,
 * which Dispose deletes only after the world itself is gone.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Settings;

public sealed class SavingNoticeTests : GameTest
{
    private static readonly string Folder = Directory
        .CreateTempSubdirectory("Lanternfall-")
        .FullName;

    public SavingNoticeTests()
        : base(new WorldOptions { Data = new DataFolder(Folder) })
    {
        new GameObject("notice").Add<SavingNotice>();
    }

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(Folder, recursive: true);
        GC.SuppressFinalize(this);
    }

    [Fact]
    public void WarnsOnceBetweenSongsAndTellsWhenItIsOver()
    {
        // A folder with the name of the file that saving writes first makes the save fail.
        var obstacle = Path.Combine(Folder, "preferences.new");
        Directory.CreateDirectory(obstacle);
        var song = new GameObject("song");
        song.Add(new GameStatic { gameController = song.Add<GameController>() });
        SaveCoins(1);
        Play(5);
        Assert.False(CommonPopup.ins.IsOpen);
        song.Destroy();
        // The menu has these too.
        new GameObject("menu").Add<GameStatic>();
        // A GameStatic without a game controller does not count as a running song, so the
        // held-back warning appears now.
        Play(5);
        Assert.True(CommonPopup.ins.IsOpen);
        CommonPopup.ins.OnClickButton1();
        SaveCoins(2);
        Play(5);
        Assert.False(CommonPopup.ins.IsOpen);

        // Nothing calls Save again from here. The 2 must reach the disk by a new attempt of the
        // game's own.
        Directory.Delete(obstacle);
        World.RunFrame(5);
        Play();
        Assert.Single(World.FindAll<Toast>());
        Assert.Equal(2, new Preferences(Path.Combine(Folder, "preferences")).GetInt("coins"));
    }

    private void SaveCoins(int coins)
    {
        World.Preferences.SetInt("coins", coins);
        World.Preferences.Save();
    }
}
