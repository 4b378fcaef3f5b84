using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.TilesHop;

/// <summary>
/// Lays out platforms ahead of the ball, one for each note of the player. The ball has left the first one and flies to the
/// second one.
/// </summary>
public sealed class LevelGenerator : Component
{
    private const int Lanes = 5;
    private const float LaneWidth = 2;

    /// <summary>Notes without a platform, in all, after which the run begins with fewer platforms than usual.</summary>
    private const int MostSkipped = 50;

    /// <summary>With fewer, the ball would have nowhere to go.</summary>
    private const int FewestPlatforms = 3;

    /// <summary>Seconds from the last note to what lies behind it.</summary>
    private const float AfterLastNote = 30;
    private const float NoNextNote = 9999;

    private static readonly DNBChangeLaneConfig WithoutExperience = new()
    {
        time_change_1_lane = 0.2f,
        time_change_2_lane = 0.4f,
        time_change_3_lane = 0.9f,
        time_change_4_lane = 1.5f,
    };

    /// <summary>How many platforms there are at a time.</summary>
    public int platformsDrawn = 7;
    public Player player = null!;
    public Pool platformPool = null!;
    public Pool movingPlatformPool = null!;
    public TilesHopGameController gameController = null!;

    private readonly List<Platform> platforms = [];
    private DNBChangeLaneConfig config = WithoutExperience;

    /// <summary>In percent: the longer none has moved, the likelier the next one does.</summary>
    private int movingChance;

    /// <summary>The nearest first.</summary>
    internal IReadOnlyList<Platform> Platforms => platforms;

    private float LastTime => platforms[^1].timePlay;

    /// <summary>Begins a run.</summary>
    public void Init()
    {
        while (platforms.Count > 0)
            TakeAway();
        var clock = gameController.musicController!;
        float start = MathF.Max(clock.currentSong.startTime, clock.GetCurrentTimePlay());
        Lay(null, start, isMoving: false);
        int skipped = 0;
        while (platforms.Count < platformsDrawn && skipped < MostSkipped)
            if (gameController.GetNextNote(gameController.isMustHit) is { } note && IsDue(note))
                Lay(note, note.timePlay, isMoving: false);
            else
                skipped++;
        while (platforms.Count < FewestPlatforms)
            Lay(null, LastTime + AfterLastNote, isMoving: false);
    }

    /// <summary>The ball has come to the second platform: the first one is taken away, and another one laid at the end.</summary>
    /// <returns>Where the ball flies now.</returns>
    public Platform GetNextPlatform()
    {
        TakeAway();
        var note = gameController.GetNextNote(gameController.isMustHit);
        while (note != null && !IsDue(note))
            note = gameController.GetNextNote(gameController.isMustHit);
        float time = note?.timePlay ?? LastTime + AfterLastNote;
        var following = gameController.GetNextNoteTemp(gameController.isMustHit);
        float gapAfter = following == null ? NoNextNote : following.timePlay - time;
        Lay(note, time, IsPlatformMoving(gapAfter, time - LastTime)).Spawn();
        return platforms[1];
    }

    public Platform GetSpecificPlatform(int index) => platforms[index];

    /// <summary>Who has time to aim may find a platform that goes to and fro.</summary>
    /// <param name="gapAfter">Seconds until the next note.</param>
    /// <param name="gapBefore">Seconds since the platform before.</param>
    public bool IsPlatformMoving(float gapAfter, float gapBefore)
    {
        int chance = World.Random.Next(100);
        if (gapAfter < HopLevelTuning.MovingGapAfter || gapBefore < HopLevelTuning.MovingGapBefore)
            return false;
        bool isChosen = chance <= movingChance;
        movingChance = HopLevelTuning.MovingChanceStep + (isChosen ? 0 : movingChance);
        return isChosen && !GameConfig.AUTO_PLAY;
    }

    /// <summary>The lanes follow the notes: higher ones lie further right, and the more time there is, the further.</summary>
    /// <param name="previous">None for the first platform.</param>
    public LaneChoice ChooseLane(Platform? previous, Platform next)
    {
        if (previous == null)
            return new(Lanes / 2, false);
        var (from, to) = (previous.noteID, next.noteID);
        if (from == to || (from, to) is (1, 2) or (2, 1))
            return new(previous.currentLane, false);
        float time = next.timePlay - previous.timePlay;
        int step =
            time >= config.time_change_4_lane ? World.Random.Next(3, 5)
            : time >= config.time_change_3_lane ? World.Random.Next(2, 4)
            : time >= config.time_change_2_lane ? 2
            : 1;
        bool isRight = to > from;
        int lane = previous.currentLane + (isRight ? step : -step);
        return new(Math.Clamp(lane, 0, Lanes - 1), isRight);
    }

    protected override void OnFirstFrame()
    {
        int experience = LocalProgressStore.GetPlayerExp();
        config =
            HopLevelTuning.LaneChangeConfigs.FirstOrDefault(one =>
                one.exp_from <= experience && experience < one.exp_to
            ) ?? WithoutExperience;
    }

    /// <summary>What nobody sees yet is not there yet.</summary>
    protected override void OnFixedStep()
    {
        foreach (var platform in platforms)
            platform.GameObject.SetActive(platform.Along < player.Along + HopView.Sight);
    }

    private bool IsDue(NoteData note) =>
        note.noteID >= 0 && note.timePlay - LastTime >= HopLevelTuning.MinPlatformGap;

    private void TakeAway()
    {
        var platform = platforms[0];
        platforms.RemoveAt(0);
        gameController.manager.road.LetSink(platform);
        platform.Reset();
        (platform.IsMoving ? movingPlatformPool : platformPool).ReturnItem(platform.GameObject);
    }

    private Platform Lay(NoteData? note, float time, bool isMoving)
    {
        var pool = isMoving ? movingPlatformPool : platformPool;
        var platform = pool.GetItem().Get<Platform>()!;
        (platform.noteData, platform.timePlay) = (note, time);
        Reposition(platform);
        platforms.Add(platform);
        return platform;
    }

    /// <summary>
    /// It lies as far from the one before as the ball comes in the time between their notes, and so the ball lands on the
    /// music.
    /// </summary>
    private void Reposition(Platform platform)
    {
        var previous = platforms.LastOrDefault();
        platform.currentLane = ChooseLane(previous, platform).Lane;
        float music = gameController.musicController!.GetCurrentTimePlay();
        float along =
            previous == null
                ? player.Along
                    + WayIn(platform.timePlay - music + HopLevelTuning.GetPlacementLead(0))
                : previous.Along + WayIn(platform.timePlay - previous.timePlay);
        platform.Get<Depth>()!.along = along;
        float across = (platform.currentLane - Lanes / 2) * LaneWidth;
        platform.Transform.Position = platform.Transform.Position with { X = across };
    }

    private float WayIn(float seconds) => seconds * player.SpeedMoving;
}

/// <param name="Lane">From 0 at the left to 4.</param>
public readonly record struct LaneChoice(int Lane, bool MovedRight);
