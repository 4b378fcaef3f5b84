/*
 * Turns addresses with the prefix "cast:" into pictures of the game's own characters. PosesOf and
 * FaceOf build such addresses, and Has recognises them. Fetch and FetchFaces resolve them through
 * Find, which loads the character and passes it on with the clip's name. The callback is not
 * called when the name is not plain, no character loads or no picture is found.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Stage;

/// <summary>
/// The game's own singers as pictures for whom a player builds on one of them. "cast:wick/Sing0" is how Wick sings on the first
/// lane, "cast:wick" his face.
/// </summary>
internal static class CastPictures
{
    private const string Scheme = "cast:";
    private const int Lanes = 4;

    public static string FaceOf(string who) => Scheme + who;

    public static bool Has(string address) => address.StartsWith(Scheme, StringComparison.Ordinal);

    /// <summary>All that somebody needs who is to sing as he does.</summary>
    public static GifAnimation[] PosesOf(string who)
    {
        // Gives 1 + 4 * 3 = 13 poses, with lanes counted from 0: lane 2 has Sing2, SingLong2 and
        // MissNote2.
        return
        [
            Pose(Poses.Idle, "idle"),
            .. Enumerable
                .Range(0, Lanes)
                .SelectMany(lane =>
                    new[]
                    {
                        Pose(Poses.SingOn(lane), "Sing" + lane),
                        Pose(Poses.SingLongStartOn(lane), "SingLong" + lane),
                        Pose(Poses.MissNoteOn(lane), "MissNote" + lane),
                    }
                ),
        ];

        GifAnimation Pose(string name, string clip) =>
            new() { name = name, url = $"{Scheme}{who}/{clip}" };
    }

    /// <summary>Whoever is not painted frame by frame lends the picture of how he stands.</summary>
    public static IEnumerator Fetch(string address, Action<AnimatedPicture> use) =>
        Find(
            address,
            (singer, clip) =>
            {
                var found = singer.Get<Animator>()?.Animation?.Clip(clip);
                // The clip's length is shared evenly: 0.6 seconds over 3 frames gives 0.2 each.
                // Skeletal characters, and those without pictures in this clip, get one still
                // frame instead.
                if (singer is not SkeletalCharacter && found is { Pictures: { Count: > 0 } frames })
                    use(Play(frames, found.Length / frames.Count));
                else if (Dancer.StandingOf(NameIn(address)) is { } still)
                    use(Play([still], 1));
            }
        );

    public static IEnumerator FetchFaces(string address, Action<List<Sprite>> use) =>
        Find(
            address,
            (singer, _) =>
            {
                // Always three faces in a fixed order; a missing second or third repeats the usual
                // one.
                if (singer.icon is { } face)
                    use([face, singer.iconDie ?? face, singer.iconFull ?? face]);
            }
        );

    private static AnimatedPicture Play(IEnumerable<Sprite> frames, float seconds) =>
        new([.. frames.Select(frame => new AnimatedPicture.Frame(frame, seconds))]);

    /// <summary>
    /// Only for addresses that pass Has, as the prefix is cut off unseen: "cast:wick/Sing0" gives
    /// "wick".
    /// </summary>
    private static string NameIn(string address) => address[Scheme.Length..].Split('/')[0];

    private static IEnumerator Find(string address, Action<Character, string> use)
    {
        var who = NameIn(address);
        // The name goes into Dancer.PathOf, so one that is not plain ends the search before
        // anything is read.
        if (!PathGuard.IsPlainName(who))
            yield break;
        var world = World.Current;
        var reading = Dancer.Preload(world, who);
        // Waits frame by frame until the preload ends, whether or not it succeeded; the load below
        // decides.
        while (!reading.IsCompleted)
            yield return null;
        if (
            world.Resources.Load<Template>(Dancer.PathOf(who))?.Object.Get<Character>() is
            { } singer
        )
            use(singer, address[(address.LastIndexOf('/') + 1)..]);
    }
}
