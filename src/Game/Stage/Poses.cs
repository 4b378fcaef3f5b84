namespace Lanternfall.Game.Stage;

/// <summary>What characters call their poses: the triggers, numbers and states that their animations have to bring.</summary>
internal static class Poses
{
    public const string Idle = "Idle";
    public const string DanceLeft = "danceLeft";
    public const string DanceRight = "danceRight";
    public const string IdleSpeed = "IdleSpeed";

    /// <summary>Some characters have poses of their own for lanes 4 to 7.</summary>
    public const int Lanes = 8;

    private static readonly string[] Sing = ForEachLane("Sing");
    private static readonly string[] SingLongStart = ForEachLane("SingLongStart");
    private static readonly string[] SingLongEnd = ForEachLane("SingLongEnd");
    private static readonly string[] SingLongSpeed = ForEachLane("SingLongSpeed");
    private static readonly string[] MissNote = ForEachLane("MissNote");

    public static string SingOn(int lane) => On(Sing, lane);

    public static string SingLongStartOn(int lane) => On(SingLongStart, lane);

    public static string SingLongEndOn(int lane) => On(SingLongEnd, lane);

    public static string SingLongSpeedOn(int lane) => On(SingLongSpeed, lane);

    public static string MissNoteOn(int lane) => On(MissNote, lane);

    /// <summary>Whether a state is one of those that follow when a pose has run out.</summary>
    public static bool IsResting(string state) =>
        state is "idle" or "Idle" or "idle_stop" or "idle_stop 1" or "idle_stop 0";

    /// <summary>Whether a pose is one that is taken on the beat, without a note.</summary>
    public static bool IsIdling(string pose) =>
        pose.StartsWith(Idle, StringComparison.Ordinal)
        || pose.StartsWith(DanceLeft, StringComparison.Ordinal)
        || pose.StartsWith(DanceRight, StringComparison.Ordinal);

    private static string On(string[] names, int lane) =>
        lane is >= 0 and < Lanes ? names[lane] : "";

    private static string[] ForEachLane(string pose) =>
        [.. Enumerable.Range(0, Lanes).Select(lane => pose + lane)];
}
