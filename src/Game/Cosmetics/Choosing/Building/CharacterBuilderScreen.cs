using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Cosmetics;

/// <summary>
/// A character made of the player's own pictures: above it moves, below stands everything that can be said about it.
/// </summary>
internal static class CharacterBuilderScreen
{
    private const float SheetTop = 386;
    private const float Foot = 112;
    private const int Tempo = 118;
    private const int InFront = 3000;

    public static GameObject Build(ModeSelectController controller)
    {
        var canvas = Screens.AddCanvas("Builder");
        canvas.SetActive(false);
        var screen = canvas.SafeArea();
        var builder = new CharacterBuilderView { bpm = Tempo };
        AddStage(canvas, builder);
        screen.AddHeading("My own singer", 400).Clicked.Bind(() => Leave(controller));
        var onStage = screen.AddMiddle();
        AddMoves(onStage, builder);
        AddFaces(onStage, builder);
        screen
            .AddPiece("sheet", default, new Sheet(Skin.Night, 54), holdsPresses: true)
            .Rectangle.Fill(new(-12, -30, -12, SheetTop));
        var onSheet = screen.AddMiddle();
        AddFile(onSheet, builder);
        AddRecord(onSheet, builder);
        AddFoot(screen, builder);
        builder.sampleData = canvas.World.Resources.Load<TextAsset>("characters/sample");
        canvas.Add(builder);
        return canvas;
    }

    /// <summary>Back to the list in which the new character stands.</summary>
    private static void Leave(ModeSelectController controller)
    {
        LevelController.ins?.AskFor("CustomCharacter");
        controller.OnClickLooks();
    }

    private static void AddStage(GameObject canvas, CharacterBuilderView builder)
    {
        var stage = LiveStage.Add(canvas, "garden", 3.66f, 3.6f);
        stage.GameObject.SiblingIndex = 0;
        var window = stage.Transform.Rectangle!;
        window.Size = new(0, SheetTop + 60);
        stage.Across(Anchor.Top, 0, 0);
        var floor = new GameObject("floor", stage.stage);
        floor.Transform.LocalPosition = new(0, 2.68f);
        builder.tFloor = floor.Transform;
        builder.character = canvas
            .World.Resources.Load<Template>("Prefabs/bf-gif-prefab")!
            .Copy(stage.stage)
            .Get<CharacterGif>();
        builder.character!.SetSortingOrder(InFront);
    }

    /// <summary>Steps through the poses.</summary>
    private static void AddMoves(GameObject screen, CharacterBuilderView builder)
    {
        screen
            .AddIconButton(Icon.Back, Skin.Paper, 52)
            .At(Anchor.TopLeft, Space.Edge, 222)
            .Clicked.Bind(builder.OnLeftButtonClick);
        screen
            .AddIconButton(Icon.Forward, Skin.Paper, 52)
            .At(Anchor.TopRight, Space.Edge, 222)
            .Clicked.Bind(builder.OnRightButtonClick);
        var pose = screen.AddBadge("", Skin.Night);
        pose.GameObject.Parent!.At(Anchor.Top, 0, SheetTop - 46);
        builder.statusText = pose;
        var hint = screen.AddBadge("Out of your own moving pictures", Skin.Night);
        builder.gHint = hint.GameObject.Parent!.At(Anchor.Top, 0, 200);
    }

    /// <summary>As they stand at the health bar, before its colour.</summary>
    private static void AddFaces(GameObject screen, CharacterBuilderView builder)
    {
        const float face = 66;
        const float bottom = SheetTop - 10;
        builder.imgHealthBarColor = screen
            .AddPiece("colour", new(3 * face - 20, 22), new Strip(Skin.Paper))
            .At(Anchor.TopLeft, Space.Edge + 6, bottom - face / 2 - 11);
        builder.imgIcon = AddFace(0);
        builder.imgIconDie = AddFace(2);
        builder.imgIconFull = AddFace(1);

        Image AddFace(int place) =>
            screen
                .AddPicture(new(face))
                .At(Anchor.TopLeft, Space.Edge - 4 + place * (face - 4), bottom - face);
    }

    private static void AddFile(GameObject screen, CharacterBuilderView builder)
    {
        const float button = 122;
        var card = screen.AddCard(new(Space.Width, 86)).At(Anchor.Top, 0, SheetTop + 16);
        builder.inputFieldId = card.AddField("Id", 286).At(Anchor.Left, Space.Inset);
        card.AddButton("Load", new(button, Space.Button), Skin.Paper)
            .At(Anchor.Right, Space.Inset + button + 12)
            .Clicked.Bind(builder.OnLoadButtonClick);
        card.AddButton("Save", new(button, Space.Button), Skin.Paper)
            .At(Anchor.Right, Space.Inset)
            .Clicked.Bind(builder.OnSaveButtonClick);
    }

    /// <summary>The form, and beside it the same as text.</summary>
    private static void AddRecord(GameObject screen, CharacterBuilderView builder)
    {
        const float top = SheetTop + 186;
        var form = screen.AddScrollingColumn(top, Foot + 10);
        builder.transformInputFieldHolder = form;
        var text = screen.AddScrollingColumn(top, Foot + 10);
        text.Parent!.SetActive(false);
        var card = text.AddCard(new(Space.Width, 0));
        card.Transform.Rectangle!.FitHeight = true;
        card.Add(
            new Column
            {
                Padding = new(Space.Inset),
                Spacing = new(0, 12),
                FillAcross = true,
            }
        );
        card.AddButton("Update", new(0, Space.Button), Skin.Paper)
            .Clicked.Bind(builder.OnUpdateButtonClick);
        builder.inputFieldData = card.AddTextArea("", Space.Width - 2 * Space.Inset, 260);
        var tabs = screen.AddTabs(Space.Width, "Form", "Text").At(Anchor.Top, 0, SheetTop + 114);
        tabs.Changed.Bind(Open);

        void Open(int tab)
        {
            if (tab == 0 && !builder.TryTakeText())
            {
                // The text stays where it can be mended.
                tabs.Chosen = 1;
                return;
            }
            if (tab == 0)
                builder.LoadListCharacterDataIntoTextField();
            else
                builder.CharacterDataToJson();
            form.Parent!.SetActive(tab == 0);
            text.Parent!.SetActive(tab == 1);
        }
    }

    /// <summary>In whose place it stands, and the way to let it.</summary>
    private static void AddFoot(GameObject screen, CharacterBuilderView builder)
    {
        var shelf = screen.AddPiece("foot", default, new Shelf(), holdsPresses: true);
        shelf.Rectangle.SizeOffset = new(0, Foot);
        shelf.Across(Anchor.Bottom, -12, -12);
        var foot = screen.AddMiddle();
        foot.AddIconButton(Icon.Bin, Skin.Berry, 62)
            .At(Anchor.BottomLeft, Space.Edge, 26)
            .Clicked.Bind(builder.OnRemoveButtonClick);
        foot.AddIconButton(Icon.Undo, Skin.Paper, 62)
            .At(Anchor.BottomLeft, Space.Edge + 74, 26)
            .Clicked.Bind(builder.ResetCharacter);
        var role = foot.AddRoleButton(62).At(Anchor.BottomRight, Space.Edge + 292, 26);
        role.Clicked.Bind(builder.OnSwitchCharacterType);
        builder.spritesIcon = RoleButton.SignsOf(role);
        foot.AddButton("Use", new(280, 64), Skin.Amber)
            .At(Anchor.BottomRight, Space.Edge, 25)
            .Clicked.Bind(builder.UseThisCharacter);
    }
}
