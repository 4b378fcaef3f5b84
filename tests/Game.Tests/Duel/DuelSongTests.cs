/*
 * Plays the two-player mode in the running game and checks who gets which note, by keys, touches,
 * pads and the automatic player. The tests of input call StartDuel, take a note from WaitForNote
 * once it has reached its line, act on it and read the note or the players in Duel. Driver moves
 * time on, so a touch or a button counts only once a frame has run. Two tests let the song run out
 * instead and count what Finished hears.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Duel;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Gameplay;

namespace Lanternfall.Game.Tests.Duel;

public sealed class DuelSongTests : SongTest
{
    private static readonly Key[] Arrows =
    [
        Key.LeftArrow,
        Key.DownArrow,
        Key.UpArrow,
        Key.RightArrow,
    ];

    /// <summary>
    /// Looked up anew through Game at each use, and null until the controller has set up the duel
    /// despite the exclamation mark, which is why StartDuel waits for it.
    /// </summary>
    private static DuelResultCalculator Duel => ((TwoBrawlerGameController)Game).duelGamePlay!;

    /// <summary>The half of a note, the section that it comes from and the player who gets it belong together.</summary>
    [Theory]
    [InlineData(true, "P1", "P2")]
    [InlineData(false, "P2", "P1")]
    public void GivesEveryNoteToWhoeverSitsAtItsLanes(bool isPick1, string first, string second)
    {
        StartDuel(isPick1);
        Assert.Equal((first, second), (Duel.FirstPlayer.ShortName, Duel.SecondPlayer.ShortName));

        foreach (bool isOpponent in new[] { false, true })
        {
            var note = WaitForNote(note => note.isOpponent == isOpponent);
            // FirstPlayer gets the notes that are not the opponent's in both cases; isPick1 only
            // decides which half they run in. With false, the opponent's notes are in the lower
            // half.
            Assert.Equal(isOpponent == isPick1, note.isNoteDownToUp);
            var (player, other) = isOpponent
                ? (Duel.SecondPlayer, Duel.FirstPlayer)
                : (Duel.FirstPlayer, Duel.SecondPlayer);
            // Both counts are taken before the press, so that a hit credited to the wrong player,
            // or to both, shows up.
            var (hits, othersHits) = (player.PerfectCount, other.PerfectCount);
            Driver.Press((note.isNoteDownToUp ? DuelKeys.Upper : Arrows)[note.lane], 0.05);
            Assert.Equal((hits + 1, othersHits), (player.PerfectCount, other.PerfectCount));
        }
    }

    [Fact]
    public void BlamesNobodyForAFingerBesideTheNotesWhileAnotherOneHits()
    {
        StartDuel(isPick1: true);
        var note = WaitForNote(note => !note.isNoteDownToUp);
        int missed = Duel.SecondPlayer.MissCount;

        // Both fingers land before the same frame: one hits the lower note, the other touches an
        // upper lane without a note, and no miss may come of it.
        Touch(1, note.boxPosition.X, -3);
        Touch(2, EmptyLane(isUpper: true), 3);
        Driver.Frame();
        Assert.True(note.isTouched);
        Assert.Equal(missed, Duel.SecondPlayer.MissCount);
        LetGo();

        // The middle of the screen is the upper player's.
        Touch(3, EmptyLane(isUpper: true), 0.001f);
        Driver.Frame();
        // This time the touch on an empty lane stands alone, so it costs the upper player, who is
        // SecondPlayer here, one miss.
        Assert.Equal(missed + 1, Duel.SecondPlayer.MissCount);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void HoldsALongNoteUnderAFingerToItsEnd(bool isUpper)
    {
        StartDuel(isPick1: true);
        var note = WaitForNote(note => note.IsLongNote() && note.isNoteDownToUp == isUpper);
        // The finger is not lifted or moved again, so the note must end by itself with its full
        // length held.
        Touch(1, note.boxPosition.X, isUpper ? 3 : -3);
        Driver.WaitFor(() => note.IsTouchEnd, "its end", 5);
        Assert.Equal(note.sizeY, note.heldDistance);
    }

    /// <summary>The lanes of the upper player stand at the left edge of a wide window, in the same order.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void InAWideWindowNotesFallForBothAndAnswerToKeysAndFingers(bool isUpper)
    {
        Driver.Resize(1280, 720);
        StartDuel(isPick1: true);
        var keys = isUpper ? DuelKeys.Upper : Arrows;
        var aside = ((TwoBrawlerGameController)Game).aside!;
        var camera = isUpper ? aside.upper : aside.lower;

        var note = WaitForNote(note => note.isNoteDownToUp == isUpper);
        var before = camera.WorldToScreen(note.boxPosition);
        // The place across the camera's area, times 4 and cut to a whole number, is the lane: 0.6
        // of the width gives 2.4, so lane 2.
        Assert.Equal(note.lane, (int)((before.X - camera.Area.Min.X) / camera.Area.Width * 4));
        Driver.Frame();
        Assert.True(camera.WorldToScreen(note.boxPosition).Y < before.Y);
        Driver.Press(keys[note.lane], 0.05);
        Assert.True(note.isTouched);

        note = WaitForNote(note => note.isNoteDownToUp == isUpper && !note.isTouched);
        // The finger goes to the new note's X but keeps the height of the first note, which was
        // measured at the line.
        Driver.World.Input.Touches.Begin(1, before with { X = ScreenOf(note).X });
        Driver.Frame();
        Assert.True(note.isTouched);

        Vector2 ScreenOf(BoxBase one) => camera.WorldToScreen(one.boxPosition);
    }

    [Fact]
    public void GivesEachPlayerAPad()
    {
        var pads = Driver.World.Input.Pads;
        pads.Connect("Pad");
        pads.Connect("Pad");
        StartDuel(isPick1: true);
        foreach (bool isUpper in new[] { false, true })
        {
            var note = WaitForNote(note => note.isNoteDownToUp == isUpper);
            var button = GameInputManager.Instance.ControllerButtonMappings[note.lane];
            pads.Report(GamePads.ButtonOf(isUpper ? 2 : 1, button), isDown: true);
            Driver.Frame();
            Assert.True(note.isTouched);
        }
    }

    /// <summary>Neither way to play has an opening that could cover what is still missing.</summary>
    [Theory]
    [InlineData(GameMode.TwoBrawler)]
    [InlineData(GameMode.TilesHopFreePlay)]
    public void NothingIsSeenBeforeTheSingersAreThere(GameMode mode)
    {
        SkipLesson();
        SceneLoading.Instance.StartLoading();
        Driver.Play("marrowbeat", GameDifficulty.normal, mode);
        // Stops at the moment the loading screen starts to close; everything must be loaded by
        // then, not just soon after.
        Driver.WaitFor(() => SceneLoading.Instance.IsClosing, "the song", 20);
        Assert.True(Game.Loading.IsDone);
    }

    [Fact]
    public void PlaysItselfToItsResultAndLeavesTheFiguresOfOthersAlone()
    {
        DataTransaction.Instance.matchRecorder = new() { perfectCount = 7 };
        Driver.Auto(true);
        StartDuel(isPick1: true);
        var finished = new Finished();

        Driver.Scene(SceneController.SCENE_TWO_BRAWLER_GAME_RESULT, 200);
        Driver.See("Again", 5);

        var duel = DataTransaction.Instance.twoBrawlerGamePlay!;
        Assert.Equal((0, 0), (duel.FirstPlayer.MissCount, duel.SecondPlayer.MissCount));
        Assert.True(duel.FirstPlayer.PerfectCount > 100 && duel.SecondPlayer.PerfectCount > 50);
        Assert.Equal(DuelResult.Draw, duel.Result);
        Assert.Equal(1, finished.Songs);
        Assert.Equal(7, DataTransaction.Instance.perfectCount);
    }

    [Fact]
    public void NotesThatOnlyGoByAreNoFinishedSong()
    {
        StartDuel(isPick1: true);
        // Auto is not switched on here and nothing is pressed, so the song reaches its result
        // screen without counting as finished.
        var finished = new Finished();
        Driver.Scene(SceneController.SCENE_TWO_BRAWLER_GAME_RESULT, 200);
        Driver.See("Again", 5);
        Assert.Equal(0, finished.Songs);
    }

    private void StartDuel(bool isPick1)
    {
        SkipLesson();
        Start(new SongStart(GameMode.TwoBrawler, "marrowbeat") { IsFirstLower = isPick1 });
        Driver.WaitFor(() => Duel != null, "the players", 5);
    }

    /// <summary>
    /// The condition itself stores the note, so the caller gets it while it still lies at the line
    /// and can press at once.
    /// </summary>
    private BoxBase WaitForNote(Predicate<BoxBase> isWanted)
    {
        BoxBase? found = null;
        Driver.WaitFor(
            () => (found = Notes().Find(note => isWanted(note) && IsAtLine(note))) != null,
            "a note",
            60
        );
        return found!;
    }

    private static bool IsAtLine(BoxBase note) =>
        !note.isTouched
        && MathF.Abs(note.boxPosition.Y - Game.GetPerfectAreaPosition(note.isNoteDownToUp).Y)
            < 0.15f;

    /// <summary>
    /// A lane counts as taken when a note of that half lies within 0.1 of its X, at whatever
    /// height. First throws if all lanes are taken.
    /// </summary>
    private static float EmptyLane(bool isUpper) =>
        Game
            .defaulBoxPos.Select(lane => lane.Position.X)
            .First(x =>
                !Notes()
                    .Exists(note =>
                        note.isNoteDownToUp == isUpper && MathF.Abs(note.boxPosition.X - x) < 0.1f
                    )
            );

    private void LetGo()
    {
        foreach (long finger in new long[] { 1, 2 })
            Driver.World.Input.Touches.End(finger, default);
        Driver.Wait(0.1);
    }

    /// <summary>Whoever gives something for finished songs.</summary>
    [ActivityHandles(typeof(FinishedSongActivity))]
    private sealed class Finished : IGameActivityHandler
    {
        /// <summary>
        /// Registers itself on creation, so it hears only of songs finished after that.
        /// </summary>
        public Finished() => GameActivityCenter.Instance.Register(this);

        public int Songs { get; private set; }
        public string Id => nameof(Finished);

        public void Handle(IGameActivity activity) => Songs++;

        public void Dispose() => GameActivityCenter.Instance.Unregister(this);
    }
}
