/*
 * Follows a picture of the player's own from the file dialog to the worn avatar, as one long story
 * in which each attempt builds on the one before. The first is sent to the server and fetched
 * back, the second fails there, the third is made without a server and the fourth cannot be
 * stored. After a failure the avatar worn before has to remain. Gallery stands in for the device
 * and its dialog.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Platform;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Backend;
using Lanternfall.Serving;
using SkiaSharp;

namespace Lanternfall.Game.Tests.Selection;

public sealed class OwnAvatarTests : OnlineTest
{
    private readonly Gallery gallery;

    /// <summary>
    /// The gallery has to exist before the base constructor runs, which takes it as the device, so
    /// it is made here and handed on to be kept in the field as well.
    /// </summary>
    public OwnAvatarTests()
        : this(new Gallery()) { }

    private OwnAvatarTests(Gallery gallery)
        : base(new WorldOptions { Seed = 1, Device = gallery }) => this.gallery = gallery;

    [Fact]
    public void APictureOfThePlayersOwnIsSentAndWornAndATryThatFailsLeavesTheOldOne()
    {
        var photo = Path.Combine(World.Data.Path, "photo.png");
        var picture = Picture.Paint(300, 200, canvas => canvas.Clear(SKColors.Teal));
        File.WriteAllBytes(photo, picture.ToPng());
        gallery.Photo = photo;
        new GameObject("level").Add<LevelController>();
        AvatarsScreen.Build(new GameObject("menu").Add<ModeSelectController>()).SetActive(true);
        Play(3);
        var storage = LocalStoreHub.Instance.GetPlayerDataStorage();
        // The new id is not known beforehand, so the wait below looks for any change from this
        // one.
        var before = storage.GetPlayerAvatarId();
        SelectPlayerAvatarPopup.ins!.OnSelectCustomAvatar();
        PlayUntil(() => storage.GetPlayerAvatarId() != before);
        var id = storage.GetPlayerAvatarId();
        Assert.StartsWith("custom", id);
        Assert.Equal([id], BinaryDataStorage.Instance.Load<List<string>>("custom_avatars") ?? []);
        // Others have no copy yet.
        File.Delete(PlayerInfoController.MakeCustomAvatarPath(id));
        Sprite? seen = null;
        PlayerInfoController.Instance.GetAvatarIcon(id, found => seen = found, null);
        PlayUntil(() => seen != null);
        // No count is given here, as the trouble should last for the whole attempt.
        Server.Troubles.Begin(Trouble.Nonsense);
        SelectPlayerAvatarPopup.ins!.OnSelectCustomAvatar();
        // The local number shows that the second attempt has begun. The steps after it leave time
        // for a wrong change of avatar to show.
        PlayUntil(() => LocalProgressStore.GetCurrentLocalAvatarId() == 2);
        Play(20);
        Assert.Equal(id, storage.GetPlayerAvatarId());
        // Without any server there is nobody to send it to.
        Environment.SetEnvironmentVariable("LANTERNFALL_SERVER", null);
        // Without a server nothing has to be waited for: the avatar is worn and its file written
        // when the call returns.
        SelectPlayerAvatarPopup.ins!.OnSelectCustomAvatar();
        Assert.Equal("custom_2", storage.GetPlayerAvatarId());
        Assert.True(File.Exists(PlayerInfoController.MakeCustomAvatarPath("custom_2")));
        // A full disk leaves the old one too, and nobody waiting.
        var list = Path.Combine(World.Data.Path, "custom_avatars.dat");
        File.Delete(list);
        // A folder that is not empty takes the place of the file, so the list of avatars cannot be
        // written there.
        Directory.CreateDirectory(Path.Combine(list, "full"));
        SelectPlayerAvatarPopup.ins!.OnSelectCustomAvatar();
        Assert.Equal("custom_2", storage.GetPlayerAvatarId());
        // The loading sign has to go even when storing fails, or the player would be stuck behind
        // it.
        Assert.False(SmallLoadingUI.Instance.GameObject.IsActive);
    }

    /// <summary>
    /// Answers the file dialog at once with Photo, whatever kind or endings are asked for, and
    /// before ChooseFiles returns.
    /// </summary>
    private sealed class Gallery : Device
    {
        public string Photo { get; set; } = "";

        public override void ChooseFiles(
            string kind,
            string[] endings,
            bool areMany,
            Action<string[]> chosen
        ) => chosen([Photo]);
    }
}
