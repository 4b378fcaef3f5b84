using System.Collections.Frozen;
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

    /// <summary>For what has no place of its own.</summary>
    public const string AnyPlace = "pictures/menu/songs";

    private const string Places = "pictures/weeks/";
    private const int MostTracks = 5;
    private const float Cover = 60;
    private const float DancerSize = 1.2f;

    /// <summary>Who sings where. The places bear the weeks' ids.</summary>
    private static readonly FrozenDictionary<string, string> Hosts = new Dictionary<string, string>
    {
        ["market"] = "baron",
        ["harbour"] = "tallow",
        ["garden"] = "jack",
        ["depot"] = "bellows",
        ["theatre"] = "twins",
        ["gate"] = "lustre",
    }.ToFrozenDictionary();

    /// <summary>Of all places.</summary>
    public static string[] Pictures => [.. Hosts.Keys.Select(place => Places + place)];

    /// <summary>The place; that of all songs for a week without one.</summary>
    public static string PictureOf(string weekId) =>
        Hosts.ContainsKey(weekId) ? Places + weekId : AnyPlace;

    /// <summary>What the player is asked about before he opens a week.</summary>
    public static Purchase Offer(int week, CurrencyType currency, int price)
    {
        var level = LevelController.ins!;
        var id = level.Songs.OfWeek(week).FirstOrDefault()?.weekId ?? "";
        var picture = World.Current.Resources.Load<Sprite>(PictureOf(id));
        return new(currency, price, level.Songs.GetWeekTitle(week), picture);
    }

    /// <summary>Whom one sings against there; none for a place without a host.</summary>
    public static string? HostOf(string weekId) => Hosts.GetValueOrDefault(weekId);

    /// <summary>One of them, always the same for a name.</summary>
    public static string AnyHost(string name) =>
        Hosts.Values.Order().ElementAt(name.Sum(letter => letter) % Hosts.Count);

    public static void Define(World world)
    {
        foreach (var (place, host) in Hosts)
            Templates.Define(world, Folder + place, root => Build(root, Places + place, host));
        Templates.Define(world, Folder + Default, root => Build(root, AnyPlace, null));
    }

    /// <summary>Reads the scenery of a week in the background.</summary>
    public static Task Preload(World world, string weekId) =>
        Hosts.TryGetValue(weekId, out var host)
            ? world.Resources.Join(
                Dancer.Preload(world, host),
                world.Resources.Preload<Sprite>(Places + weekId)
            )
            : Task.CompletedTask;

    private static void Build(GameObject root, string picture, string? host)
    {
        root.Add<Rectangle>().Fill();
        var art = root.AddFramed(default, picture);
        var frame = art.GameObject.Parent!.Parent!;
        if (art.Sprite is { Area: var area })
            art.GameObject.Add(
                new AspectFit { Rule = AspectRule.Cover, Ratio = area.Width / area.Height }
            );
        var item = new WeekSelectItem { picture = frame.Transform.Rectangle };
        var cast = SmallCast.Add(frame);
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
        for (int i = 0; i < MostTracks; i++)
            item.listTrack.Add(AddTrack(card));
    }

    private static WeekTrack AddTrack(GameObject card)
    {
        const float left = Cover + 16;
        const float room = 330;
        var row = new GameObject("track", card);
        row.Add<Rectangle>().SizeOffset = new(0, WeekSelectItem.TrackHeight);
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
