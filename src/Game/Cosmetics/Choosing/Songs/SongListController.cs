/*
 * Turns the song catalogue into a list of things to choose, filtered by what the subclass lets
 * through with CanBeTaken. LoadCollection puts the default entry first and makes one entry for
 * each remaining song. Every entry is a SongResource, and the casts in PictureOf, Matches and
 * WaitAndUseCell depend on that. A choice is handed to the base class only after the download
 * routine has ended.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Content;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Songs of which something is taken for other songs. The first entry leaves every song as it is.</summary>
public abstract class SongListController : CharacterSelect
{
    /// <summary>Of the entry that changes nothing.</summary>
    protected abstract string DefaultId { get; }
    protected abstract string DefaultName { get; }

    public override Sprite? PictureOf(CharacterResource one) =>
        SongPictures.CoverOf(((SongResource)one).song);

    protected abstract bool CanBeTaken(Song song);

    protected override List<CharacterResource> LoadCollection()
    {
        // Without a LevelController there are no songs, and the list holds the default entry
        // alone.
        var songs = (LevelController.ins?.Catalogue.Songs ?? []).FindAll(CanBeTaken);
        listSpriteDefault = [DefaultId];
        return [MakeDefault(songs.FirstOrDefault()), .. songs.Select(Make)];
    }

    /// <summary>By the song's name, its singer or its id.</summary>
    protected override bool Matches(CharacterResource one, string text)
    {
        // The default entry is found by its DefaultName, which stands as both song name and
        // singer.
        var song = ((SongResource)one).song;
        return new[] { song.songName, song.singer, song.id }.Any(word =>
            word.Contains(text, StringComparison.CurrentCultureIgnoreCase)
        );
    }

    /// <summary>The song's files come first: the choice would be lost without them.</summary>
    protected override IEnumerator WaitAndUseCell(CharacterResource one)
    {
        SmallLoadingUI.Instance.ShowLoading(withBackground: false);
        yield return AssetDeliveryDownload.Instance.CheckAndDownloadMap(
            ((SongResource)one).song,
            autoUnloadAsset: true,
            unloadAllLoadedObjects: true,
            progressCallback: null
        );
        SmallLoadingUI.Instance.HideLoading();
        yield return base.WaitAndUseCell(one);
    }

    /// <summary>
    /// The id and names are set on a new Song, so the catalogue's first song keeps its own. With no
    /// song to start from, an empty one is used.
    /// </summary>
    private SongResource MakeDefault(Song? first) =>
        new()
        {
            id = DefaultId,
            Name = DefaultName,
            Description = "Every song brings its own",
            isDefault = true,
            song = new Song(first ?? new Song())
            {
                id = DefaultId,
                songName = DefaultName,
                singer = DefaultName,
            },
        };

    /// <summary>
    /// The way to unlock is set here directly and does not depend on the place in the list, unlike
    /// what UnlockRules.Assign does.
    /// </summary>
    private CharacterResource Make(Song song) =>
        new SongResource
        {
            id = song.id,
            Name = song.songName,
            Description = song.singer,
            song = song,
            UnlockTypeRuntime = ResourceUnlockType.BY_ADS,
        };
}
