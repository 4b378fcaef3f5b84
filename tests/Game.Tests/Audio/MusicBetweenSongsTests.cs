/*
 * Plays through the real game by way of Driver and checks which background music is heard at the
 * title, before a story song, after a lost song and around one in free play. Hear waits for a
 * named piece within a time limit, while the free play test notes every piece it meets.
 */
using Lanternfall.Game.Audio;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Gameplay;

namespace Lanternfall.Game.Tests.Audio;

public sealed class MusicBetweenSongsTests : SongTest
{
    [Fact]
    public void TheTitleIsNotSilent() => Hear("titleTheme", 5);

    [Fact]
    public void TheTalkBeforeASongHasTheMusicOfItsWeek()
    {
        Driver.Play("marrowbeat", GameDifficulty.normal, GameMode.StoryMode);
        Hear("market", 10);
    }

    [Fact]
    public void ALostSongLeavesMoreThanSilence()
    {
        Start();
        Game.healthBar!.Decrease(99, 0);
        Hear("gameOver", 10);
    }

    /// <summary>In free play nobody talks: music for that would be cut off at once.</summary>
    [Fact]
    public void ASongThatIsOnlySungHasNoOtherMusicUntilItsResult()
    {
        Driver.Auto(true);
        Driver.Play("marrowbeat", GameDifficulty.normal, GameMode.FreePlay);
        var heard = new HashSet<string>();
        // Listens in every frame of the first 10 seconds. Anything heard here stays in the set and
        // would spoil the single result expected at the end.
        for (double end = Driver.World.Clock.RealTime + 10; Now < end; Driver.Frame())
            Listen();
        // Jumps close to the end of the song instead of waiting through it.
        Game.SkipTime(Game.musicController!.musicPlayer!.GetLength() - Music - 1);
        Driver.WaitFor(() => Listen() && heard.Count > 0, "music after the song", 20);
        Assert.Equal("resultPerfect", Assert.Single(heard));

        // Notes the playing piece, if there is one, and returns true whatever happens, so that in
        // the wait above the count alone decides.
        bool Listen() =>
            !AudioManager2.Instance.IsPlayingBGM()
            || heard.Add(AudioManager2.Instance.GetBgmClip()!.Name)
            || true;
    }

    private double Now => Driver.World.Clock.RealTime;

    private void Hear(string name, double seconds) =>
        Driver.WaitFor(
            () =>
                AudioManager2.Instance.IsPlayingBGM()
                && AudioManager2.Instance.GetBgmClip()?.Name == name,
            $"to hear {name}",
            seconds
        );
}
