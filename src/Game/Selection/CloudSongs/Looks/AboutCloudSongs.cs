/*
 * Builds the page that explains shared songs: a stage picture with dancers above a card of text.
 * Whether a website address is configured decides the wording, the height of the card and whether
 * there is a button that opens it. The page is returned hidden, for the controller to keep.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Selection;

/// <summary>What shared songs are, and where one can build some.</summary>
internal static class AboutCloudSongs
{
    public const string Singers = "twins";

    /// <summary>Up to the card, above the way to the other screens.</summary>
    private const float Foot = Navigation.Height + 40;
    /// <summary>
    /// Width of the texts and the button, which leaves 100 of the full width for margins.
    /// </summary>
    private const float Room = Space.Width - 100;

    public static GameObject Add(GameObject screen, AboutCloudSongsController controller, float top)
    {
        bool hasWebsite = GameConfig.CLOUD_SONG_STORE_URL != "";
        // The extra 100 make room for the button, which is 64 high and stands 26 above the card's
        // lower edge.
        float cardHeight = hasWebsite ? 250 : 150;
        var about = new GameObject("about", screen);
        about.Add<Rectangle>().Fill();
        var stage = about.AddFramed(default, "pictures/weeks/depot");
        // The picture lies in a window within a frame. The dancers go into the window; the frame,
        // its parent, is what gets placed on the screen.
        var window = stage.Covering().GameObject.Parent!;
        // The lower edge follows the card: its foot, its height and one gap. A lower card thus
        // leaves a taller picture.
        window.Parent!.Transform.Rectangle!.Fill(
            new(Space.Edge, Foot + cardHeight + Space.Gap, Space.Edge, top)
        );
        window.AddDancerOnStage(Singers, 1.6f).At(Anchor.Bottom, 0, 66);
        var card = about.AddCard(new(0, cardHeight));
        card.Across(Anchor.Bottom, Space.Edge, Space.Edge, Foot);
        card.AddText("Songs by players", TextStyle.Subject, Room, 0.5f).At(Anchor.Top, 0, 26);
        card.AddParagraph(
                hasWebsite
                    ? "Build a song with your own stage and singers, and send it up to everybody."
                    : "Whoever runs the server puts them here.",
                new(21, Palette.Quiet),
                Room
            )
            .At(Anchor.Top, 0, 84);
        if (hasWebsite)
            card.AddButton("Open the website", new(Room, 64), Skin.Amber, Icon.Globe)
                .At(Anchor.Bottom, 0, 26)
                .Clicked.Bind(controller.GoToWebsite);
        about.SetActive(false);
        return about;
    }
}
