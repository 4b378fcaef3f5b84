using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Settings;

/// <summary>
/// A song as the player sees it, playing by itself: for settings that change how a song looks. Scale it to any size.
/// </summary>
internal sealed class PlayingPicture : Component
{
    public const float Width = 640;
    public const float Height = 1138;

    /// <summary>The one that all rising songs have.</summary>
    public const float RisingLineHeight = 189;

    private const int Lanes = 4;
    private const float Lane = Width / Lanes;
    private const float Theatre = 314;
    private const string Target = "notes#target-";

    /// <summary>Units that a note falls in a second.</summary>
    private const float Speed = 420;
    private const float Beat = 0.5f;
    private const float Bar = 4 * Beat;

    /// <summary>The stage is a little larger than its window, so that a nudge shows no edge.</summary>
    private const float Overscan = 1.06f;

    /// <summary>The lane of a note on each beat; none where it rests.</summary>
    private static readonly int[] Tune = [1, 3, 0, -1, 2, 1, 3, -1, 0, 2, 1, 3, 2, -1, 0, -1];

    private static readonly SKColorF Dim = new(0.5f, 0.45f, 0.62f);

    public required Rectangle line;
    public required Rectangle lanes;
    public required Rectangle theatre;
    public required Rectangle cloth;
    public required Image[] notes;
    public required Image[] lights;
    public required Sprite?[] sparks;

    /// <summary>How well the last note was hit.</summary>
    public required Image rating;

    /// <summary>Flies off a note that was hit.</summary>
    public required Image spark;

    public required Image[] rivals;

    /// <summary>All notes of the other singer, which nobody has to touch.</summary>
    public required GameObject rival;
    public required GameObject combo;
    public required GameObject score;
    public required GameObject songTime;
    public required GameObject frameRate;

    /// <summary>All that stands on the stage: it zooms on every bar and is nudged by notes that are hit.</summary>
    public required Rectangle stage;

    /// <summary>The signs on the hit line.</summary>
    public required Image[] targets;

    /// <summary>Lies over the stage.</summary>
    public required Image flash;

    /// <summary>Switched off, the stage does not zoom. The next ones work alike.</summary>
    public required GameObject zooms;
    public required GameObject nudges;
    public required GameObject flashes;
    public required GameObject clearSigns;

    /// <summary>From the lower edge to the hit line; from the upper one when notes rise.</summary>
    public float LineHeight
    {
        get;
        set
        {
            field = value;
            line.AnchoredPosition = new(0, isRising ? -value : value);
        }
    }

    private bool isRising;

    /// <summary>Lets the notes come from below, with the stage under them.</summary>
    public void Rise(bool wanted)
    {
        isRising = wanted;
        const float rest = Height - Theatre;
        lanes.Fill(isRising ? new(0, Theatre, 0, 0) : new(0, 0, 0, Theatre));
        theatre.Fill(isRising ? new(0, 0, 0, rest) : new(0, rest, 0, 0));
        cloth.At(Anchor.Top, 0, isRising ? rest - 6 : Theatre - 6);
        combo.At(Anchor.Top, 0, isRising ? 340 : 130);
        line.Place(isRising ? Anchor.Top : Anchor.Bottom, default, default);
        LineHeight = LineHeight;
    }

    public static PlayingPicture Add(GameObject parent)
    {
        var root = new GameObject("song", parent);
        root.Add<Rectangle>().SizeOffset = new(Width, Height);
        var lanes = new GameObject("lanes", root).Add<ClipArea>();
        lanes.Rectangle.Fill(new(0, 0, 0, Theatre));
        var night = new GameObject("night", lanes.GameObject).Add<Image>();
        night.color = Palette.Night0;
        night.Rectangle.Fill();
        var line = new GameObject("line", lanes.GameObject).Add<Rectangle>();
        line.Place(Anchor.Bottom, default, default);
        var lights = Enumerable.Range(0, Lanes).Select(i => AddLane(line.GameObject, i)).ToArray();
        var rival = new GameObject("rival", line.GameObject);
        rival.Add<Rectangle>().SizeOffset = default;
        var rivals = AddNotes(rival);
        foreach (var note in rivals)
            note.color = Dim;
        var notes = AddNotes(line.GameObject);
        var theatre = AddTheatre(root);
        var cloth = root.AddPiece("cloth", new(Width, Cloth.Height), new Cloth());
        var made = new PlayingPicture
        {
            line = line,
            lanes = lanes.Rectangle,
            theatre = theatre.Transform.Rectangle!,
            cloth = cloth.Rectangle,
            lights = lights,
            rivals = rivals,
            rival = rival,
            notes = notes,
            spark = AddOwnSize(line.GameObject, "touch#hit_0"),
            rating = AddOwnSize(line.GameObject, "words#perfect"),
            sparks = [.. Enumerable.Range(0, 8).Select(i => Find(root.World, "touch#hit_" + i))],
            combo = AddCombo(lanes.GameObject),
            songTime = AddSongTime(theatre),
            score = AddScore(theatre),
            stage = theatre.Find("stage")!.Transform.Rectangle!,
            flash = theatre.Find("flash")!.Get<Image>()!,
            targets =
            [
                .. line
                    .GameObject.AllInChildren<Image>()
                    .FindAll(image =>
                        image.GameObject.Name.StartsWith(Target, StringComparison.Ordinal)
                    ),
            ],
            zooms = new("zooms", root),
            nudges = new("nudges", root),
            flashes = new("flashes", root),
            clearSigns = new("clear signs", root),
            frameRate = theatre
                .AddLabel("60", new(34, Palette.Glow, Look: null), 60)
                .At(Anchor.TopLeft, 14, 64)
                .GameObject,
        };
        made.LineHeight = 279;
        made.Rise(false);
        return root.Add(made);
    }

    protected override void OnFrame()
    {
        float now = (float)Clock.RealTime;
        rating.color = spark.color = default;
        foreach (var light in lights)
            light.color = default;
        Fall(rivals, now + 1.75f * Beat, _ => { });
        stage.AnchoredPosition = default;
        Fall(notes, now, Answer);
        MoveStage(MathF.Pow(1 - now % Bar / Bar, 4));
        foreach (var target in targets)
            target.color = new(1, 1, 1, clearSigns.IsActive ? 0.5f : 1);
    }

    /// <param name="push">1 on the beat that begins a bar, then quickly less.</param>
    private void MoveStage(float push)
    {
        stage.Transform.LocalScale = new(Overscan + (zooms.IsActive ? 0.12f * push : 0));
        flash.color = new(1, 1, 1, flashes.IsActive ? 0.4f * push : 0);
    }

    /// <param name="answer">Gets the lane and how far the note is past the line, from 0 to 1.</param>
    private void Fall(Image[] notes, float now, Action<(int Lane, float Past)> answer)
    {
        float round = Tune.Length * Beat;
        for (int i = 0; i < notes.Length; i++)
        {
            float left = (i * Beat - now) % round;
            left += left < -Beat ? round : 0;
            int lane = Tune[i];
            notes[i].GameObject.SetActive(lane >= 0 && left > 0);
            notes[i].Rectangle.AnchoredPosition = new(
                MiddleOf(lane),
                isRising ? -left * Speed : left * Speed
            );
            if (lane >= 0 && left <= 0)
                answer((lane, -left / Beat));
        }
    }

    private void Answer((int Lane, float Past) hit)
    {
        float left = 1 - hit.Past;
        var place = new Vector2(MiddleOf(hit.Lane), 0);
        lights[hit.Lane].color = new(1, 1, 1, left);
        rating.color = new(1, 1, 1, Math.Clamp(left * 3, 0, 1));
        rating.Rectangle.AnchoredPosition = place - new Vector2(0, isRising ? -92 : 92);
        rating.Transform.LocalScale = new(1 + 0.25f * MathF.Pow(left, 6));
        spark.color = SKColors.White;
        spark.Sprite = sparks[(int)(hit.Past * 0.99f * sparks.Length)];
        spark.Rectangle.AnchoredPosition = place;
        if (nudges.IsActive)
            stage.AnchoredPosition = new(MathF.Sign(place.X) * 16 * left * left, 0);
    }

    private static float MiddleOf(int lane) => (lane - (Lanes - 1) / 2f) * Lane;

    private static Image[] AddNotes(GameObject line) =>
        [.. Tune.Select(lane => AddOwnSize(line, "notes#note-" + Math.Max(0, lane)))];

    private static Image AddLane(GameObject line, int lane)
    {
        var paper = AddOwnSize(line, "lanes#lane-" + lane);
        // The paper reaches from the lowest to the highest place of the line.
        paper.Rectangle.SizeOffset = new(Lane - 5.5f, paper.Rectangle.Size.Y * 2.35f);
        AddOwnSize(line, "lanes#line-" + lane).Rectangle.SizeOffset = new(Lane, 47);
        AddOwnSize(line, Target + lane);
        var light = AddOwnSize(line, "notes#target-lit-" + lane);
        foreach (var part in line.Children.TakeLast(4))
            part.Transform.Rectangle!.AnchoredPosition = new(MiddleOf(lane), 0);
        return light;
    }

    private static Sprite? Find(World world, string name) =>
        world.Resources.Load<Sprite>("pictures/" + name);

    /// <summary>Stands on its own pivot, as it does on a stage.</summary>
    private static Image AddOwnSize(GameObject parent, string name)
    {
        var sprite = Find(parent.World, name)!;
        var image = new GameObject(name, parent).Add(new Image { Sprite = sprite });
        image.TakeOwnSize();
        image.Rectangle.Pivot = -sprite.Bounds.Min / sprite.Bounds.Size;
        return image;
    }

    private static GameObject AddTheatre(GameObject root)
    {
        var window = new GameObject("theatre", root).Add<ClipArea>();
        window.Rectangle.Fill(new(0, Height - Theatre, 0, 0));
        var stage = new GameObject("stage", window.GameObject).Add<Rectangle>().Fill().GameObject;
        var flash = new GameObject("flash", window.GameObject).Add(new Image { color = default });
        flash.Rectangle.Fill();
        var picture = stage.AddPicture(new(Width, 420), "pictures/weeks/market");
        picture.keepsShape = false;
        picture.At(Anchor.Bottom, 0, -40);
        stage.AddDancer("baron", 1.12f).At(Anchor.BottomLeft, 188, 22);
        stage.AddDancer("nell", 1).At(Anchor.Bottom, 0, 30);
        stage.AddDancer("wick", 1.12f).At(Anchor.BottomRight, 132, 22);
        return window.GameObject;
    }

    private static GameObject AddSongTime(GameObject theatre)
    {
        var lamps = LampChain.Add(theatre, top: 10, sag: 12, across: 60);
        lamps.Light(0.6f);
        return lamps.GameObject;
    }

    private static GameObject AddScore(GameObject theatre)
    {
        var sign = theatre.AddPiece("score", new(220, 50), new Sign()).At(Anchor.Top, 0, 36);
        sign.GameObject.AddLabel("128,450", TextStyle.Figure with { Size = 30 }, 200, 0.5f);
        return sign.GameObject;
    }

    private static GameObject AddCombo(GameObject lanes)
    {
        var combo = new GameObject("combo", lanes);
        combo.Add<Rectangle>().SizeOffset = new(150, 60);
        combo.At(Anchor.Top, 0, 130);
        foreach (var (i, sign) in "x96".Index())
            AddOwnSize(combo, "words#combo-" + sign).At(Anchor.Middle, (i - 1) * 26);
        combo.Transform.LocalScale = new(2);
        return combo;
    }
}
