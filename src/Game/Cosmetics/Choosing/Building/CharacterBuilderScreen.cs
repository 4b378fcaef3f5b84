/*
 * Builds the canvas on which a player makes a singer, and ties its buttons to one
 * CharacterBuilderView, which holds the record. Open has the menu controller run Build, then finds
 * the view in the world and hands it a new record or the known one. Inside Build the helpers fill
 * the view's public fields in a fixed order: stage, pose buttons, faces, then pages, since later
 * ones read what earlier ones set. From then on BuilderPages decides in each frame which parts are
 * seen.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Cosmetics;

/// <summary>
/// A character made of the player's own pictures: above it moves, below stands what most want to choose, and under "More"
/// everything that can be said about it.
/// </summary>
internal static class CharacterBuilderScreen
{
    /// <summary>
    /// The upper edge of the sheet, measured from the top. The stage, faces, pose buttons and pages
    /// are placed from it, so a change moves them together.
    /// </summary>
    private const float SheetTop = 386;

    /// <summary>Where the stage is beside the screen: what is left above the sheet, for the heading and the poses.</summary>
    private const float HeadRoom = 180;
    /// <summary>
    /// Comes to 500. The name card runs from 402 to 488, so 12 are left between it and the page.
    /// </summary>
    private const float PageTop = SheetTop + 114;
    /// <summary>
    /// Height of the shelf with the buttons. The scrolling columns end at Foot + 10, so that their
    /// last card stays clear of it.
    /// </summary>
    private const float Foot = 112;
    private const int Tempo = 118;
    /// <summary>
    /// Sorting order for the character on the small stage.
    /// </summary>
    private const int InFront = 3000;

    /// <param name="known">Whom the player built before; none for somebody new.</param>
    public static void Open(CharacterGifData? known)
    {
        // Without a menu there is nothing to open the screen in, and the call does nothing.
        if (MenuController.ins is not { } controller)
            return;
        // Has to come before the search below: the view exists only once Build has run.
        controller.OpenScreen(Build);
        var builder = World.Current.FindFirst<CharacterBuilderView>()!;
        // Both ways set hasBegun, which keeps the view's first frame from loading the singer in
        // use over this one.
        if (known == null)
            builder.Begin();
        else
            builder.Change(known);
    }

    /// <summary>
    /// Puts the screen together and returns it still inactive; switching it on is left to the
    /// caller.
    /// </summary>
    private static GameObject Build(MenuController controller)
    {
        var canvas = Screens.AddCanvas("Builder");
        canvas.SetActive(false);
        var screen = canvas.SafeArea();
        // Made here but added to the canvas only near the end, so that the helpers can fill its
        // fields before it wakes and looks for its character.
        var builder = new CharacterBuilderView { bpm = Tempo };
        AddStage(canvas, builder);
        var back = screen.AddHeading("My own singer", 400);
        var below = new GameObject("below", screen);
        below.Add<Rectangle>().Fill();
        // 386 - 180 gives a room of 206.
        below.Add(new GrowsBeside { room = SheetTop - HeadRoom });
        var onStage = below.AddMiddle();
        AddMoves(onStage, builder);
        AddFaces(onStage, builder);
        // The negative insets let the sheet reach 12 past both sides and 30 past the bottom, so
        // its edges there are out of sight.
        below
            .AddPiece("sheet", default, new Sheet(Skin.Night, 54), holdsPresses: true)
            .Rectangle.Fill(new(-12, -30, -12, SheetTop));
        // Needs AddMoves to have run, because the pages take the badge around statusText as their
        // pose.
        var pages = AddPages(below.AddMiddle(), builder, screen, () => Leave(controller));
        // One press goes back one step: it closes "More" if that is open, and only otherwise asks
        // to leave.
        back.Clicked.Bind(() =>
        {
            if (!pages.CloseMore())
                builder.AskToLeave(() => Leave(controller));
        });
        // Must be set before Open calls Begin, which copies its first record out of this text.
        // Without it a new singer starts from an empty record.
        builder.sampleData = canvas.World.Resources.Load<TextAsset>("characters/sample");
        canvas.Add(builder);
        canvas.Add(pages);
        return canvas;
    }

    /// <summary>Back to the list in which the new character stands.</summary>
    private static void Leave(MenuController controller)
    {
        // The wish is left before the looks are opened. Without a level controller the looks open
        // all the same.
        LevelController.ins?.Wish.AskFor("CustomCharacter");
        controller.OnClickLooks();
    }

    /// <summary>
    /// Sets tFloor and character on the view. Record lives on that character, so nearly everything
    /// else in the view depends on this step.
    /// </summary>
    private static void AddStage(GameObject canvas, CharacterBuilderView builder)
    {
        var stage = LiveStage.Add(canvas, "garden", 3.66f, 3.6f);
        // First among its siblings, so that the heading and the sheet are drawn over it.
        stage.GameObject.SiblingIndex = 0;
        var window = stage.Transform.Rectangle!;
        // 386 + 60 = 446 high, so the stage runs on 60 behind the upper edge of the sheet and
        // leaves no gap there. The width of 0 is stretched by Across.
        window.Size = new(0, SheetTop + 60);
        stage.Across(Anchor.Top, 0, 0);
        stage.GameObject.Add(new OnlyWithoutLarge { stage = stage });
        canvas.Add(new SeenBeside { topic = () => new(null) { Own = stage } });
        var floor = new GameObject("floor", stage.stage);
        // Placed within the stage; the view later reads the world position from it and puts the
        // character there once the pictures have loaded.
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
        const float button = 50;
        const float top = SheetTop - 64;
        var back = screen.AddIconButton(Icon.Back, Skin.Paper, button);
        // The button's width and a gap of 10 further in than its neighbour, which stands at the
        // edge.
        back.At(Anchor.TopRight, Space.Edge + button + 10, top)
            .Clicked.Bind(builder.OnLeftButtonClick);
        var onward = screen.AddIconButton(Icon.Forward, Skin.Paper, button);
        onward.At(Anchor.TopRight, Space.Edge, top).Clicked.Bind(builder.OnRightButtonClick);
        builder.statusText = screen.AddBadge("", Skin.Night);
        // The label sits inside its badge, so it is the parent that is placed, and that
        // BuilderPages shows and hides.
        builder.statusText.GameObject.Parent!.At(Anchor.TopRight, Space.Edge, top - 42);
        // Starts the list afresh. AddFaces appends to it, so it has to run after this or its
        // colour strip would be dropped from the list.
        builder.gMoves = [back.GameObject, onward.GameObject];
        // The counterpart of gMoves: the view shows this hint only while the record has no
        // pictures.
        var hint = screen.AddBadge("Out of a picture of your own", Skin.Night);
        builder.gHint = hint.GameObject.Parent!.At(Anchor.Top, 0, SheetTop - 56);
    }

    /// <summary>As they stand at the health bar, before its colour.</summary>
    private static void AddFaces(GameObject screen, CharacterBuilderView builder)
    {
        const float face = 66;
        const float bottom = SheetTop - 10;
        // 3 * 66 - 20 = 178 wide and 22 high. Half a face and half its own height above the faces'
        // lower edge centre it on them. It is added first, so the faces lie over it.
        builder.imgHealthBarColor = screen
            .AddPiece("colour", new(3 * face - 20, 22), new Strip(Skin.Paper))
            .At(Anchor.TopLeft, Space.Edge + 6, bottom - face / 2 - 11);
        builder.gMoves = [.. builder.gMoves, builder.imgHealthBarColor.GameObject];
        // The places count from the left: the usual face, the winning one, then the losing one.
        builder.imgIcon = AddFace(0);
        builder.imgIconDie = AddFace(2);
        builder.imgIconFull = AddFace(1);

        // Each place is 62 further on for a face of 66, so neighbours overlap by 4.
        Image AddFace(int place) =>
            screen
                .AddPicture(new(face))
                .At(Anchor.TopLeft, Space.Edge - 4 + place * (face - 4), bottom - face);
    }

    private static BuilderPages AddPages(
        GameObject sheet,
        CharacterBuilderView builder,
        GameObject screen,
        Action leave
    )
    {
        // Declared ahead of its value because OpenMore below is handed out while the pages are
        // still being made. It is called only on a press, when the value is there.
        BuilderPages? pages = null;
        // The beginning is put at the same height. They don't collide, since BuilderPages shows
        // the name exactly when the beginning is hidden.
        var card = sheet.AddCard(new(Space.Width, 86)).At(Anchor.Top, 0, SheetTop + 16);
        var button = new Vector2(196, Space.Button);
        card.AddText("Name", new(20, Palette.Ink), 74).At(Anchor.Left, Space.Inset);
        builder.inputFieldId = card.AddField("Name", 256).At(Anchor.Left, Space.Inset + 84);
        var another = card.AddButton("Picture", button, Skin.Paper, Icon.Picture);
        another.At(Anchor.Right, Space.Inset).Clicked.Bind(builder.ChoosePicture);
        // Takes the same place as "Picture"; BuilderPages shows this one while "More" is open and
        // the other while it is closed.
        var load = card.AddButton("Load", button, Skin.Paper);
        load.At(Anchor.Right, Space.Inset).Clicked.Bind(builder.OnLoadButtonClick);
        var foot = AddFoot(screen);
        var remove = foot.AddIconButton(Icon.Bin, Skin.Berry, 62);
        // Leaves the screen only after the player has confirmed and the singer is removed.
        remove.At(Anchor.BottomLeft, Space.Edge, 26).Clicked.Bind(() => builder.AskToRemove(leave));
        // The offset of 254 is the width of "Use", 240, and a gap of 14.
        foot.AddButton("Save", new(200, 64), Skin.Paper)
            .At(Anchor.BottomRight, Space.Edge + 254, 25)
            .Clicked.Bind(builder.KeepAndTell);
        foot.AddButton("Use", new(240, 64), Skin.Amber)
            .At(Anchor.BottomRight, Space.Edge, 25)
            .Clicked.Bind(builder.KeepAndUse);
        // forKeeping needs both the buttons' holder and the shelf behind them, found by its name
        // "foot": they are siblings, so hiding one would leave the other.
        pages = new BuilderPages
        {
            builder = builder,
            beginning = BuilderBeginning.Add(sheet, builder, SheetTop + 16, OpenMore),
            basics = AddBasics(sheet, builder, OpenMore),
            more = AddMore(sheet, builder),
            name = card,
            another = another.GameObject,
            load = load.GameObject,
            pose = builder.statusText!.GameObject.Parent!,
            forKeeping = [foot, screen.Find("foot")!],
            remove = remove.GameObject,
        };
        return pages;

        void OpenMore() => pages!.OpenMore();
    }

    /// <summary>The two colours that everybody sees in a song.</summary>
    private static GameObject AddBasics(
        GameObject sheet,
        CharacterBuilderView builder,
        Action openMore
    )
    {
        var page = sheet.AddScrollingColumn(PageTop, Foot + 10);
        var card = page.AddBuilderCard();
        // The colour is read through builder.Record at each call and not held, because the record
        // is replaced when another singer is taken. Paint also renews the text and the pictures.
        BuilderColours.AddColours(
            card,
            "At the health bar",
            () => builder.Record.healthbar_colors,
            colour => builder.Paint(record => record.healthbar_colors = colour)
        );
        BuilderColours.AddColours(
            card,
            "When a note is missed",
            () => builder.Record.miss_colors,
            colour => builder.Paint(record => record.miss_colors = colour)
        );
        page.AddButton("More", new(0, Space.Button), Skin.Paper).Clicked.Bind(openMore);
        // The column lies inside its scrolling part; the outer object is the one to show or hide.
        return page.Parent!;
    }

    /// <summary>The form, beside it the same as text, and in whose place he stands.</summary>
    private static GameObject AddMore(GameObject sheet, CharacterBuilderView builder)
    {
        const float top = PageTop + 72;
        var page = new GameObject("more", sheet);
        page.Add<Rectangle>().Fill();
        var form = page.AddScrollingColumn(top, Foot + 10);
        AddRoles(form, builder);
        // The view destroys all children of this holder whenever it fills the form. The role card
        // therefore stands beside it in the column, not in it.
        var fields = new GameObject("fields", form);
        fields.Add(new Column { Spacing = new(0, Space.Gap), FillAcross = true });
        fields.Transform.Rectangle!.FitHeight = true;
        builder.transformInputFieldHolder = fields;
        var text = page.AddScrollingColumn(top, Foot + 10);
        // Matches the form being open at first. The view tells by what is active which of the two
        // it should read.
        text.Parent!.SetActive(false);
        var card = text.AddBuilderCard();
        card.AddButton("Update", new(0, Space.Button), Skin.Paper)
            .Clicked.Bind(builder.OnUpdateButtonClick);
        builder.inputFieldData = card.AddTextArea("", Space.Width - 2 * Space.Inset, 260);
        var tabs = page.AddTabs(Space.Width, "Form", "Text").At(Anchor.Top, 0, PageTop);
        tabs.Changed.Bind(Open);
        return page;

        void Open(int tab)
        {
            // Runs while the text is still the active part, since TryTakeText reads the text only
            // then.
            if (tab == 0 && !builder.TryTakeText())
            {
                // The text stays where it can be mended.
                tabs.Chosen = 1;
                return;
            }
            // The form is built anew because its old fields still write into the record from
            // before the text was read. The other way, the text is written from what the form
            // changed.
            if (tab == 0)
                builder.LoadListCharacterDataIntoTextField();
            else
                builder.CharacterDataToJson();
            // Switched last, after the part that was open has been read.
            form.Parent!.SetActive(tab == 0);
            text.Parent!.SetActive(tab == 1);
        }
    }

    /// <summary>In whose place he stands, and the way to let all of them go.</summary>
    private static void AddRoles(GameObject form, CharacterBuilderView builder)
    {
        var card = form.AddBuilderCard();
        var line = new GameObject("role", card);
        line.Add<Rectangle>().SizeOffset = new(0, 54);
        line.AddText("Stands in for", new(20, Palette.Ink), 190).At(Anchor.Left);
        var role = line.AddRoleButton(54).At(Anchor.Left, 204);
        // Moves to the next role and, if a singer is stored for it, loads him in place of the one
        // being edited.
        role.Clicked.Bind(builder.OnSwitchCharacterType);
        builder.spritesIcon = RoleButton.SignsOf(role);
        builder.roleText = line.AddLabel("", TextStyle.Name, 260).At(Anchor.Left, 274);
        // Clears the singers in use for the roles; the record on the screen stays as it is.
        card.AddButton("As the song has it", new(0, Space.Button), Skin.Paper, Icon.Undo)
            .Clicked.Bind(builder.ResetCharacter);
    }

    /// <summary>
    /// Returns the layer for the buttons, not the shelf, which is added first and so lies behind
    /// them.
    /// </summary>
    private static GameObject AddFoot(GameObject screen)
    {
        var shelf = screen.AddPiece("foot", default, new Shelf(), holdsPresses: true);
        shelf.Rectangle.SizeOffset = new(0, Foot);
        shelf.Across(Anchor.Bottom, -12, -12);
        return screen.AddMiddle();
    }

    /// <summary>As high as what stands on it.</summary>
    public static GameObject AddBuilderCard(this GameObject page)
    {
        // The height of 0 is only a start: FitHeight takes it from the column's content.
        var card = page.AddCard(new(Space.Width, 0));
        card.Transform.Rectangle!.FitHeight = true;
        card.Add(
            new Column
            {
                Padding = new(Space.Inset),
                Spacing = new(0, 12),
                FillAcross = true,
            }
        );
        return card;
    }

    /// <summary>A line of text that gives way in longer languages.</summary>
    public static void AddLine(this GameObject card, TextStyle style, string english) =>
        card.AddText(english, style, Space.Width - 2 * Space.Inset);
}

/// <summary>The small stage above the sheet needs no picture of its own while the same one is seen beside the screen.</summary>
internal sealed class OnlyWithoutLarge : Component
{
    public required LiveStage stage;

    /// <summary>
    /// Checked in each late frame, so the small camera comes back as soon as the room beside the
    /// screen is gone.
    /// </summary>
    protected override void OnLateFrame() => stage.camera.IsEnabled = !StageBeside.HasRoom(World);
}
