/*
 * Offers the songs recommended for hopping in a popup and passes the name of the pressed one on
 * through Chosen. Add builds the popup with an empty list and a template row; OnWake loads the
 * songs and copies that row for each of them. OnEnabled reads the stars again, because a run may
 * have raised them since the last visit, and Choose closes the popup before it tells its
 * listeners.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.TilesHop;

/// <summary>Lists the songs that are best to hop to. A press on one finds it among all.</summary>
public sealed class SongManager : Component
{
    private const float Width = 540;
    private const float RowHeight = 84;
    private const float Star = 34;
    private const float Cover = 64;

    /// <summary>Of a row.</summary>
    private const string Picture = "cover";

    /// <summary>A row.</summary>
    public Button songHolderPrefab = null!;
    public GameObject contentHolder = null!;

    private List<SongTilesHop> songs = [];

    /// <summary>The player wants to have this one.</summary>
    public event Action<string>? Chosen;

    public static SongManager Add(GameObject canvas, GameObject templates)
    {
        var layer = canvas.AddPopupLayer();
        var popup = layer.AddPopup(Icon.Star, Skin.Gold, Width);
        popup.AddText("Made for hopping", TextStyle.Subject, Width - 40, 0.5f);
        var list = new GameObject("songs", popup);
        list.Add(new Column { Spacing = new(0, 8) });
        var room = list.Transform.Rectangle!;
        (room.SizeOffset, room.FitHeight) = (new(Width - 2 * Space.Inset, 0), true);
        return layer.Add(
            new SongManager { contentHolder = list, songHolderPrefab = AddRow(templates) }
        );
    }

    protected override void OnWake()
    {
        songs = World.Resources.LoadAll<SongTilesHop>(SongTilesHop.Folder);
        foreach (var song in songs)
        {
            var row = songHolderPrefab.GameObject.Copy(contentHolder);
            row.InChildren<SongHolder>(includeInactive: true)!.SetSong(song);
            // Song and catalogue are matched by exact name. Without a LevelController or a match,
            // the row keeps the picture that AddRow gave it.
            if (
                LevelController.ins?.Catalogue.Songs.Find(one => one.songName == song.name) is
                { } known
            )
                row.Find(Picture)!.Get<Image>()!.Sprite = SongPictures.CoverOf(known);
            row.Get<Button>()!.Clicked.Add(() => Choose(song));
        }
    }

    protected override void OnEnabled()
    {
        foreach (var row in contentHolder.AllInChildren<SongHolder>(includeInactive: true))
            row.UpdateInfo();
    }

    private void Choose(SongTilesHop song)
    {
        GameObject.SetActive(false);
        Chosen?.Invoke(song.name);
    }

    private static Button AddRow(GameObject templates)
    {
        var size = new Vector2(Width - 2 * Space.Inset, RowHeight);
        var row = templates.AddPressable("song", size, Skin.Paper);
        var holder = SongHolder.Add(row.GameObject, Star);
        holder.GameObject.At(Anchor.Right, 16);
        // The cover ends at 12 + 64 = 76 and the name starts at 92. The name ends 148 before the
        // right edge, while the stars take 3 * 34 + 2 * 2 = 106 and a margin of 16, so 122: that
        // leaves 26 between them.
        holder.songName = row.GameObject.AddLabel("", TextStyle.Name, size.X - 240);
        holder.songName.At(Anchor.Left, 92);
        // The object's name is what OnWake finds the picture by in a copied row.
        row.GameObject.AddPicture(new(Cover)).At(Anchor.Left, 12, 1).GameObject.Name = Picture;
        return row;
    }
}
