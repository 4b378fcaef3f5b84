using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper.Kit;

namespace Lanternfall.Game.Hud.Looks;

/// <summary>Lanterns over the lanes, one for each number.</summary>
internal static class CountdownLook
{
    private static readonly Vector2 Size = new(356, 409);

    public static void Add(GameObject parent, GameUI hud)
    {
        var place = new GameObject("countdown", parent).Add<Rectangle>();
        place.SizeOffset = Size;
        hud.gStartGameCountDown = place.GameObject;
        hud.listCountDown =
        [
            AddLantern(place.GameObject, "go"),
            AddLantern(place.GameObject, "1"),
            AddLantern(place.GameObject, "2"),
            AddLantern(place.GameObject, "3"),
        ];
        place.GameObject.SetActive(false);
    }

    private static GameObject AddLantern(GameObject place, string number)
    {
        var lantern = place.AddPicture(Size, "pictures/countdown#" + number).GameObject;
        lantern.SettlesIn().SetActive(false);
        return lantern;
    }
}
