/*
 * Writes the title picture in two steps. First every figure gets a sheet, an animation and an
 * object of its own; then the upright and the wide scene each get a light picture, a sky animation
 * and an object that places the same figures by their path. Members splits a pair into two figures
 * and names their limbs. Drawing order runs from the light at -2 and the sky at -1 through a block
 * of 50 numbers for each figure up to the title.
 */
using Lanternfall.Art.Acting;
using Lanternfall.Art.Characters;
using Lanternfall.Art.Films;
using Lanternfall.Art.Pictures;
using Lanternfall.Art.Sheets;
using Lanternfall.Art.Stages;
using Frame = Lanternfall.Art.Films.Frame;
using Move = Lanternfall.Art.Characters.Move;

namespace Lanternfall.Art.Building;

/// <summary>
/// The picture that greets the player: the end of the film, with a cast that the game moves itself. Like the film, there is one
/// for upright and one for wide windows.
/// </summary>
public static class TitleFiles
{
    /// <summary>
    /// Figures and scenes share this folder, so no figure may have the id "upright" or "wide".
    /// </summary>
    private const string Folder = "pictures/title";

    /// <summary>The light is soft: so many pixels for each of the drawing.</summary>
    private const float Detail = .75f;

    /// <summary>A picture without a sheet has so many pixels to a unit.</summary>
    private const float PictureUnit = 100;
    private const int Quality = 80;

    /// <summary>Beats of a clip, and pictures of each.</summary>
    private const int Beats = 2,
        Instants = Clip.Rate / Beats;

    /// <summary>Seconds after which all lanterns of the sky are where they were.</summary>
    private const float SkyLength = 52;
    private const int SkyLanterns = 14;

    /// <summary>Between two singers there is room for all limbs of one.</summary>
    private const int Limbs = 50;

    /// <summary>One figure; the second of a pair is one too.</summary>
    /// <param name="Poses">Its poses in those of the singer.</param>
    private sealed record Member(Finale.Guest Guest, Character Who, Func<Pose, Pose> Poses);

    public static void Save(string content)
    {
        Directory.CreateDirectory(Path.Combine(content, Folder));
        // An array, because the place of a figure in it fixes its block of drawing order, and both
        // scenes go through it again.
        var cast = Finale.Guests.SelectMany(Members).ToArray();
        // The first figure starts at 50, the second at 100, and the title lies above the last
        // block. Figures are saved side by side, so each needs its own id, or two would write the
        // same files.
        Parallel.For(0, cast.Length, i => Save(content, cast[i], (i + 1) * Limbs));
        Save(content, Frame.Upright, "upright", new(1440, 1920), cast);
        Save(content, Frame.Wide, "wide", new(2160, 1080), cast);
    }

    private static IEnumerable<Member> Members(Finale.Guest guest)
    {
        var who = Named(guest.Who);
        // The first of a pair keeps the singer's poses as they are; the second takes the partner's
        // half of the same poses. Both keep the same guest, so they dance in time and are placed
        // by the same point.
        yield return new(guest, who, pose => pose);
        if (who.Figure.Partner is not { } partner)
            yield break;
        // Every move of a singer with a partner must have a partner's part, since the figure made
        // from it relies on that.
        var moves = who.Moves.ToDictionary(move => move.Key, move => move.Value.Partner!);
        var second = who with { Id = who.Id + "-partner", Figure = partner, Moves = moves };
        yield return new(guest, Named(second), pose => pose.Partner!);
    }

    /// <summary>Every limb needs a name to be moved by.</summary>
    private static Character Named(Character who)
    {
        // The name is the way to the limb, as in "body-front1-back0", so no two limbs of a figure
        // share one. The copy leaves the singer himself unchanged.
        return who with { Figure = who.Figure with { Body = Name(who.Figure.Body, "body") } };

        static Limb Name(Limb limb, string name) =>
            limb with
            {
                Name = name,
                Behind = [.. limb.Behind.Select((other, i) => Name(other, $"{name}-back{i}"))],
                Front = [.. limb.Front.Select((other, i) => Name(other, $"{name}-front{i}"))],
            };
    }

    private static void Save(string content, Member member, int order)
    {
        var who = member.Who;
        string path = $"{Folder}/{who.Id}";
        var pictures = new LimbPictures(who, path, order);
        var dance = Perform(member, "idle_stop", new Performance(member.Guest.Who)) with
        {
            IsRound = true,
            Loops = true,
            Speed = "IdleSpeed",
        };
        var hey = member.Guest.Who[Move.Hey];
        // Plays when Hey is triggered and then leads back to the dance through Next. It has the
        // same number of beats and the same flicker.
        var wave = Perform(member, "Hey", new(member.Guest.Who, new(0, hey), new(1.1f))) with
        {
            IsRound = true,
            Triggers = ["Hey"],
            Speed = "IdleSpeed",
            Next = dance.Name,
        };
        // The first pose of the dance is the rest for the skeleton and for the curves of both
        // clips. Another rest for either would shift the limbs against their curves.
        var rest = dance.Frames[0].Pose;
        var skeleton = new Skeleton(who, rest, pictures, glows: true);
        var animation = AnimationData.Of(
            [dance, wave],
            skeleton.FacePath,
            frame => pictures.Face(frame.Pose),
            clip => skeleton.Tracks.Select(track => track.Curve(clip, rest)).OfType<object>()
        );
        // The pictures are handed to the skeleton and the animation before their sprites go onto
        // the sheet. Sheet, animation and object share one path and differ in their endings.
        var sheet = new Sheets.Sheet(Stature.PixelsPerUnit, isSoft: true);
        sheet.Add(pictures.Sprites);
        string file = Path.Combine(content, path);
        sheet.Save(file, Quality);
        DataFile.Save(file + ".animation.json", animation);
        DataFile.Save(
            file + ".object.json",
            new
            {
                name = who.Id,
                components = new[] { new { type = "Animator", animation = path } },
                children = new[] { skeleton.Object },
            }
        );
    }

    /// <summary>
    /// The performance belongs to the whole guest, and Poses picks this figure's part. Time is
    /// counted in beats, and the + 1 adds the frame at beat 2, where the clip closes.
    /// </summary>
    private static Clip Perform(Member member, string name, Performance performance) =>
        new(
            name,
            [
                .. Enumerable
                    .Range(0, Beats * Instants + 1)
                    .Select(i => new Acting.Frame(
                        Flicker(member.Poses(performance[i / (float)Instants]), i)
                    )),
            ]
        );

    /// <summary>A flame is never still. It is as it was when the clip begins again.</summary>
    private static Pose Flicker(Pose pose, int instant)
    {
        // Over the clip this makes one full turn. The factors 2 and 3 have to stay whole, or the
        // flame would jump at the seam. After an eighth of the clip the sway is at its highest, +
        // .12; after a quarter the flame is at its lowest, .95.
        float turn = instant * MathF.Tau / (Beats * Instants);
        return pose with
        {
            FlameSway = pose.FlameSway + .12f * MathF.Sin(2 * turn),
            Flame = pose.Flame * (1 + .05f * MathF.Sin(3 * turn)),
        };
    }

    /// <param name="size">Of its light, which reaches to the ends of every window.</param>
    private static void Save(string content, Frame frame, string name, SKSize size, Member[] cast)
    {
        string path = $"{Folder}/{name}";
        string file = Path.Combine(content, path);
        PictureFile.Save(
            file + ".webp",
            SKRect.Create(-size.Width / 2, -size.Height / 2, size.Width, size.Height),
            Detail,
            canvas => Finale.DrawLight(canvas, frame, size.Width, push: 1.02f)
        );
        var (title, titleSize) = Finale.TitleIn(frame);
        // Sky is a lazy iterator and is read twice, for curves and for objects; the array makes it
        // run once.
        var sky = Sky(frame).ToArray();
        DataFile.Save(
            file + ".animation.json",
            new
            {
                start = "rise",
                states = new { rise = new { clip = "rise" } },
                clips = new
                {
                    rise = new
                    {
                        length = SkyLength,
                        loop = true,
                        curves = sky.SelectMany(lantern => lantern.Curves),
                    },
                },
            }
        );
        // The light's scale undoes its coarser pixels: 1440 of the drawing become 1080 in the
        // picture, which are 10.8 units, and 100 / WindowUnit / .75 turns these into 1440 /
        // WindowUnit.
        object[] children =
        [
            Show("light", path, 0, 0, PictureUnit / Album.WindowUnit / Detail, -2),
            .. sky.Select(lantern => lantern.Object),
            .. cast.Select(member => Place(member, frame)),
            // Its picture reaches 10 pixels further up than down.
            Show(
                "title",
                "pictures/logo",
                0,
                title - 10 * titleSize,
                titleSize * PictureUnit / Album.WindowUnit / Album.Sharpness,
                (cast.Length + 1) * Limbs
            ),
        ];
        object[] components = [new { type = "Animator", animation = path }];
        DataFile.Save(
            file + ".object.json",
            new
            {
                name,
                components,
                children,
            }
        );
    }

    private static object Show(
        string name,
        string sprite,
        float x,
        float y,
        float size,
        int sortingOrder
    ) =>
        new
        {
            name,
            position = Units(x, y),
            scale = new[] { Math.Round(size, 4), Math.Round(size, 4) },
            components = new[]
            {
                new
                {
                    type = "SpriteRenderer",
                    sprite,
                    sortingOrder,
                },
            },
        };

    /// <summary>Hung by its foot, as the game hangs it.</summary>
    private static object Place(Member member, Frame frame)
    {
        var stature = Stature.Of(member.Who);
        var (x, y, size) = member.Guest.PlaceIn(frame);
        size *= member.Who.Size;
        // Takes out the scale and the pixels per unit with which the figure's own sheet was made,
        // so that only its size in this frame remains.
        double scale = Math.Round(
            size / Album.WindowUnit * Stature.PixelsPerUnit / stature.Scale,
            4
        );
        // The offset of the foot grows with the figure, so it is multiplied by the same size
        // before it is added.
        return new
        {
            template = $"{Folder}/{member.Who.Id}",
            name = member.Who.Id,
            position = Units(x + stature.Foot.X * size, y + stature.Foot.Y * size),
            scale = new[] { scale, scale },
        };
    }

    /// <summary>They rise without end, the far ones slower.</summary>
    private static IEnumerable<(object Object, object[] Curves)> Sky(Frame frame)
    {
        string[] colours = ["amber", "rose", "teal"];
        var chance = new Chance(23);
        // More than half the height, so a lantern is .08 of the height beyond the edge of the
        // frame when it jumps from top to bottom.
        float top = frame.Height * .58f / Album.WindowUnit;
        for (int i = 0; i < SkyLanterns; i++)
        {
            // Runs from .5 for the first lantern to about 1.43 for the last, and sets both size
            // and speed.
            float near = .5f + i / (float)SkyLanterns;
            float x = (chance.Next() - .5f) * frame.Width * 1.05f;
            float way = chance.Next();
            // Whole passes bring each lantern back to its start when the clip ends. The first has
            // 1.56, rounded to 2, the last 4.46, rounded to 4.
            int passes = (int)MathF.Round(SkyLength * .06f * near);
            var keys = new List<object[]>();
            Add(0, way);
            for (int pass = 0; pass < passes; pass++)
            {
                // Starting at a way of .25 with 2 passes, it reaches the top after 19.5 and 45.5
                // seconds and is at .25 again after 52, with 26 seconds to a pass throughout.
                float arrival = (pass + 1 - way) / passes * SkyLength;
                Add(arrival, 1);
                Add(arrival + .001f, 0);
            }
            Add(SkyLength, way);
            // The curves find their lantern by its name, so both paths must match it. The height
            // of 0 here is only a start, as the curve sets position.y.
            yield return (
                Show(
                    $"sky{i}",
                    $"pictures/loading/town#bulb-{colours[i % 3]}",
                    x,
                    0,
                    near * .95f,
                    -1
                ),
                [
                    new
                    {
                        path = $"sky{i}",
                        property = "position.y",
                        keys,
                    },
                    Swing(i),
                ]
            );

            // Part 0 is the bottom, .5 the middle and 1 the top. Times keep three decimals, so the
            // .001 of the jump is the smallest step that lasts.
            void Add(float time, float part) =>
                keys.Add([Math.Round(time, 3), Math.Round(top * (2 * part - 1), 3)]);
        }
    }

    private static object Swing(int lantern)
    {
        const int swings = 20;
        // Neighbours lean to opposite sides. The 21 keys lie 2.6 seconds apart and change sides
        // each time; the number of swings has to stay even, so that the last key equals the first.
        int side = lantern % 2 == 0 ? 6 : -6;
        var keys = Enumerable
            .Range(0, swings + 1)
            .Select(i =>
                new object[]
                {
                    Math.Round(i * SkyLength / swings, 3),
                    i % 2 == 0 ? side : -side,
                    "InOutSine",
                }
            );
        return new
        {
            path = $"sky{lantern}",
            property = "rotation",
            keys,
        };
    }

    /// <summary>From pixels of the drawing, downwards, to units of the game.</summary>
    private static double[] Units(float x, float y) =>
        [Math.Round(x / Album.WindowUnit, 3), Math.Round(-y / Album.WindowUnit, 3) + 0.0];
}
