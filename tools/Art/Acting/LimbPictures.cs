using Lanternfall.Art.Characters;
using Lanternfall.Art.Sheets;

namespace Lanternfall.Art.Acting;

/// <summary>
/// Draws the pieces of a figure one by one, and makes the components that show them, each in front of the one before.
/// </summary>
/// <param name="sheet">The path of the sheet that will hold the pictures.</param>
/// <param name="order">Of the first one, where several figures stand before each other.</param>
public sealed class LimbPictures(Character who, string sheet, int order = 0)
{
    private readonly Figure figure = who.Figure;
    private readonly float scale = Stature.Of(who).Scale;
    private readonly Dictionary<string, Cutout> sprites = [];
    private Limb? faceLimb;

    /// <summary>Light is soft: its pictures are so much smaller than they are shown.</summary>
    public const float HaloSize = .25f;

    public IEnumerable<(string Name, Cutout Cutout)> Sprites =>
        sprites.Select(sprite => (sprite.Key, sprite.Value));

    public object[] Show(Limb limb) =>
        Renderer(Add(limb.Name, limb.Root, canvas => Draw(canvas, limb, new Pose())));

    /// <summary>The light around a limb alone.</summary>
    public object[] ShowHalo(Limb limb) =>
        Renderer(
            Add(
                limb.Name + "-halo",
                limb.Root,
                canvas => new Puppet(canvas, figure, new Pose()).DrawHalo(limb),
                HaloSize
            )
        );

    public object[] ShowSmoke() =>
        Renderer(
            Add(
                "smoke",
                0,
                canvas => Draw(canvas, new Limb { IsFlame = true }, new Pose { Flame = 0 })
            )
        );

    public object[] ShowHand(Grip grip, bool isRight)
    {
        var hand = new Hand(0, 0, 0, grip);
        var only = figure with
        {
            Body = new(),
            Hands = figure.Hands with { Left = !isRight, Right = isRight },
        };
        string name = $"{(isRight ? "right" : "left")}-{grip}".ToLowerInvariant();
        var pose = new Pose { LeftHand = hand, RightHand = hand };
        return Renderer(Add(name, 0, canvas => new Puppet(canvas, only, pose).Draw()));
    }

    public object[] ShowFace(Limb glass, Pose pose)
    {
        faceLimb = glass;
        return Renderer(Face(pose));
    }

    /// <summary>The path of the sprite that shows the face of a pose.</summary>
    public string Face(Pose pose)
    {
        // Nobody sees a quarter of a look.
        var look = new Pose
        {
            Eyes = pose.Eyes,
            Mouth = pose.Mouth,
            Turn = MathF.Round(pose.Turn * 4) / 4,
            Nod = MathF.Round(pose.Nod * 4) / 4,
        };
        string name = FormattableString
            .Invariant($"{look.Eyes}-{look.Mouth}-{look.Turn}-{look.Nod}")
            .ToLowerInvariant();
        return Add(name, faceLimb!.Root, canvas => DrawFace(canvas, look));
    }

    private void DrawFace(SKCanvas canvas, Pose look)
    {
        var parts = new PartPainter(canvas, figure, look);
        new FacePainter(canvas, figure, look, parts).Draw(faceLimb!.Parts[0], Bend.None);
    }

    /// <summary>The limb alone, unmoved.</summary>
    private void Draw(SKCanvas canvas, Limb limb, Pose pose)
    {
        var alone = new Limb
        {
            Parts = limb.Parts,
            Outline = limb.Outline,
            IsFlame = limb.IsFlame,
        };
        var only = figure with
        {
            Body = alone,
            Hands = figure.Hands with { Left = false, Right = false },
        };
        new Puppet(canvas, only, pose).Draw();
    }

    /// <param name="root">The height that lies on the object's place.</param>
    private string Add(string name, float root, Action<SKCanvas> draw, float part = 1)
    {
        float size = scale * part;
        if (!sprites.ContainsKey(name))
            sprites[name] = Cutout.Of(
                canvas => canvas.At(0, -root * size, size, () => draw(canvas)),
                800
            );
        return $"{sheet}#{name}";
    }

    private object[] Renderer(string sprite) =>
        [
            new
            {
                type = "SpriteRenderer",
                sprite,
                sortingOrder = order++,
            },
        ];
}
