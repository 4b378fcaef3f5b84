/*
 * Pairs each list with the place where its chosen thing is shown, and lets Wardrobe lay the list
 * out as a grid or a strip. Singers get a dancing place on the stage, OnStage makes a place in
 * front of it, and OnScreen makes a window inside the list's own panel. The other methods build on
 * these and add what only their list needs; songs get no place here. The place is set before
 * Wardrobe gets the list, except in OnScreen, where the panel has to exist first.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Makes the list of each kind, and the place where its things are looked at.</summary>
internal sealed class LookLists(GameObject panels, StageFraming framing)
{
    /// <summary>Where singers stand, and how large they are there.</summary>
    private static readonly Vector2 Foot = new(0, 2.6f);
    private const float SingerSize = 1.2f;

    /// <summary>How far the hit line is above the sheet, as large as in a song.</summary>
    public const float Line = 1.15f;

    /// <summary>The same for what stands in the middle of the stage.</summary>
    public const float Middle = 4;

    public LiveStage Stage => framing.stage;

    public CharacterResourceCollectionController MakeSingers(string role, string collection) =>
        MakeSingers(
            new CharacterResourceCollectionController
            {
                collectionResourcePath = collection,
                selectId = role,
            }
        );

    /// <summary>
    /// Generic so that MakeOwn gets its own controller type back and can fill the fields that only
    /// this type has.
    /// </summary>
    private T MakeSingers<T>(T list)
        where T : CharacterResourceCollectionController
    {
        list.tCharacterShow = AddSingerPlace("singers");
        var made = Wardrobe.AddGrid(panels, list);
        made.GameObject.AddSingerSigns(made);
        return made;
    }

    /// <summary>Whoever stands there dances.</summary>
    public GameObject AddSingerPlace(string name)
    {
        // LooksScreen makes its guest here too, so the guest stands on the same spot and in the
        // same size as a chosen singer.
        var place = new GameObject(name, framing.stage.stage);
        place.Transform.LocalPosition = Foot;
        place.Transform.LocalScale = new(SingerSize);
        place.Add(new Rehearsal());
        // The place is made known to the stage's beat, whose tempo LooksScreen sets.
        framing.stage.beat.Add(place);
        return place;
    }

    public CustomCharacterListController MakeOwn()
    {
        var list = MakeSingers(new CustomCharacterListController());
        var role = list.GameObject.AddRoleButton(54);
        role.At(Anchor.TopRight, Space.Edge, Wardrobe.HighSheet - 76)
            .Clicked.Bind(list.OnSwitchCharacterType);
        list.spritesIcon = RoleButton.SignsOf(role);
        // Without the builder the list is done here: it can switch roles, but gButtonChange and
        // gNobody are not set, so code that uses them must expect that.
        if (GameConfig.CHARACTER_BUILDER_ENABLE <= 0)
            return list;
        list.GameObject.AddIconButton(Icon.Plus, Skin.Amber, 54)
            .At(Anchor.TopLeft, Space.Edge, Wardrobe.HighSheet - 76)
            .Clicked.Bind(Build);
        var change = list.GameObject.AddIconButton(Icon.Edit, Skin.Paper, 54);
        // 66 is the width of the plus button, 54, and a gap of 12.
        change.At(Anchor.TopLeft, Space.Edge + 66, Wardrobe.HighSheet - 76);
        // The singer is looked up at the click, not now. With none chosen, null is passed on and
        // the builder opens as it does from Build.
        change.Clicked.Bind(() => CharacterBuilderScreen.Open(list.current?.gifCharacterData));
        list.gButtonChange = change.GameObject;
        list.gNobody = AddInvitation(list.GameObject);
        return list;
    }

    /// <summary>Stands where the list is, as long as nobody is in it.</summary>
    private static GameObject AddInvitation(GameObject panel)
    {
        var invitation = new GameObject("invitation", panel);
        invitation.Add<Engine.Interface.Rectangle>().Fill(new(0, 0, 0, Wardrobe.HighSheet + 200));
        invitation
            .AddText("Out of a picture of your own", TextStyle.Caption, Space.Width, 0.5f)
            .At(Anchor.Middle, 0, 86);
        invitation
            .AddButton("Build a singer", new(340, 70), Skin.Amber, Icon.Plus)
            .At(Anchor.Middle, 0, 20)
            .Clicked.Bind(Build);
        return invitation;
    }

    private static void Build() => CharacterBuilderScreen.Open(known: null);

    public T MakeSongs<T>(T list)
        where T : SongListController => Wardrobe.AddGrid(panels, list, "Song or singer");

    public ListNoteSelect MakeNotes()
    {
        // OnStage has to come first: it puts the StripOrGrid on the panel, and NoteColours.Add
        // fetches that without a check for null.
        var list = OnStage(new ListNoteSelect(), Line);
        NoteColours.Add(list.GameObject, list);
        return list;
    }

    public TouchEffectListController MakeTouch()
    {
        var list = OnStage(new TouchEffectListController(), Line);
        LaneTargets.Add(list.tCharacterShow!);
        return list;
    }

    /// <summary>For what a song has on its lanes.</summary>
    /// <param name="height">Above the sheet.</param>
    public T OnStage<T>(T list, float height)
        where T : CharacterSelect
    {
        // Named after the list's own class, so that the places under front can be told apart.
        list.tCharacterShow = new GameObject(list.GetType().Name, framing.front);
        list.tCharacterShow.Transform.LocalPosition = new(0, height);
        var made = Wardrobe.AddStrip(panels, list);
        var panel = made.GameObject;
        // The strip made by Wardrobe is kept as one view, and a row template with several columns
        // is made as the other. The sheet is found by its name, so Wardrobe has to keep calling it
        // "sheet".
        panel.Add(
            new StripOrGrid
            {
                list = made,
                framing = framing,
                sheet = panel.Find("sheet")!.Transform.Rectangle!,
                one = made.cellView!,
                many = panel.AddTemplates().AddLookRow(StripOrGrid.Columns, areStages: false),
            }
        );
        return made;
    }

    /// <summary>For what a song has on its screen.</summary>
    public T OnScreen<T>(T list)
        where T : CharacterSelect
    {
        // The strip comes first because the window is a child of the panel that it makes.
        var made = Wardrobe.AddStrip(panels, list);
        var window = new GameObject("window", made.GameObject);
        window.Add<Engine.Interface.Rectangle>().Fill(new(0, Wardrobe.LowSheet, 0, 0));
        // First among the panel's children, so that the strip's own pieces come after the window
        // and lie over it.
        window.SiblingIndex = 0;
        (made.tCharacterShow, made.isResetPosition) = (window, false);
        return made;
    }
}
