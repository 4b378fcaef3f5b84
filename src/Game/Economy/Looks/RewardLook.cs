/*
 * Builds the popup for something won, as two templates that differ only in path and picture size.
 * Build makes the canvas and a shut layer, and Add fills it: light and thing in one object, words
 * and answers in another, so that WonBeside can move the first to the stage beside the screen. Add
 * also hands the parts to the RewardReceivedPopup, whose Show fills them in and opens the layer.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Economy;

/// <summary>Something won: it leaps into the light, with its name and number below, and paper falls.</summary>
internal static class RewardLook
{
    private const float Words = 560;
    private const float ButtonHeight = 70;

    /// <summary>A screen that lies on its side has less room above and below.</summary>
    public static void Define(World world)
    {
        Templates.Define(world, RewardReceivedPopup.Path, root => Build(root, 400));
        Templates.Define(world, RewardReceivedPopup.LandscapePath, root => Build(root, 270));
    }

    /// <param name="picture">How large the thing is.</param>
    private static void Build(GameObject root, float picture)
    {
        root.BecomeCanvas(EconomyTemplates.RewardOrder);
        root.Add<KeepsItsSize>();
        var layer = root.AddClosedLayer();
        layer.Get<Image>()!.color = Palette.Night0.Opacity(0.86f);
        layer.SetActive(false);
        // The popup sits on the root, outside the layer that it switches on and off, so shutting
        // the layer does not switch off the popup too.
        root.Add(Add(layer, picture));
    }

    /// <param name="layer">Opens with the news.</param>
    public static RewardReceivedPopup Add(GameObject layer, float picture)
    {
        var popup = new RewardReceivedPopup { content = layer };
        // The glance is given Hide. A tap on the layer, OK and a click on the stage beside all end
        // it; the use button goes past it, since Use calls Hide itself.
        var glance = Glance.Add(layer, popup.Hide);
        layer.Add<Button>().TakesBackKey().Clicked.Bind(glance.End);
        // The middle of the thing and of its words together.
        float up = picture * 0.4f;
        var dusk = new GameObject("dusk", layer).Add<Image>();
        dusk.Rectangle.Fill();
        dusk.color = Palette.Night0.Opacity(WonBeside.Night);
        var show = new GameObject("show", layer);
        show.Add<Rectangle>().Fill();
        AddLight(show, picture, up);
        Confetti.Add(show);
        AddThing(show, popup, picture, up);
        var words = new GameObject("words", layer);
        words.Add(new Column { Spacing = new(0, 4), Align = new(0.5f) });
        var place = words.Transform.Rectangle!;
        // Leaves a gap of 6 under the thing: a picture of 400 has up = 160, so the words begin at
        // 160 - 200 - 6 = -46; one of 270 gives 108 - 135 - 6 = -33.
        float below = up - picture / 2 - 6;
        place.Place(Anchor.Middle, new(0, below), new(Words, 0));
        // Held by its top edge, the column grows downwards with its texts and not up into the
        // thing.
        place.Pivot = Anchor.Top;
        place.FitHeight = true;
        popup.numText = words.AddLabel("", TextStyle.Title with { Size = 76 }, Words, 0.5f);
        popup.nameText = words.AddLabel("", TextStyle.Title with { Size = 54 }, Words, 0.5f);
        popup.rewardText = words.AddParagraph("", TextStyle.Title with { Size = 32 }, Words);
        popup.guideText = words.AddParagraph("", TextStyle.OnGlow with { Size = 23 }, Words);
        AddAnswers(words, popup, glance);
        // It needs below as well, to put the words back there when the window no longer has a
        // place beside.
        layer.Add(
            new WonBeside
            {
                show = show,
                dusk = dusk.GameObject,
                words = place,
                glance = glance,
                up = up,
                below = below,
            }
        );
        // A child of the layer and not of show, so it stays on the screen when show moves beside
        // it.
        popup.toCome = new GameObject("to come", layer);
        popup.toCome.Add(new Row { Spacing = new(10, 0), Align = new(0.5f) });
        popup.toCome.Transform.Rectangle!.Place(Anchor.Top, new(0, -64), new(Words, 70));
        return popup;
    }

    /// <param name="picture">How large the thing is that stands in it.</param>
    /// <param name="up">From the middle of the screen.</param>
    public static void AddLight(GameObject layer, float picture, float up) =>
        Radiance.Add(layer, picture * 2.9f, picture * 2, up);

    private static void AddThing(GameObject layer, RewardReceivedPopup popup, float size, float up)
    {
        var place = new GameObject("won", layer);
        place.Add<Rectangle>().Place(Anchor.Middle, new(0, up), new(size));
        place.Add<Leap>();
        var thing = new GameObject("thing", place);
        thing.Add<Rectangle>().Fill();
        thing.Add(
            new Swaying
            {
                height = 6,
                degrees = 4,
                growth = 0.04f,
            }
        );
        // The picture and all that can replace it share one middle; ShowPicture chooses for each
        // entry what is seen.
        popup.rewardIcon = thing.AddPicture(new(size * 0.72f)).At(Anchor.Middle);
        popup.container = popup.rewardIcon.GameObject;
        popup.stage = new GameObject("stage", thing);
        popup.stage.Add<Rectangle>().Fill();
        // The popup scales heap and singer by this: 400 gives 400 / 135, about 2.96, and 400 / 200
        // = 2.
        popup.thingSize = size;
        popup.heap = thing.AddPiece("heap", new(size, size * 0.7f), null).At(Anchor.Middle);
        popup.cover = thing.AddPicture(new(size * 0.72f)).At(Anchor.Middle);
        popup.gift = thing.AddRosette(Icon.Gift, Skin.Berry, size * 0.6f).At(Anchor.Middle);
    }

    private static void AddAnswers(GameObject words, RewardReceivedPopup popup, Glance glance)
    {
        var answers = new GameObject("answers", words);
        answers.Add(new Row { Spacing = new(Space.Gap, 0), Align = new(0.5f) });
        answers.Transform.Rectangle!.SizeOffset = new(Words, ButtonHeight + 30);
        var size = new Vector2(220, ButtonHeight);
        // Show hides this button where no look was won, and otherwise writes the look's own word
        // over this one.
        var use = answers.AddButton("Wear", size, Skin.Paper);
        use.Clicked.Bind(popup.Use);
        popup.useButton = use.GameObject;
        // Build shuts the layer before it is filled, so the label has to be sought among inactive
        // objects too.
        popup.useText = use.GameObject.InChildren<Label>(includeInactive: true);
        answers.AddButton("OK", size, Skin.Amber).Clicked.Bind(glance.End);
    }
}
