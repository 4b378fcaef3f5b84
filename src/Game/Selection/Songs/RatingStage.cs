using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Selection;

/// <summary>Where a new best rating is stamped on its song, before the eyes of the player's character.</summary>
internal static class RatingStage
{
    private const float Stamp = 56;

    /// <summary>From the right end of an entry: the play button, and the gaps around it.</summary>
    private const float StampRight = Space.IconButton + 28;

    public static void Add(GameObject canvas, ListSongController songs)
    {
        var veil = Veil.Add(canvas, "rating", 0.8f);
        veil.holdsPresses = true;
        veil.GameObject.SetActive(false);
        songs.ratingBgImg = veil;
        var entry = veil.GameObject.AddSongRow().At(Anchor.Middle);
        entry.animRatingImage = entry.GameObject.AddPicture(new(Stamp));
        entry.animRatingImage.At(Anchor.Right, StampRight).GameObject.SetActive(false);
        HangOnPaper(entry);
        songs.ratingSongUI = entry;
        var cover = new GameObject("cover", veil.GameObject).Add(
            new Image { color = default, holdsPresses = true }
        );
        cover.Rectangle.Fill();
        var watcher = veil.GameObject.AddDancer(MenuScreen.Singers[0], 1.4f);
        watcher.At(Anchor.Middle, 0, -330);
        veil.GameObject.Add(new OwnChoice { usual = watcher });
    }

    /// <summary>The stamp shakes the paper, and so all that is on it.</summary>
    private static void HangOnPaper(SongUI entry)
    {
        var paper = entry.mainBackground!.GameObject;
        foreach (var part in entry.GameObject.Children)
            if (part != paper)
                part.SetParent(paper);
    }
}
