using Lanternfall.Engine.Interface;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Content;

internal static class PlacePictures
{
    /// <summary>Over a painted place: the network can bring another one, and until then this one is seen.</summary>
    public static ImageLoader AddLoader(this Image place)
    {
        var picture = place.AddOtherPlace();
        return picture.GameObject.Add(new ImageLoader { image = picture });
    }

    /// <summary>Hidden until somebody has a picture for it.</summary>
    public static Image AddOtherPlace(this Image place)
    {
        var picture = place.GameObject.Parent!.AddPicture(default, WeekPlaces.AnyPlace).Covering();
        picture.GameObject.SiblingIndex = place.GameObject.SiblingIndex + 1;
        picture.GameObject.SetActive(false);
        return picture;
    }
}
