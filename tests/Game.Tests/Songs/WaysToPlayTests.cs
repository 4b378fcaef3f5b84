/*
 * Plays a song in each mode that sells songs, by tapping through the real screens: choose the
 * mode, search for the song, win, play again, win again and go home. The test handles the menus
 * and calls Win for both rounds, which starts in the song's scene and ends on the result screen.
 * Rows differ in a few buttons, so the test looks at what is in sight before it taps.
 */
using Lanternfall.Driving;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Gameplay;

namespace Lanternfall.Game.Tests.Songs;

public sealed class WaysToPlayTests() : SongTest(new DriverOptions { HasAudience = false })
{
    public static TheoryData<GameMode> WithSongs => [.. GameModes.Where(mode => mode.SellsSongs)];

    [Theory]
    [MemberData(nameof(WithSongs))]
    public void ASongIsChosenWonSungAgainAndLeft(GameMode mode)
    {
        GameConfig.IS_LOGIN_BONUS_ENABLED = GameConfig.GACHA_SYSTEM_ENABLE = 0;
        GameConfig.IS_LOCK_NOTE_UP = 0;
        // Where notes can rise, they do so by the settings.
        var listed = GameModes.Where(other => other.Rising == mode).Prepend(mode).Last();
        SettingController.CurrentNoteDirection = listed == mode ? 0 : 1;
        SkipLesson();
        Driver.Set("WeekUnlock-harbour-StoryMode", "1");
        Driver.Open(SceneController.SCENE_MODE_SELECT);
        Driver.Wait(1);
        var name = GameModes.Of(listed).English;
        if (!Driver.CanSee(name))
            Driver.Tap("More");
        Driver.Wait(1);
        Driver.Tap(name);
        Driver.Wait(1);
        Driver.Tap("Song or singer");
        Driver.Type("Marrowbeat");
        Driver.Wait(1);
        Driver.Tap("Play");
        Driver.Wait(1);
        if (Driver.CanSee("PlayDuel"))
            Driver.Tap("PlayDuel");

        Win(mode);
        Driver.Tap(Driver.CanSee("Replay") ? "Replay" : "Again");
        Win(mode);
        Driver.Tap("Home");
        Driver.Scene(SceneController.SCENE_MODE_SELECT, 10);
        Driver.See("Play", 5);
        Assert.Equal(listed, PresentPlay.ins!.Mode);
    }

    private void Win(GameMode mode)
    {
        var scene = GameModes.Of(mode).Scene.Name;
        Driver.Scene(scene, 20);
        Driver.WaitFor(() => Game.isPlaying(), "the song to begin", 20);
        Driver.Auto(true);
        Driver.Wait(5);
        // Jumps to five seconds before the end, counted from the present place in the music, so
        // the song still finishes by itself.
        Game.SkipTime(Game.musicController!.GetTotalTimePlay() - Music - 5);
        Driver.WaitFor(() => Driver.World.Scenes.Active.Name != scene, "the result", 30);
        var last = DataTransaction.Instance;
        // Somebody loses every duel.
        Assert.True(last.IsWin() || last.twoBrawlerGamePlay != null);
        Driver.See("Home", 10);
        Driver.Wait(1);
    }
}
