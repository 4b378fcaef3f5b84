/*
 * Checks the foes that the computer makes up: their part and difficulty, their face, and how well
 * they sing. Measure creates many foes from one request, replays the first 400 notes of each in
 * groups of 20 and averages the accuracy. The results are random, so the tests compare ranges and
 * not exact numbers.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Battles;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Online;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Battles;

public sealed class MadeUpFoeTests : GameTest
{
    [Fact]
    public void SingsTheOtherPartAsHardAsThePlayer()
    {
        var request = new FakeFoeRequest { difficulty = 2, character = 1 };

        var foe = MadeUpFoe.Create(request, trophies: 0, World.Random);

        // The difficulty is taken over, 2 being hard, while the part is the opposite one: the
        // player has 1, so the foe has 0.
        Assert.Equal((GameDifficulty.hard, 0), (foe.difficulty, foe.character));
    }

    [Fact]
    public void WearsTheFaceOfItsSinger()
    {
        new GameObject("Level").Add<LevelController>();
        var faces = LevelController.ins!.Catalogue.Main!.CharacterIcons.ToList();
        for (int i = 0; i < 50; i++)
        {
            var foe = MadeUpFoe.Create(new FakeFoeRequest(), trophies: 0, World.Random);
            // The avatar id is a position in the catalogue's list of icons, so it must point to
            // the icon named like the singer.
            Assert.Equal(foe.favoriteCharacter, faces[foe.avatarId].Name);
        }
    }

    /// <summary>A battle can turn until its end, and whoever has won much meets better foes.</summary>
    [Fact]
    public void HasGoodAndBadMoments()
    {
        float beginners = Measure(GameDifficulty.easy, trophies: 0);
        float masters = Measure(GameDifficulty.easy, trophies: 1000);
        float strained = Measure(GameDifficulty.hell, trophies: 1000);

        // The first two ranges do not overlap, so on an easy song 1000 cups must make a clear
        // difference. The hardest difficulty pulls the same foes down again.
        Assert.InRange(beginners, 77, 87);
        Assert.InRange(masters, 92, 99);
        Assert.InRange(strained, 82, 90);
    }

    /// <summary>The mean accuracy of many foes.</summary>
    private float Measure(GameDifficulty difficulty, int trophies)
    {
        var request = new FakeFoeRequest { difficulty = (int)difficulty };
        float sum = 0;
        for (int i = 0; i < 40; i++)
        {
            var foe = MadeUpFoe.Create(request, trophies, World.Random);
            var moments = foe.recordingNotes.Take(400).Chunk(20).Select(Accuracy).ToList();
            // Best and worst group must lie more than five points apart, or the foe would sing
            // evenly and the battle could not turn.
            Assert.True(moments.Max() - moments.Min() > 5);
            sum += moments.Average();
        }
        return sum / 40;
    }

    private static float Accuracy(RecordingNote[] notes)
    {
        // A fresh play for each group, so that earlier notes do not smooth its accuracy. A note
        // without points counts as a miss.
        var play = new FakeFoeGamePlay(new FakeFoe());
        foreach (var note in notes)
            if (note.point > 0)
                play.UpdateRewardScore(note.BoxState);
            else
                play.Miss++;
        return play.Accuracy;
    }
}
