/*
 * Turns a beatmap into a chart, puts it in the place of a stage's chart and plays it with
 * Driver.Auto on up to the result scene, where one perfect hit per note is expected.
 */
using Lanternfall.Charts.Converting;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Gameplay;

namespace Lanternfall.Game.Tests.Chart.Making;

public sealed class ConvertedSongTests : SongTest
{
    [Theory]
    [InlineData(Beatmaps.Standard, 5)]
    [InlineData(Beatmaps.Drums, 4)]
    [InlineData(Beatmaps.Keys, 3)]
    public void ABeatmapBecomesASongThatIsPlayedToItsEnd(string beatmap, int notes)
    {
        var folder = Directory.CreateTempSubdirectory("lanternfall-charts");
        var path = Path.Combine(folder.FullName, "night.osu");
        File.WriteAllText(path, beatmap);
        var chart = new OsuBeatmapConverter(path, folder.FullName).Convert(
            "Night",
            "night",
            mixHitSounds: false,
            loudness: 95,
            new ConverterOptions()
        );
        // The chart is read into memory here because the next line deletes the folder it was
        // written to.
        Driver.World.Resources.Put("Level/marrowbeat", new TextAsset(File.ReadAllText(chart)));
        folder.Delete(recursive: true);
        Driver.Auto(true);

        Driver.Play("marrowbeat", GameDifficulty.normal, GameMode.FreePlay);
        // The latest object of the beatmaps starts at 6.5 s, so the skip that follows jumps over
        // no note.
        Driver.WaitFor(() => Game.isPlaying() && Music > 8, "the last note", 30);
        Game.SkipTime(Game.musicController!.musicPlayer!.GetLength() - Music - 2);
        Driver.Scene(SceneController.SCENE_GAME_RESULT, 30);

        Assert.Equal(notes, DataTransaction.Instance.perfectCount);
    }
}
