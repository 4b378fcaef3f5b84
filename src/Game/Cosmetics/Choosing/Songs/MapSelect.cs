/*
 * Lets the player choose the stage for the next song and shows the choice on the live stage.
 * RunPreview takes one of two paths: a built-in stage or the default entry is changed to by its
 * weekId, while any other is downloaded, preloaded and then handed to the live stage. The cells
 * draw their scenery from the same weekId.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Cosmetics;

/// <summary>On which stage the next song is sung. The chosen one is the stage that the player looks at.</summary>
public sealed class MapSelect : SongListController
{
    /// <summary>
    /// Must be set before a preview runs, as both paths use it unchecked.
    /// </summary>
    internal LiveStage stage = null!;

    public MapSelect() => selectId = CHARACTER_SELECT_ID_MAP;

    protected override string DefaultId => PlayerDataStorage.DefaultMapId;
    protected override string DefaultName => "Default Map";
    protected override string EventHint => "This map is received from event only!";

    /// <summary>Whoever is at home there.</summary>
    public override Sprite? PictureOf(CharacterResource one) =>
        one.Id == DefaultId ? null : ((SongResource)one).song.opCharacterIcon;

    protected override string GuideFor(CharacterResource one) =>
        one.Id == DefaultId ? "" : "Your next song will be sung here";

    protected override bool CanBeTaken(Song song) => song.isSelectBackground;

    protected override IEnumerator RunPreview(CharacterResource one)
    {
        var song = ((SongResource)one).song;
        // The default entry takes this path whatever its song says about the build, so its preview
        // starts no download.
        return song.isIncludeInBuild || one.Id == DefaultId
            ? stage.ChangePlace(song.weekId)
            : ShowDownloaded(song);
    }

    /// <summary>Such a stage may have a scenery of its own.</summary>
    private IEnumerator ShowDownloaded(Song song)
    {
        SmallLoadingUI.Instance.ShowLoading(withBackground: true);
        // The order matters: the files must be here before they are preloaded, and GetMap is asked
        // only once that reading is complete.
        yield return AssetDeliveryDownload.Instance.CheckAndDownloadMap(song, true, true, null);
        var reading = AssetDeliveryDownload.Instance.PreloadMap(song);
        yield return Wait.Until(() => reading.IsCompleted);
        SmallLoadingUI.Instance.HideLoading();
        // A child named "scenery" is taken alone; without one the whole map is used.
        if (AssetDeliveryDownload.Instance.GetMap(song) is { } map)
            stage.Take(map.Find("scenery") ?? map);
        else
            ToastManager.Instance.Refuse(
                "Can not preview this map, please try again later!".Translated()
            );
    }
}

/// <summary>A stage in the list, and in its corner whoever is at home there.</summary>
public sealed class MapSelectCell : CharacterSelectCell
{
    public Image? scenery;

    public override void Show(CharacterResource shown)
    {
        base.Show(shown);
        // Without a weekId the scenery is left as it was. Without an Image the picture is not even
        // loaded.
        if (shown is SongResource { song.weekId: { Length: > 0 } week })
            scenery?.Sprite = World.Resources.Load<Sprite>(LookPictures.OfStage(week));
    }
}
