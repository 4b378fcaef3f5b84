/*
 * Gives RhythmDataConverter.Take first a text and then real music under the same path, and checks
 * that the first is refused and the second becomes Music.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Tests.Selection;

public sealed class OwnMusicTests : GameTest
{
    [Fact]
    public void MusicFromThisComputerIsReadByItsPathAndWhatIsNoneIsRefused()
    {
        var music = new GameObject("music").Add<RhythmDataConverter>();
        var file = Path.Combine(World.Data.Path, "song.wav");
        File.WriteAllText(file, "no music at all");
        bool isRefused = false;
        music.StartRoutine(music.Take(file, () => isRefused = true));
        PlayUntil(() => isRefused);
        Assert.Null(music.Music);

        // Ogg data under a name that ends in wav: what is in the file decides, not its ending.
        File.Copy(Path.Combine(World.ContentFolder, "Audio", "clickText.ogg"), file, true);
        music.StartRoutine(music.Take(file, () => Assert.Fail("It is music")));
        PlayUntil(() => music.Music != null);
        // The clip is named after the file, without folder and ending.
        Assert.Equal("song", music.Music!.Name);
    }

    /// <summary>Files are read on another thread.</summary>
    private void PlayUntil(Func<bool> condition) =>
        Assert.True(
            SpinWait.SpinUntil(
                () =>
                {
                    // Each try also moves the world on, without which the routine would not
                    // continue. After ten seconds the test fails.
                    Play();
                    return condition();
                },
                10_000
            )
        );
}
