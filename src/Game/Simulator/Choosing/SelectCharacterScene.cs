/*
 * Builds the scene in which a character and then one of his songs is chosen. Build makes
 * inactive-to-the-player templates for a card and a song row, hands the card to
 * ListCharacterController and the row to CharacterDetailUI, and both copy them at run time. A
 * click on a card goes to CharacterItemUI, which asks for an advert or opens the detail popup. The
 * components get their fields here, before they are added to the scene.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Simulator;

/// <summary>Everybody in a window of his own, and behind each the songs that he can be tried out with.</summary>
public static class SelectCharacterScene
{
    public static readonly SceneDefinition Definition = new(
        SceneController.SCENE_SELECT_CHARACTER,
        Build
    );

    private const int Columns = 2;
    private const float Top = 122;
    private const float Height = 458;
    private const float Songs = 400;

    /// <summary>Of the pictures in which everybody stands.</summary>
    private static readonly Vector2 Singer = new(384, 269);

    /// <summary>The edge of paper around each window.</summary>
    private const float Edge = 14;

    private static void Build(Scene scene)
    {
        // CharacterDetailUI and the back button use LevelController.ins without a null check, so
        // one has to exist.
        LevelController.FindOrMake();
        Screens.AddCamera();
        var canvas = Screens.AddCanvas("SelectCharacter");
        canvas.AddNight();
        var screen = canvas.SafeArea().AddMiddle();
        var templates = screen.AddTemplates();
        var list = new ListCharacterController
        {
            characterConfig = scene.World.Resources.Load<CharacterConfig>("CharacterConfig")!,
            itemPrefab = AddItem(templates),
            container = screen.AddScrollingGrid(Top, Columns, Height),
        };
        screen.Add(list);
        var controller = new SelectCharacterController { listCharacterController = list };
        canvas.SafeArea().AddHeading("Character test").Clicked.Bind(controller.OnBackButtonClick);
        var entry = new CharacterTestSongUI { gameMode = GameMode.CharacterTest };
        AddDetail(canvas, templates.AddShortRow(entry).GameObject);
        new GameObject("SelectCharacterController").Add(controller);
    }

    private static GameObject AddItem(GameObject templates)
    {
        // Two cards and the gap between them fill the width: with 2 columns this is (Width + Gap)
        // / 2 - Gap, or (Width - Gap) / 2.
        var size = new Vector2((Space.Width + Space.Gap) / Columns - Space.Gap, Height);
        var card = templates.AddPressable("character", size, Skin.Paper, 48);
        // The edge is taken off on both sides, 28 in all, so the window is 430 high in a card of
        // 458.
        var window = size - new Vector2(2 * Edge);
        var light = card.GameObject.AddPiece("light", window, new Limelight(Skin.Violet));
        light.At(Anchor.Middle, 0, 2).MovesWithButton();
        var shadow = card.GameObject.AddPiece("shadow", new(150, 18), new Footing());
        shadow.At(Anchor.Middle, 0, -118).MovesWithButton();
        // Empty for now: CharacterItemUI.SetInfo puts the character's sprite into it.
        var singer = card.GameObject.AddPicture(Singer).At(Anchor.Middle, 0, 14);
        singer.GameObject.Add(
            new Swaying
            {
                growth = 0.03f,
                degrees = 2,
                height = 4,
            }
        );
        // Both signs sit in the same corner. ShowLock turns on one and turns off the other, so
        // they are not seen together.
        var item = new CharacterItemUI
        {
            icon = singer,
            iconLock = AddSign(card, Icon.Ad, Skin.Paper),
            btnDetail = AddSign(card, Icon.Play, Skin.Amber),
        };
        card.Clicked.Bind(item.OnClick);
        card.GameObject.Add(item);
        return card.GameObject;
    }

    private static GameObject AddSign(Button card, Icon icon, Skin skin) =>
        card
            .GameObject.AddPiece("sign", new(64), new RoundSign(icon, skin))
            .At(Anchor.BottomRight, 26, 28)
            .GameObject;

    /// <summary>
    /// The panel is added to the canvas and not to the layer it shows and hides. Turning the layer
    /// off therefore leaves the panel itself active, and cards can still find it through
    /// CharacterDetailUI.ins.
    /// </summary>
    private static void AddDetail(GameObject canvas, GameObject entry)
    {
        var layer = canvas.AddPopupLayer();
        var panel = new CharacterDetailUI
        {
            container = layer,
            icon = layer.AddPortrait(190).At(Anchor.Top, 0, 90),
            listSongContainer = layer.AddScrollingColumn(Songs),
            songUIPrefab = entry,
        };
        layer
            .AddIconButton(Icon.Close, Skin.Paper)
            .At(Anchor.TopRight, Space.Edge, 26)
            .Clicked.Bind(panel.Hide);
        canvas.Add(panel);
    }
}
