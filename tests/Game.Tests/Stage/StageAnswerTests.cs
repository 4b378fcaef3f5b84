/*
 * Runs whole songs through SongTest and reads back how their stages answer: lamps to health,
 * fireflies to accuracy, a film to the stage's layer. Start has to come first in a test, because
 * Find and Light look below the stage object of the running game. Light reads the alpha of a
 * lamp's sprite, where 0 is dark.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Video;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Gameplay;

namespace Lanternfall.Game.Tests.Stage;

public sealed class StageAnswerTests : SongTest
{
    private GameObject Find(string name) => Game.mapData!.GameObject.Find("answers/" + name)!;

    private float Light(string name) => Find(name).Get<SpriteRenderer>()!.color.Alpha;

    [Fact]
    public void LampsFollowHealthAndFirefliesGoodHits()
    {
        Start(song: "marrowbeat", difficulty: GameDifficulty.hell);
        Driver.Wait(0.5);
        Assert.Equal((0, 0), (Light("gloom"), Light("warmth")));
        Assert.True(Find("fireflies").IsActive);
        Assert.True(Find("embers").IsActive);

        // Health is set directly and a second is left for the lamp to change. The range takes any
        // alpha from 0.6 up, so the exact brightness may vary.
        Game.healthBar!.SetPlayerHealth(Game.healthBar.MAX_HEALTH * 0.2f);
        Driver.Wait(1);
        Assert.InRange(Light("gloom"), 0.6f, 1);
        Game.healthBar.SetPlayerHealth(Game.healthBar.MAX_HEALTH * 0.9f);
        Driver.Wait(1);
        Assert.Equal(0, Light("gloom"));
        Assert.InRange(Light("warmth"), 0.6f, 1);

        Game.Score.Take(new() { Miss = 5 });
        Game.OnUpdateAccuracy();
        Assert.False(Find("fireflies").IsActive);
    }

    [Fact]
    public void AFilmOnTheStageIsSeenWithIt()
    {
        Start(song: "two-tins-one-string");
        var film = Game.mapData!.GameObject.InChildren<VideoPlayer>()!;
        Assert.Equal(Layers.Named("Map"), film.GameObject.Layer);
        Assert.True(film.IsPlaying);

        // Its own targets and notes are seen in the lanes, though they stand on it too.
        var stage = Game.mapData;
        (stage.tapArea, stage.shortNote) = (new GameObject("targets"), new GameObject("note"));
        // The hole hangs below the targets, so expecting layer 0 of it too shows that the whole
        // branch is left out, not only its top object.
        var hole = new GameObject("hole", stage.tapArea);
        stage.tapArea.SetParent(stage.GameObject);
        stage.shortNote.SetParent(stage.GameObject);
        Game.PutOnMapLayer(stage.GameObject);
        Assert.Equal((0, 0), (hole.Layer, stage.shortNote.Layer));
    }
}
