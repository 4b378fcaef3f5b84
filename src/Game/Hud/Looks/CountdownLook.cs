/*
 * Makes the four countdown pictures in either of two forms. Add puts them on the screen and hands
 * them to the GameUI, while BuildForStage makes sprites in the world and hands them with their
 * sounds to an IntroData. In both forms the pictures start inactive, and whoever runs the
 * countdown has to show them.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>Lanterns over the lanes, one for each number.</summary>
internal static class CountdownLook
{
    /// <summary>
    /// Sorting order of the stage's sprites, which must stay above that of whatever they should
    /// cover.
    /// </summary>
    private const int OverLanes = 150;
    private static readonly Vector2 Size = new(356, 409);

    /// <summary>Three, two, one, and off.</summary>
    public static readonly string[] Sounds =
    [
        "Audio/intro3",
        "Audio/intro2",
        "Audio/intro1",
        "Audio/intro4",
    ];

    public static void Add(GameObject parent, GameUI hud)
    {
        var place = new GameObject("countdown", parent).Add<Rectangle>();
        place.SizeOffset = Size;
        hud.gStartGameCountDown = place.GameObject;
        // The index is the number shown, with "go" at 0: entry 3 is the lantern "3". Counting down
        // therefore walks the list from its end, and a new order here would show wrong numbers.
        hud.listCountDown =
        [
            AddLantern(place.GameObject, "go"),
            AddLantern(place.GameObject, "1"),
            AddLantern(place.GameObject, "2"),
            AddLantern(place.GameObject, "3"),
        ];
        // Place and lanterns are both inactive, so a lantern is seen only once both have been
        // activated.
        place.GameObject.SetActive(false);
    }

    /// <summary>As stages have it: in the world, and with its sounds.</summary>
    /// <param name="folder">Of its pictures.</param>
    public static void BuildForStage(GameObject root, string folder)
    {
        var resources = root.World.Resources;
        // Keeps the order of Sounds, which runs from three down to off, unlike listCountDown. The
        // clips are taken by index below, so sounds[0] belongs to "3" and sounds[3] to "go".
        var sounds = Array.ConvertAll(Sounds, resources.Load<AudioClip>);
        root.Add(
            new IntroData
            {
                firstSprite = AddPicture("3"),
                readySprite = AddPicture("2"),
                setSprite = AddPicture("1"),
                goSprite = AddPicture("go"),
                intro3Clip = sounds[0],
                intro2Clip = sounds[1],
                intro1Clip = sounds[2],
                introGoClip = sounds[3],
            }
        );

        GameObject AddPicture(string number)
        {
            // The folder is put directly before "countdown", so it has to bring its own closing
            // slash.
            var sprite = resources.Load<Sprite>($"{folder}countdown#{number}");
            var one = new GameObject(number, root);
            one.Add(new SpriteRenderer { sprite = sprite, sortingOrder = OverLanes });
            one.SetActive(false);
            return one;
        }
    }

    private static GameObject AddLantern(GameObject place, string number)
    {
        var lantern = place.AddPicture(Size, "pictures/countdown#" + number).GameObject;
        lantern.SettlesIn().SetActive(false);
        return lantern;
    }
}
