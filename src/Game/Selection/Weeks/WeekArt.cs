/*
 * Defines a template of scenery for each place of the story, and one default without a host.
 * Define registers them with the world, and Build fills a template's root with a framed picture,
 * small dancers and a card of track rows, collecting the parts in a WeekSelectItem. Offer stands
 * apart: it describes a week for the purchase popup, using the same pictures.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Selection;

/// <summary>The scenery of the story's weeks.</summary>
public static class WeekArt
{
    public const string Folder = "weekselect/";
    public const string Default = "Default";

    private const int MostTracks = 5;
    private const float Cover = 60;
    private const float DancerSize = 1.2f;

    /// <summary>What the player is asked about before he opens a week.</summary>
    public static Purchase Offer(int week, CurrencyType currency, int price)
    {
        var level = LevelController.ins!;
        // A week without songs has no id to give; an empty one is passed on in place of a failure.
        var id = level.Songs.OfWeek(week).FirstOrDefault()?.weekId ?? "";
        var picture = World.Current.Resources.Load<Sprite>(WeekPlaces.PictureOf(id));
        return new(currency, price, level.Songs.GetWeekTitle(week), picture);
    }

    public static void Define(World world)
    {
        // Each pass has its own place and host, so every template keeps the pair it was defined
        // with.
        foreach (var (place, host) in WeekPlaces.Hosts)
            Templates.Define(
                world,
                Folder + place,
                root => Build(root, WeekPlaces.PictureOf(place), host)
            );
        Templates.Define(world, Folder + Default, root => Build(root, WeekPlaces.AnyPlace, null));
    }

    private static void Build(GameObject root, string picture, string? host)
    {
        root.Add<Rectangle>().Fill();
        var art = root.AddFramed(default, picture);
        // Two levels up from the picture is the outer frame. The dancers are added there, so they
        // are not children of the picture that AspectFit resizes.
        var frame = art.GameObject.Parent!.Parent!;
        // The ratio can only come from a loaded sprite: an area of 1600 by 900 gives about 1.78,
        // and the picture then covers its frame without being stretched.
        if (art.Sprite is { Area: var area })
            art.GameObject.Add(
                new AspectFit { Rule = AspectRule.Cover, Ratio = area.Width / area.Height }
            );
        var item = new WeekSelectItem { picture = frame.Transform.Rectangle };
        var cast = SmallCast.Add(frame);
        // The default scenery has no host, so its character stays null and only the singer is
        // there.
        if (host != null)
            item.character = cast.AddDancer(host, DancerSize).At(Anchor.Bottom, -22, 66).GameObject;
        var singer = cast.AddDancer("wick", DancerSize).At(Anchor.Bottom, 152, 60);
        frame.Add(new OwnChoice { usual = singer });
        AddTracks(root, item);
        root.Add(item);
    }

    private static void AddTracks(GameObject root, WeekSelectItem item)
    {
        var card = root.AddCard(default);
        card.Add(
            new Column { FillAcross = true, Padding = new(Space.Inset, WeekSelectItem.TracksEdge) }
        );
        item.tracks = card.Transform.Rectangle;
        // The rows are made ahead, five to a card, and filled with songs later.
        for (int i = 0; i < MostTracks; i++)
            item.listTrack.Add(AddTrack(card));
    }

    private static WeekTrack AddTrack(GameObject card)
    {
        // Text begins at 60 + 16 = 76, clear of the cover; the name sits 12 above the row's middle
        // and the score 14 below it.
        const float left = Cover + 16;
        const float room = 330;
        var row = new GameObject("track", card);
        row.Add<Rectangle>().SizeOffset = new(0, WeekSelectItem.TrackHeight);
        // The column places the row, while the line inside it holds all that is seen and can be
        // moved without upsetting the column.
        var line = new GameObject("line", row);
        line.Add<Rectangle>().Fill();
        var track = new WeekTrack
        {
            line = line.Transform.Rectangle!,
            cover = line.AddPicture(new(Cover)).At(Anchor.Left),
            songName = line.AddLabel("", TextStyle.Name, room).At(Anchor.Left, left, 12),
            score = line.AddLabel("", TextStyle.Remark, room).At(Anchor.Left, left, -14),
            rating = line.AddPicture(new(58)).At(Anchor.Right),
            newBadge = line.AddBadge("New one", Skin.Leaf).GameObject.Parent!.At(Anchor.Right, 4),
        };
        return row.Add(track);
    }
}
