/*
 * Checks that a RestTrigger starts the word game only when the player has no notes to sing, and
 * that the songs with a word game really leave that time. The first test builds a small game with
 * a single note and pulls the trigger by hand. The second goes through the real song list, stages
 * and charts, so a change to that data can break it too.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Tests.Chart;
using Lanternfall.Game.WordGame;

namespace Lanternfall.Game.Tests.WordGame;

public sealed class RestTriggerTests : ChartTest
{
    /// <summary>
    /// The rest lasts 10 seconds, so a note of the player at 9 holds it back and one at 11 does
    /// not. Notes of the other side do not count, unless the sides are swapped or two play and both
    /// sides are sung.
    /// </summary>
    [Theory]
    [InlineData(true, 9, false, GameMode.FreePlay, false)]
    [InlineData(true, 11, false, GameMode.FreePlay, true)]
    [InlineData(false, 9, false, GameMode.FreePlay, true)]
    [InlineData(false, 9, true, GameMode.FreePlay, false)]
    [InlineData(false, 9, false, GameMode.TwoBrawler, false)]
    public void FiresOnlyWhileThePlayerHasNothingToSing(
        bool isPlayersNote,
        float time,
        bool isSwapped,
        GameMode mode,
        bool fires
    )
    {
        Level.Play.PlayListAs(mode);
        Level.Play.Swap(isSwapped);
        Loaded.boxes.Add(new BoxBaseData { mustHitSection = isPlayersNote, start_time = time });
        var clock = new MusicController { levelData = Loaded };
        var game = new GameObject("game").Add(new GameController { musicController = clock });
        game.Flow.Start();
        // Makes the game known through GameStatic, which has to be done before the trigger is
        // pulled.
        new GameObject("shared").Add(new GameStatic { gameController = game });
        bool hasFired = false;
        var trigger = new GameObject("rest").Add(new RestTrigger { seconds = 10 });
        trigger.OnTrigger.Add(() => hasFired = true);
        trigger.Trigger();
        Assert.Equal(fires, hasFired);
    }

    [Fact]
    public void EverySongWithAWordLeavesTimeForIt()
    {
        // Reading the music itself would take long, and nobody listens.
        World.Resources.Register([".ogg"], file => new AudioClip(file.Path, 48000, 1, [0]));
        int songs = 0;
        foreach (var song in World.Resources.Load<SongData>("SongData")!.listSong)
        {
            // The template is searched without making a copy of the stage, so inactive parts are
            // included.
            var stage = World.Resources.Load<Template>("maps/" + song.id)!.Object;
            if (stage.InChildren<RestTrigger>(includeInactive: true) is not { } rest)
                continue;
            songs++;
            float start = rest.Get<TimeMusicTrigger>()!.timeTrigger;
            // Each difficulty has a chart of its own, and one with a note in the way is enough to
            // spoil the rest.
            foreach (var difficulty in Enum.GetValues<GameDifficulty>())
            {
                Level.Play.ChooseDifficulty(difficulty);
                var ending = difficulty.GetEnding();
                Loaded.Init(song.id, song.GetFileId() + ending, null);
                // A note is in the way when it ends after the start and begins before the end of
                // the rest. For a rest from 40 to 50, a note from 39 to 41 is, but one that ends
                // at 40 or begins at 50 is not.
                Assert.DoesNotContain(
                    Loaded.boxesOriginal,
                    note =>
                        note.mustHitSection
                        && note.end_time > start
                        && note.start_time < start + rest.seconds
                );
            }
            var game = stage.InChildren<TextGameController>(includeInactive: true)!;
            Assert.All(
                game.dataConfig.SelectMany(list => list.listText).SelectMany(InAllLanguages),
                word => Assert.Matches($"^([A-Z]{{3,{WordGameLook.MostLetters}}}|[^A-Z]+)$", word)
            );
            // At least one list must have a time shorter than the rest, or no word could be
            // finished in it.
            Assert.Contains(game.dataConfig, list => list.time < rest.seconds);
        }
        // Without this count the test would also pass if no stage had a trigger. It changes with
        // each song that gains or loses a word game.
        Assert.Equal(4, songs);
    }

    /// <summary>
    /// Gives one text for each language code, so a translation that does not fit fails like the
    /// word itself.
    /// </summary>
    private static IEnumerable<string> InAllLanguages(string word) =>
        GameConfig.LANGUAGES_CODE.Select(code => TextTranslator.Instance.GetText(word, code));
}
