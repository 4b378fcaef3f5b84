using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Painted stages, for where none is needed that lives.</summary>
internal static class StagePictures
{
    /// <summary>Lets a picture fill its window. It is cut off rather than squeezed.</summary>
    public static Image Covering(this Image picture)
    {
        var area = picture.Sprite!.Area;
        picture.keepsShape = false;
        picture.Rectangle.Fill();
        picture.GameObject.Add(
            new AspectFit { Rule = AspectRule.Cover, Ratio = area.Width / area.Height }
        );
        return picture;
    }

    /// <summary>The stage of a week along the upper edge of a canvas, behind all that lies on its screen.</summary>
    public static Image AddStagePicture(this GameObject canvas, string week, float height)
    {
        var window = new GameObject("stage", canvas).Add<ClipArea>();
        window.Rectangle.SizeOffset = new(0, height);
        window.Across(Anchor.Top, 0, 0);
        window.GameObject.SiblingIndex = canvas.SafeArea().SiblingIndex;
        return window.GameObject.AddPicture(default, "pictures/weeks/" + week).Covering();
    }

    /// <summary>Lets what is behind a screen end softly in the night.</summary>
    /// <param name="bottom">Where the night has come, from the upper edge.</param>
    public static void AddNightfall(this GameObject canvas, float bottom, float height)
    {
        // Reaches a little further down than the picture, whose edge would be seen otherwise.
        var night = canvas.AddPiece("night", new(0, height), new Nightfall());
        night.Across(Anchor.Top, -10, -10, bottom - height + 3);
        night.GameObject.SiblingIndex = canvas.SafeArea().SiblingIndex;
    }
}
