using Lanternfall.Game.Audio;
using Lanternfall.Game.Selection;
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

    private void Hear(string name, double seconds) =>
        Driver.WaitFor(
            () =>
                AudioManager2.Instance.IsPlayingBGM()
                && AudioManager2.Instance.GetBgmClip()?.Name == name,
            $"to hear {name}",
            seconds
        );
}
