using System.Globalization;
using Lanternfall.Engine.Input;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Tests.Gameplay;

/// <summary>What the player does counts from the moment when he does it, however late a frame sees it.</summary>
public sealed class PressTimeTests : SongTest
{
    private const float Hitch = 0.15f;

    /// <summary>Seconds that the notes still have to go when something happens.</summary>
    private const float Left = 0.05f;

    /// <param name="late">When the player presses or lets go, in seconds since the note was at its line.</param>
    /// <param name="judged">What that counts for, in seconds of the song.</param>
    [Theory]
    [InlineData("press", 0.02f, 0.02f)]
    [InlineData("press", -0.04f, -0.04f)]
    [InlineData("press in a fast song", 0.02f, 0.03f)]
    [InlineData("press as notes grow faster", 0.02f, 0.02f)]
    [InlineData("press in a pause", -0.3f, -Left)]
    [InlineData("press after another one", 0.02f, 0.02f)]
    [InlineData("press in a gap of the music", 0.02f, -Left)]
    [InlineData("let go", 0.08f, 0.08f)]
    public void CountsFromItsOwnMoment(string what, float late, float judged)
    {
        float speed = what.EndsWith("fast song") ? 1.5f : 1;
        float length = what == "let go" ? 1 : 0;
        Start();
        Game.changeGameSpeed(speed);
        Write((0, length), (1, 0));
        var chart = Game.musicController!.levelData!.boxes;
        float due = chart[1].start_time = chart[0].start_time = Music + 3;
        due += Delay;
        Driver.WaitFor(() => Music > due - Left - 0.001f, "the notes", 5);
        double atLine = Driver.World.Clock.RealTime + (due - Music) / speed;

        switch (what)
        {
            case "press as notes grow faster":
                Game.ChangeSpeed(2 * Game.Travel.Speed);
                break;
            case "press in a pause":
                Game.PauseTutorial();
                Driver.Wait(1);
                Game.ResumeTutorial();
                atLine = Driver.World.Clock.RealTime;
                break;
            case "press in a gap of the music":
                Game.musicController.musicPlayer!.GetAudioSource().pitch = 0;
                break;
            case "press after another one":
                Press(Key.DownArrow, atLine);
                break;
            case "let go":
                Press(Key.LeftArrow, atLine);
                Driver.World.RunFrame(Left + 0.01f);
                break;
        }
        Press(Key.LeftArrow, atLine + late, isDown: what != "let go");
        Driver.World.RunFrame(Hitch);

        Assert.Equal(judged, what == "let go" ? Held() : Shown(), 0.001f);
    }

    /// <summary>Who shoots is judged there.</summary>
    [Fact]
    public void ANoteIsAtItsLineFromWhicheverMomentOneLooks()
    {
        Start();
        Write((0, 0));
        BoxBase? note = null;
        Driver.WaitFor(() => (note = Notes().Find(one => one.PastLine > 0)) != null, "it", 5);
        using (Game.Moment.At(Driver.World.Clock.RealTime - 0.01))
        using (Game.Moment.AtLine(note!))
            Assert.Equal(0, note!.PastLine, 0.001f);
    }

    private static float Delay =>
        GameConfig.DELAY_TIME_PLAY_MUSIC
        + GameConfig.DELAY_TIME_CUSTOM_DEFAULT
        + Game.NoteClock.PlayersDelay / 1000;

    private void Press(Key key, double time, bool isDown = true) =>
        Driver.World.Input.Keys.Report(key, isDown, time);

    /// <summary>How much of the long note was held.</summary>
    private static float Held() =>
        Notes().Find(note => note is { IsTouchEnd: true } && note.IsLongNote())!.heldDistance
        / Game.Travel.Speed;

    /// <summary>What the newest judgement tells the player, in seconds.</summary>
    private float Shown()
    {
        var text = Driver
            .World.FindAll<TextScoreBonusEffect>()
            .MaxBy(shown => shown.gTextPerfect.sortingOrder)!;
        return float.Parse(text.mainText!.Text[..^2], CultureInfo.InvariantCulture) / 1000;
    }
}
