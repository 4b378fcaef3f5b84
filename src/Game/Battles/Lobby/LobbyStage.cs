using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Battles;

/// <summary>The stage of the chosen week with the player's singers on it: painted, until the player wants to see it live.</summary>
internal sealed class LobbyStage : Component
{
    private static readonly SKColorF Dark = new(0.36f, 0.33f, 0.6f);

    /// <summary>Where singers stand, as a share of what is seen.</summary>
    public const float FloorShare = 0.16f;

    /// <summary>Of the living stage, in its own units: the same place, how much is seen, and how wide it is.</summary>
    private const float Floor = 2.06f;
    private const float Height = 4.55f;
    private const float Width = 7;

    public required Image picture;
    public required LiveStage live;
    public required LobbySinger boyfriend;
    public required LobbySinger girlfriend;

    /// <summary>Seen while the living stage is on its way.</summary>
    public required GameObject circleLoading;

    private GameObject? scenery;

    /// <summary>Those whom the player has chosen.</summary>
    public void InviteSingers()
    {
        var choices = LocalStoreHub.Instance.GetPlayerDataStorage();
        var (chosen, loaded) = (
            SelectedCharacterResource.Instance,
            CustomObjectCacheManager.Instance
        );
        if (choices.HasCustomBoyfriend())
            boyfriend.Invite(chosen.Boyfriend, loaded.boyfriend);
        if (choices.HasCustomGirlfriend())
            girlfriend.Invite(chosen.Girlfriend, loaded.girlfriend);
    }

    /// <param name="isOpen">The stage of a locked week lies in the dark.</param>
    public void ShowPicture(string weekId, bool isOpen)
    {
        StopRoutines();
        circleLoading.SetActive(false);
        scenery?.Destroy();
        scenery = null;
        live.GameObject.SetActive(false);
        picture.Sprite = World.Resources.Load<Sprite>(WeekPlaces.PictureOf(weekId));
        picture.color = isOpen ? new(1, 1, 1) : Dark;
        picture.GameObject.SetActive(true);
    }

    /// <summary>Brings the song's own stage. One that cannot be had stays a picture.</summary>
    public void Preview(Song song) => StartRoutine(Enliven(song));

    protected override void OnLateFrame()
    {
        var window = Transform.Rectangle!.Size;
        float height = MathF.Min(Height, Width * window.Y / window.X);
        live.camera.size = height / 2;
        live.camera.Transform.LocalPosition = new(0, Floor + (0.5f - FloorShare) * height);
    }

    private IEnumerator Enliven(Song song)
    {
        circleLoading.SetActive(true);
        var delivery = AssetDeliveryDownload.Instance;
        if (song.NeedToDownloadAsset)
            yield return delivery.CheckAndDownloadMap(song, true, true, null);
        var reading = delivery.PreloadMap(song);
        yield return Wait.Until(() => reading.IsCompleted);
        circleLoading.SetActive(false);
        if (delivery.GetMap(song) is not { } map)
            yield break;
        scenery = map.Copy(live.stage);
        Clear(scenery.Get<MapData>()!);
        live.beat.AddRange(scenery.Children);
        live.GameObject.SetActive(true);
        picture.GameObject.SetActive(false);
    }

    /// <summary>The player's singers have the stage for themselves.</summary>
    private static void Clear(MapData map)
    {
        foreach (var opening in map.listStartAnimation)
            opening.SetActive(false);
        foreach (var singer in new[] { map.myPlayer, map.opPlayer, map.girlFriendPlayer })
            singer.OrNone()?.GameObject.SetActive(false);
    }
}
