/*
 * Builds a lane as a tree of named pictures under one root, whose origin lies on the hit line. The
 * constructor adds paper, light, line, target, key and miss mark, hides what only shows during
 * play, and hands out the parts that others need through its properties. Names matter: the
 * animation goes by them, and LaneLayout looks for "paper" and "light" among the root's children
 * to turn them over for rising notes. AddPaper, AddKey and AddSign are static and work without a
 * whole lane.
 */
using System.Collections.Immutable;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;
using SkiaSharp;

namespace Lanternfall.Game.Gameplay;

/// <summary>One lane: its paper, its target, and what shines when it is played. The names are those of its animation.</summary>
internal sealed class LaneTemplate
{
    /// <summary>
    /// Has to match the distance between neighbours in Places, or papers would overlap or drift
    /// apart.
    /// </summary>
    public const float Width = 1.6f;

    /// <summary>The paper of the outer lanes goes on to the edges of the widest windows.</summary>
    public const float Overhang = 3.3f;
    /// <summary>
    /// Above the paper at 0, the folds of the beat at 1 and the light at 2, yet below the target at
    /// 10.
    /// </summary>
    public const int LineOrder = 3;

    /// <summary>The middles of the lanes of an upright window.</summary>
    public static readonly ImmutableArray<float> Places = [-2.4f, -0.8f, 0.8f, 2.4f];
    /// <summary>
    /// Left free between two papers: each is 1.6 - 0.055 = 1.545 wide, while their middles are 1.6
    /// apart.
    /// </summary>
    private const float Gap = 0.055f;
    private static readonly SKColorF Shade = new(0.5f, 0.4f, 0.55f);
    private const int KeyOrder = 12;
    private const float MissDistance = 0.9f;
    private const float CanvasUnit = 0.01f;
    private const float KeySize = 54;

    /// <summary>Of the key that plays the lane, seen from the hit line.</summary>
    public static readonly Vector2 KeyPlace = new(0, -1.55f);

    private readonly GameObject root;
    private readonly int lane;

    /// <param name="folder">Of the pictures of notes.</param>
    public LaneTemplate(GameObject row, int lane, float x, string folder)
    {
        this.lane = lane;
        root = new GameObject("lane " + lane, row);
        root.Transform.LocalPosition = new(x, 0);
        Paper = AddPaper(root, lane, "lane", order: 0);
        // AddPaper names the object after its picture, "lane", but LaneLayout looks for "paper".
        Paper.GameObject.Name = "paper";
        var light = AddPaper(root, lane, "light", order: 2);
        // Clear but still active, unlike the parts below that are switched off.
        light.color = light.color.WithAlpha(0);
        Add("line", "lanes#line-" + lane, LineOrder);
        Target = Add("target", "notes#target-" + lane, 10, folder);
        Lit = Add("lit", "notes#target-lit-" + lane, 11, folder);
        AddGlow();
        Add("answer", "notes#note-" + lane, 110, folder).GameObject.SetActive(false);
        Add("ring", "touch#hold_0", 106).GameObject.SetActive(false);
        Lit.GameObject.SetActive(false);
        AddKey("key up", root, lane, ControlState.Normal, KeyOrder).LocalPosition = KeyPlace;
        // Both states of the key lie on the same spot, so only one may be active at a time.
        var pressed = AddKey("key down", root, lane, ControlState.Pressed, KeyOrder);
        pressed.LocalPosition = KeyPlace;
        pressed.GameObject.SetActive(false);
        MissMark = AddMissMark();
        Animator = root.Add(new Animator { Animation = Load("lanes/lane") });
    }

    public SpriteRenderer Paper { get; }
    public SpriteRenderer Target { get; }
    public SpriteRenderer Lit { get; }
    public Animator Animator { get; }
    public Animator MissMark { get; }

    /// <summary>A picture that fills the lane, as wide as the lane is.</summary>
    /// <param name="picture">"lane" or "light".</param>
    public static SpriteRenderer AddPaper(GameObject root, int lane, string picture, int order)
    {
        var sprite = PlayPictures.Find(root.World, $"lanes#{picture}-{lane}");
        int outwards = lane switch
        {
            0 => -1,
            3 => 1,
            _ => 0,
        };
        float more = outwards == 0 ? 0 : Overhang;
        // Moved outwards by half of what is added, so the inner edge stays put. In lane 3 the
        // paper is 4.845 wide with its middle at 1.65, and so reaches from -0.7725 to 4.0725; an
        // inner lane also begins at -0.7725.
        var paper = PlayPictures.Add(root, picture, sprite, order, new(outwards * more / 2, 0));
        paper.Stretch(new(Width - Gap + more, sprite!.Bounds.Height));
        if (outwards != 0 && picture == "lane")
            AddBorder(paper, outwards);
        return paper;
    }

    /// <summary>Where a lane ends and its paper goes on, it looks as between two lanes.</summary>
    private static void AddBorder(SpriteRenderer paper, int outwards)
    {
        var border = PlayPictures.Add(paper.GameObject, "border", paper.sprite, paper.sortingOrder);
        border.color = Shade;
        // In units of the paper, which is stretched.
        float unit = paper.sprite!.Bounds.Width / (Width - Gap + Overhang);
        // Measured from the middle of the paper, which AddPaper moved by 1.65. For lane 3 that
        // gives (1.6 - 3.3) / 2 = -0.85, hence 0.8 from the middle of the lane: just its edge.
        border.Transform.LocalPosition = new(outwards * (Width - Overhang) / 2 * unit, 0);
        // The border uses the paper's own picture, so this share of the paper's width, 0.055 /
        // 4.845, makes it as wide as a gap.
        border.Transform.LocalScale = new(Gap / (Width - Gap + Overhang), 1);
    }

    private SpriteRenderer Add(
        string name,
        string picture,
        int order,
        string folder = PlayPictures.Usual
    ) => PlayPictures.Add(root, name, PlayPictures.Find(root.World, picture, folder), order);

    private void AddGlow()
    {
        var glow = Add("glow", "touch#light", 12);
        glow.Transform.LocalScale = new(1.5f);
        glow.color = ((SKColorF)Palette.Lane[lane]).WithAlpha(0);
        glow.material = PlayPictures.Glowing;
    }

    /// <summary>Shows which key plays the lane.</summary>
    public static Transform AddKey(
        string name,
        GameObject parent,
        int lane,
        ControlState state,
        int order
    )
    {
        // Cap and sign are laid out in canvas units and shrunk together: 54 becomes 0.54 of a
        // lane's units.
        var key = parent.AddPiece(name, new(KeySize), new Pressable(Skin.Paper, 30, false, state));
        key.sortingOrder = order;
        key.Transform.LocalScale = new(CanvasUnit);
        // Read once, while building; a key chosen later does not change this sign.
        var sign = AddSign(
            key.GameObject,
            GameInputManager.KeysToShow(parent.World.Preferences)[lane]
        );
        sign.sortingOrder = order + 1;
        // The sign sits two canvas units lower on a pressed cap.
        if (state == ControlState.Pressed)
            sign.Rectangle.AnchoredPosition = new(0, -2);
        return key.Transform;
    }

    /// <summary>What is written on the cap of a key.</summary>
    public static Graphic AddSign(GameObject cap, Key key)
    {
        Icon? arrow = key switch
        {
            Key.LeftArrow => Icon.Left,
            Key.DownArrow => Icon.Down,
            Key.UpArrow => Icon.Up,
            Key.RightArrow => Icon.Right,
            _ => null,
        };
        // Arrows get an icon. Other keys are written out in a field of 54 - 8 = 46 each way, where
        // long names wrap and letters go no smaller than 9.
        if (arrow != null)
            return cap.AddIcon(arrow.Value, KeySize * 0.6f, Skin.Paper.Ink);
        var name = cap.AddLabel(
            ControllerKeyMappingUI.InWords(key),
            TextStyle.Name with
            {
                Size = 30,
                Color = Skin.Paper.Ink,
            },
            KeySize - 8,
            0.5f
        );
        (name.Wraps, name.Rectangle.Height, name.LineHeight) = (true, KeySize - 8, 1);
        name.SmallestSize = 9;
        return name;
    }

    private Animator AddMissMark()
    {
        // The word stands 0.9 below the hit line; the smoke is moved up by as much, which puts it
        // back on the line.
        var mark = new GameObject("missed", root);
        mark.Transform.LocalPosition = new(0, -MissDistance);
        var world = root.World;
        PlayPictures.Add(mark, "word", PlayPictures.Find(world, "words#miss"), 119);
        PlayPictures.Add(
            mark,
            "smoke",
            PlayPictures.Find(world, "touch#smoke_0"),
            118,
            new(0, MissDistance)
        );
        // Hides the parts and not the mark itself, so the object that carries the Animator stays
        // active.
        foreach (var part in mark.Children)
            part.SetActive(false);
        return mark.Add(new Animator { Animation = Load("lanes/missed") });
    }

    private AnimationSet? Load(string path) => root.World.Resources.Load<AnimationSet>(path);
}
