/*
 * Puts the news poster together. Add makes the poster, gives it a stage, a sign, words and dots,
 * and hands these to one LocalAdsBannerItemController, which answers the presses. AddPaging needs
 * that view to exist already, because it stores both paging buttons in it and binds them to its
 * methods. A LocalAdsBannerController on an object of its own gets the same view last.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Content;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>On the menu: the live events and other news, which take turns.</summary>
internal static class NewsPoster
{
    /// <summary>Invites to the event that is played week by week.</summary>
    public const string Singer = "posy";

    /// <summary>For news with a picture of their own, in place of a host.</summary>
    private const float Sign = 130;

    public static void Add(GameObject posters, float width, BPMTick beat)
    {
        var poster = posters.AddPoster(new(width, 0), WeekPlaces.AnyPlace, "", 34);
        poster.Rectangle.Grow = 1;
        var owner = poster.GameObject;
        owner.Name = "News";
        // Searched for before the sign is added, so what is found here is a picture that AddPoster
        // made.
        var place = owner.InChildren<Image>(includeInactive: true)!;
        var stage = new GameObject("stage", owner);
        stage.Add<Rectangle>().Fill();
        var sign = owner.AddPicture(new(Sign)).At(Anchor.BottomRight, 24, 24);
        // Hidden from the start, so the corner stays empty until a sign is wanted there.
        sign.GameObject.SetActive(false);
        var words = AddWords(owner);
        var view = owner.Add(
            new LocalAdsBannerItemController
            {
                place = place,
                stage = stage,
                backgroundLoader = place.AddLoader(),
                iconLoader = sign.GameObject.Add(new ImageLoader { image = sign }),
                contentTxt = words.AddParagraph("", TextStyle.Title with { Size = 25 }, 236, 0),
                descriptionTxt = words.AddParagraph("", TextStyle.OnGlow, 176, 0),
                dots = owner.AddPiece("dots", new(120, 24), null).At(Anchor.BottomLeft, 20, 18),
                beat = beat,
            }
        );
        poster.Clicked.Bind(view.OnClickLocal);
        AddPaging(owner, view);
        new GameObject("LocalAdsBannerController").Add(
            new LocalAdsBannerController { adsBanner = view }
        );
    }

    private static GameObject AddWords(GameObject poster)
    {
        var words = new GameObject("words", poster);
        words.Add(new Column { Spacing = new(0, 4) });
        // The column is as wide as the description, 176, and grows in height with its texts. The
        // title has 236 to itself.
        var room = words.Transform.Rectangle!;
        room.SizeOffset = new(176, 0);
        room.FitHeight = true;
        words.At(Anchor.TopLeft, 28, 18);
        return words;
    }

    /// <summary>The dots lead on and back. Keys open what is shown; the news take turns by themselves.</summary>
    private static void AddPaging(GameObject poster, LocalAdsBannerItemController view)
    {
        view.btnPrev = AddHalf("previous", 14);
        view.btnPrev.Clicked.Bind(view.OnPrevious);
        view.btnNext = AddHalf("next", 80);
        view.btnNext.Clicked.Bind(view.OnNext);

        Button AddHalf(string name, float left)
        {
            // Each half is 66 wide: the first runs from 14 to 80, where the second begins, so they
            // meet in the middle of the dots, which run from 20 to 140.
            var half = new GameObject(name, poster).Add(new Button { IsForFingers = true });
            half.Rectangle.SizeOffset = new(66, 44);
            return half.At(Anchor.BottomLeft, left, 8);
        }
    }
}
