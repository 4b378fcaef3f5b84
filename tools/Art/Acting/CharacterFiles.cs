using Lanternfall.Art.Characters;
using Lanternfall.Art.Sheets;

namespace Lanternfall.Art.Acting;

/// <summary>Writes what the game loads of a character: one sheet of pictures, its animation and its object.</summary>
public sealed class CharacterFiles
{
    private const int Quality = 76;

    /// <summary>
    /// The child that shows whole pictures. All characters share its name, so that one can take another's place.
    /// </summary>
    private const string Shown = "sprite";

    private readonly Character who;
    private readonly string path;
    private readonly Sheets.Sheet sheet = new(Stature.PixelsPerUnit);
    private readonly object animation;
    private readonly object[] children;

    private CharacterFiles(Character who)
    {
        this.who = who;
        path = $"characters/{who.Id}/{who.Id}";
        (animation, children) = who.IsJointed ? Jointed() : Filmed();
        sheet.Add("icon", Portrait.Icon(who, Mood.Ordinary));
        sheet.Add("iconFull", Portrait.Icon(who, Mood.Winning));
        sheet.Add("iconDie", Portrait.Icon(who, Mood.Beaten));
    }

    /// <summary>What the game's own component for the character is called.</summary>
    public static string ComponentOf(Character who) =>
        who.IsJointed ? "SkeletalCharacter" : "Character";

    public static void Save(Character who, string content)
    {
        var files = new CharacterFiles(who);
        string file = Path.Combine(content, files.path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        files.sheet.Save(file, Quality);
        DataFile.Save(file + ".animation.json", files.animation);
        DataFile.Save(file + ".object.json", files.Object());
    }

    private (object Animation, object[] Children) Filmed()
    {
        var film = new Film(who, Repertoire.Of(who));
        sheet.Add(film.Sprites);
        object renderer = new
        {
            type = "SpriteRenderer",
            sprite = $"{path}#{film.Sprites[0].Name}",
        };
        return (
            AnimationData.Of(film.Clips, Shown, frame => $"{path}#{film[frame]}"),
            [new { name = Shown, components = new[] { renderer } }]
        );
    }

    private (object Animation, object[] Children) Jointed()
    {
        var rest = new Actor(who).Rest;
        var pictures = new LimbPictures(who, path);
        var skeleton = new Skeleton(who, rest, pictures);
        var animation = AnimationData.Of(
            Repertoire.Of(who),
            skeleton.FacePath,
            frame => pictures.Face(frame.Pose),
            clip => skeleton.Tracks.Select(track => track.Curve(clip, rest)).OfType<object>()
        );
        sheet.Add(pictures.Sprites);
        return (animation, [skeleton.Object]);
    }

    private object Object() =>
        new
        {
            name = who.Id,
            components = new[] { new { type = "Animator", animation = path }, Role() },
            children = children.Append(new { name = "foot" }),
        };

    /// <summary>In full size, their high notes would reach behind the score.</summary>
    private static readonly string[] Tall = ["gale", "jam", "skerry", "umber"];

    /// <summary>They can sing notes that a song brings for voices.</summary>
    private static readonly string[] Sampled = ["wick", "twins"];

    private string? Samples => Sampled.Contains(who.Id) ? "Audio/samples/" + who.Id : null;

    /// <summary>The fields of the game's own component.</summary>
    private object Role() =>
        new
        {
            type = ComponentOf(who),
            animator = "",
            idleClip = path + "#idle",
            singLongClip = Enumerable.Range(0, 4).Select(lane => $"{path}#SingLong{lane}"),
            icon = path + "#icon",
            iconDie = path + "#iconDie",
            iconFull = path + "#iconFull",
            footTranform = "foot",
            isBoyfriendTemplate = who.Role == Characters.Role.Player,
            characterSelectionScale = Tall.Contains(who.Id) ? .86 : (double?)null,
            isCustomHealthBarColor = true,
            healthBarColor = who.Badge.Rim.ToString(),
            // Pictures of a miss are cold already; a skeleton gets its cold from here.
            colorChangeWhenMiss = who.IsJointed ? new[] { .6, .56, .86, 1 } : [.86, .82, 1, 1],
            SoundFontClip = Samples,
            SoundFontTextAsset = Samples,
        };
}
