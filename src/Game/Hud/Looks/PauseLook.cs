/*
 * Builds the pause screen, as a paper card in one of two skins or with a theme's picture in the
 * card's place. Templates, Add and the theme methods all end in the private Build, which dims the
 * screen, lays the card, fills it and attaches PauseGameUI last. The buttons get no action here:
 * PlayingHud.AddScreens looks for them by name and binds them, so names must change in both
 * places.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Hud;

/// <summary>The pause screen and its skins. They differ in paper and sign; their buttons have the same names.</summary>
/// <param name="Paper">Of the card.</param>
/// <param name="Seal">Of the rosette on it.</param>
internal sealed record PauseLook(Skin Paper, Skin Seal, Icon Sign)
{
    private const float Width = 533;
    /// <summary>
    /// 463, which leaves 35 free at each side of what is centred on the card.
    /// </summary>
    private const float Room = Width - 70;
    private const float Down = -60;
    private static readonly Vector2 Size = new(Width, 450);

    /// <summary>
    /// Also lends its ink and button layout to the themes that bring a picture of their own.
    /// </summary>
    public static readonly PauseLook Usual = new(Skin.Paper, Skin.Sky, Icon.Pause);
    public static readonly PauseLook Moonlight = new(Skin.Night, Skin.Violet, Icon.Moon);

    /// <summary>Lets the player's choice be found by its path.</summary>
    public static void DefineSkins(World world)
    {
        foreach (var (id, look) in new[] { ("default", Usual), ("moonlight", Moonlight) })
        {
            // Each look is defined twice, under its plain path for an upright window and with the
            // Landscape ending for a wide one. The loop makes a new look variable in each round,
            // so each function keeps its own skin.
            Templates.Define(world, PauseGameUI.Folder + id, root => look.Build(root));
            Templates.Define(
                world,
                PauseGameUI.Folder + id + PauseGameUI.Landscape,
                root => look.Build(root, isWide: true)
            );
        }
    }

    public PauseGameUI Add(GameObject parent, bool isWide)
    {
        var screen = new GameObject("pause", parent);
        var made = Build(screen, isWide);
        // It waits hidden until the song is paused, which is why the search for its buttons has to
        // include inactive ones.
        screen.SetActive(false);
        return made;
    }

    /// <summary>A skin with a picture in place of the card.</summary>
    /// <param name="folder">Of its picture.</param>
    public static void BuildTheme(GameObject root, string folder) =>
        Usual.Build(root, isWide: false, $"{folder}pause#card");

    /// <inheritdoc cref="BuildTheme"/>
    public static void BuildWideTheme(GameObject root, string folder) =>
        Usual.Build(root, isWide: true, $"{folder}pause#card");

    /// <param name="isWide">The card lies on the stage, beside the notes that wait.</param>
    /// <param name="picture">In place of card and rosette.</param>
    private PauseGameUI Build(GameObject screen, bool isWide = false, string? picture = null)
    {
        screen.Add<Rectangle>().Fill();
        screen.AddDusk();
        // Only the card moves over the stage. The dusk was added to the screen itself, so it is
        // not bound to the stage's part of a wide window.
        var place = isWide ? OnStage.Add(screen) : screen;
        var card = picture == null ? AddCard(place) : AddPicture(place, picture);
        var title = TextStyle.Headline with { Size = 54, Color = Paper.Ink };
        card.AddText("Paused", title, Room, 0.5f).At(Anchor.Top, 0, 62);
        SongTag.Add(card, Room, Paper).At(Anchor.Top, 0, 142);
        card.AddButton("Go on", new(Room, Space.MainButton), Skin.Amber, Icon.Play)
            .TakesBackKey()
            .At(Anchor.Top, 0, 238);
        // The captions are 140 wide, so steps of 144 leave a gap of 4 between neighbours.
        AddChoice(card, Icon.Replay, "Again", -144);
        AddChoice(card, Icon.Gear, "Settings", 0);
        AddChoice(card, Icon.Exit, "Leave", 144);
        card.SettlesIn();
        return screen.Add(new PauseGameUI { isLandscape = isWide });
    }

    private GameObject AddCard(GameObject screen)
    {
        var card = screen.AddCard(Size, Paper).At(Anchor.Middle, 0, Down);
        card.AddRosette(Sign, Seal, 108).At(Anchor.Top, 0, -56);
        return card;
    }

    private static GameObject AddPicture(GameObject screen, string path)
    {
        var card = new GameObject("card", screen).Add<Rectangle>();
        // The same size as the paper card, whatever the picture measures, so title and buttons
        // keep their places.
        card.SizeOffset = Size;
        card.At(Anchor.Middle, 0, Down);
        var picture = card.GameObject.AddPicture(default, path);
        picture.TakeOwnSize();
        // Hangs the picture by the pivot stored in its sprite. The path must lead to a sprite, or
        // there is no pivot to read here.
        picture.Rectangle.Pivot = picture.Sprite!.Pivot;
        return card.GameObject;
    }

    private void AddChoice(GameObject card, Icon icon, string english, float x)
    {
        // An icon button has no words of its own, so it is named after its caption, by which its
        // action is bound later.
        var button = card.AddIconButton(icon, Skin.Paper, 70).At(Anchor.Bottom, x, 48);
        button.GameObject.Name = english;
        card.AddText(english, new(21, Paper.Ink), 140, 0.5f).At(Anchor.Bottom, x, 9);
    }
}
