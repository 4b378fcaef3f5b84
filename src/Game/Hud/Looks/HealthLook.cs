using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Hud;

/// <summary>The health of both sides on the cloth between stage and lanes, and their faces at its ends.</summary>
internal static class HealthLook
{
    /// <summary>From the edge of the screen to the bar.</summary>
    private const float Side = 54;
    private const float Thickness = 17;
    private const float Rim = 5;

    /// <summary>From the top of the cloth to the middle of the bar.</summary>
    private const float Down = 32;

    /// <summary>From the end of the bar to the middle of a face.</summary>
    private const float FaceBeyond = 19;

    public static HealthBar Add(GameObject parent)
    {
        var health = new GameObject("health", parent);
        Build(health);
        return health.Get<HealthBar>()!;
    }

    public static void Build(GameObject health)
    {
        var bar = AddBar(health);
        var frame = bar.AddPiece("frame", default, new Sheet(Skin.Paper));
        frame.Rectangle.Fill(new(-Rim));
        var split = AddShares(health, bar, PaintShare());
        split.knob = bar.AddPiece("spark", new(36), new Spark()).Rectangle;
        AddFaces(health, bar);
    }

    /// <summary>A skin, which brings a cloth of its own.</summary>
    /// <param name="folder">Of its pictures.</param>
    public static void Build(GameObject health, string folder)
    {
        var bar = AddBar(health);
        // One that was fetched long ago has it on its cloth.
        if (Find("trough") is { } trough)
            AddTrough(bar, trough);
        var split = AddShares(health, bar, Find("share")!);
        var knob = bar.AddPicture(default, $"{folder}health#meeting");
        knob.TakeOwnSize();
        split.knob = knob.Rectangle;
        AddFaces(health, bar);
        health.Get<HealthBar>()!.cloth = Find("band");

        Sprite? Find(string name) => health.World.Resources.Load<Sprite>($"{folder}health#{name}");
    }

    private static GameObject AddBar(GameObject health)
    {
        health.Add<Rectangle>().SizeOffset = new(0, Cloth.Height);
        var bar = new GameObject("bar", health).Add<Rectangle>();
        bar.Fill(new(Side, Cloth.Height - Down - Thickness / 2, Side, Down - Thickness / 2));
        return bar.GameObject;
    }

    /// <summary>Drawn with room for its rim around the bar.</summary>
    private static void AddTrough(GameObject bar, Sprite sprite)
    {
        var rim = new Vector2(24, 22) / PaperPiece.Unit;
        var trough = new GameObject("trough", bar).Add(new Image { Sprite = sprite });
        trough.Rectangle.Fill(new(-rim.X, -rim.Y, -rim.X, -rim.Y));
    }

    private static Slider AddShares(GameObject health, GameObject bar, Sprite share)
    {
        var mine = AddShare(bar, share);
        var theirs = AddShare(bar, share);
        var split = AddSplit(bar);
        health.Add(
            new HealthBar
            {
                myHealthImage = mine,
                opHealthImage = theirs,
                fillImage = theirs,
                iconSlider = split,
            }
        );
        return split;
    }

    private static void AddFaces(GameObject health, GameObject bar)
    {
        var shown = health.Get<HealthBar>()!;
        shown.opIcon = AddFace(bar, Anchor.Left, -FaceBeyond);
        shown.myIcon = AddFace(bar, Anchor.Right, FaceBeyond);
    }

    /// <summary>White, to take any character's colour.</summary>
    private static Sprite PaintShare()
    {
        const int width = 898;
        const int height = 28;
        var picture = Picture.Paint(
            width,
            height,
            canvas =>
            {
                using var bar = Shapes.RoundRect(0, 0, width, height, height / 2f);
                using var shine = Shapes.Between(14, 5, width - 14, 10, 2.5f);
                canvas.Sheet(bar, "#FFFFFF", "#CFC4D6", shadow: 0, lip: 0);
                canvas.Fill(shine, SKColors.White);
            }
        );
        return new Sprite(picture);
    }

    private static Image AddShare(GameObject bar, Sprite sprite)
    {
        var share = new GameObject("share", bar).Add(new Image { Sprite = sprite });
        share.Rectangle.Fill();
        return share;
    }

    /// <summary>The slider itself has no size: nothing here is for fingers. The player's side is the right one.</summary>
    private static Slider AddSplit(GameObject bar)
    {
        var slider = new GameObject("split", bar).Add(new Slider { least = 1, most = 0 });
        slider.Rectangle.SizeOffset = default;
        return slider;
    }

    private static Image AddFace(GameObject bar, Vector2 end, float x)
    {
        var face = bar.AddPicture(new(100));
        face.Rectangle.AnchorMin = face.Rectangle.AnchorMax = end;
        face.Rectangle.AnchoredPosition = new(x, 10);
        return face;
    }
}
