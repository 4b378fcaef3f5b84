using Lanternfall.Engine.Interface;
using Lanternfall.Game.Paper.Kit;
using Lanternfall.Game.Paper.Shared;

namespace Lanternfall.Game.Content.Pictures;

internal static class PlacePictures
{
    private const string AnyPlace = "pictures/menu/songs";

    /// <summary>Over a painted place: the network can bring another one, and until then this one is seen.</summary>
    public static ImageLoader AddLoader(this Image place)
    {
        var picture = place.GameObject.Parent!.AddPicture(default, AnyPlace).Covering();
        picture.GameObject.SiblingIndex = place.GameObject.SiblingIndex + 1;
        picture.GameObject.SetActive(false);
        return picture.GameObject.Add(new ImageLoader { image = picture });
    }
}
