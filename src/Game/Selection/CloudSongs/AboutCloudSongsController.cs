/*
 * Shows a page about the songs where the other tabs show a list: Show and Blur switch gAbout on
 * and off after the base's own steps, and searching and loading do nothing.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Selection;

/// <summary>Tells where the songs come from.</summary>
public sealed class AboutCloudSongsController : CloudSongsHeaderController
{
    public GameObject? gAbout;

    public override CloudSongHeaderType HeaderType => CloudSongHeaderType.About;

    public override void Show(string keyword)
    {
        base.Show(keyword);
        // Nothing is loaded here, so no answer would come to hide the circle.
        loadingCircle?.SetActive(false);
        gAbout?.SetActive(true);
    }

    public override void Blur()
    {
        base.Blur();
        gAbout?.SetActive(false);
    }

    public override void OnSearchSong(string keyword) { }

    public void GoToWebsite() => World.Device.OpenLink(GameConfig.CLOUD_SONG_STORE_URL);

    protected override void LoadSongs() { }
}
