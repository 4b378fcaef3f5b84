using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Paper.Kit;
using Lanternfall.Game.Paper.Kit.Pieces;
using SkiaSharp;

namespace Lanternfall.Game.Hud.Looks;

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
        var cloth = new GameObject("health", parent).Add<Rectangle>();
        cloth.SizeOffset = new(0, Cloth.Height);
        var bar = new GameObject("bar", cloth.GameObject).Add<Rectangle>();
        bar.Fill(new(Side, Cloth.Height - Down - Thickness / 2, Side, Down - Thickness / 2));
        var frame = bar.GameObject.AddPiece("frame", default, new Sheet(Skin.Paper));
        frame.Rectangle.Fill(new(-Rim));
        var share = PaintShare();
        var mine = AddShare(bar.GameObject, share);
        var theirs = AddShare(bar.GameObject, share);
        return cloth.GameObject.Add(
            new HealthBar
            {
                myHealthImage = mine,
                opHealthImage = theirs,
                fillImage = theirs,
                iconSlider = AddSplit(bar.GameObject),
                opIcon = AddFace(bar.GameObject, Anchor.Left, -FaceBeyond),
                myIcon = AddFace(bar.GameObject, Anchor.Right, FaceBeyond),
            }
        );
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
        slider.knob = bar.AddPiece("spark", new(36), new Spark()).Rectangle;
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
