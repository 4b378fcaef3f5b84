using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;

namespace Lanternfall.Game.Selection.Menu;

/// <summary>Singers of the stage who stand on a screen and dance to the music of the menus.</summary>
internal static class Dancers
{
    /// <summary>Units of a canvas for one of the stage.</summary>
    private const float Unit = 100;

    /// <summary>Reads a singer in the background, so that adding it takes no time.</summary>
    public static Task Preload(World world, string who) =>
        world.Resources.Preload<Template>(PathOf(who));

    /// <param name="who">The character's id.</param>
    /// <param name="size">1 for as large as in a song.</param>
    /// <param name="turned">Faces the other side.</param>
    /// <returns>The character itself, below an object that can be hung where it stands. None for an unknown one.</returns>
    public static GameObject? AddDancer(
        this GameObject parent,
        string who,
        float size,
        bool turned = false
    )
    {
        var template = parent.World.Resources.Load<Template>(PathOf(who));
        if (template == null)
            return null;
        var place = new GameObject(who, parent);
        place.Add<Engine.Interface.Rectangle>().SizeOffset = default;
        var dancer = template.Copy(place);
        dancer.Transform.LocalPosition = default;
        dancer.Transform.LocalScale = new Vector2(turned ? -1 : 1, 1) * size * Unit;
        return dancer;
    }

    private static string PathOf(string who) => $"characters/{who}/{who}";
}
