/*
 * Checks how a player chooses a name and an avatar. The name popup filters what is typed and
 * stores it on saving, the avatar popup sells and selects pictures, and ImageUtils cuts a picture
 * to a square. The tests build the real screens, play some frames so that they can set themselves
 * up, and compare what they show with what Storage and LocalProgressStore hold.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Tests.Economy;
using Lanternfall.Game.Tests.Songs;
using SkiaSharp;

namespace Lanternfall.Game.Tests.Selection;

public sealed class AvatarTests : LevelTest
{
    private static IPlayerDataStorage Storage => LocalStoreHub.Instance.GetPlayerDataStorage();

    /// <summary>
    /// Underscores and exclamation marks are dropped and the rest is cut to 15 characters. "a_b!1"
    /// shrinks to "ab1", which is below four, so nothing is saved and the stored name stays
    /// "Anonymous". Four spaces are long enough.
    /// </summary>
    [Theory]
    [InlineData("a_b!1", "a_b!1", "Anonymous")]
    [InlineData("Ann_Lee!1", "AnnLee1", "AnnLee1")]
    [InlineData("    ", "    ", "    ")]
    [InlineData("abcdefghijklmnopqrst", "abcdefghijklmno", "abcdefghijklmno")]
    public void ANameIsCutToWhatIsAllowedAndKeptFromFourLettersOn(
        string typed,
        string shown,
        string stored
    )
    {
        var popup = PlayerNamePopup.Build(Screens.AddCanvas("menu"));
        var heard = new List<string>();
        int closed = 0;
        popup.ChangePlayerNameEvent += heard.Add;
        popup.onClose = () => closed++;
        popup.GameObject.SetActive(true);
        Play();
        Assert.Equal("", popup.nameField.Value);
        popup.nameField.Value = typed;
        bool isKept = stored != "Anonymous";
        Assert.Equal(isKept ? shown : "ab1", popup.nameField.Value);
        // The field is animated only when something was taken out of the typed text.
        Assert.Equal(
            popup.nameField.Value != typed,
            World.Tweens.IsRunning(popup.nameField.Transform)
        );
        popup.SaveName();
        Assert.Equal(stored, Storage.GetPlayerName());
        Assert.Equal(isKept ? 1 : 0, closed);
        // Listeners hear the name once when it is saved, and nothing when it is refused.
        Assert.Equal(isKept ? [stored] : [], heard);
    }

    [Fact]
    public void ANewNameIsTypedOverTheOldOneAndForgottenWhenItIsNotSaved()
    {
        Storage.SetPlayerName("Juniper");
        var popup = PlayerNamePopup.Build(Screens.AddCanvas("menu"));
        popup.GameObject.SetActive(true);
        Play(3);
        // The old name must be replaced, not continued: the result is "Marigold" and not
        // "JuniperMarigold".
        World.Input.Text.Type("Marigold");
        Play();
        Assert.Equal("Marigold", popup.nameField.Value);

        World.Input.Keys.Report(Key.Escape, isDown: true);
        Play();
        Assert.False(popup.GameObject.IsActive);
        popup.GameObject.SetActive(true);
        Play(3);
        Assert.Equal("Juniper", popup.nameField.Value);
    }

    /// <summary>
    /// The square is as wide as the shorter side, 300, and lies in the middle: (400 - 300) / 2 =
    /// 50. Only that square is painted lime, so a cut in the wrong place brings red into a corner.
    /// </summary>
    [Theory]
    [InlineData(400, 300, 50, 0)]
    [InlineData(300, 400, 0, 50)]
    public void TheMiddleOfAPictureBecomesTheAvatar(int width, int height, int x, int y)
    {
        var picture = Picture.Paint(
            width,
            height,
            canvas =>
            {
                canvas.Clear(SKColors.Red);
                using var paint = new SKPaint { Color = SKColors.Lime };
                canvas.DrawRect(x, y, 300, 300, paint);
            }
        );
        var cut = ImageUtils.CropAndScaleTexture(picture, 256, 256);
        Assert.Equal((256, 256), (cut.Width, cut.Height));
        // The points lie a little inside the picture, because scaling may blend colors at the very
        // edge.
        foreach (var corner in new[] { (2, 2), (253, 2), (2, 253), (253, 253) })
            Assert.Equal("#ff00ff00", cut.PixelAt(corner.Item1, corner.Item2).ToString());
    }

    [Fact]
    public void AnAvatarIsPaidOnceAndOnlyByWhoCan()
    {
        var songs = Catalogue("mod/week: one two three four five");
        foreach (var (i, song) in songs.listSong.Index())
        {
            song.myCharacterIcon = Icon("my" + i);
            song.opCharacterIcon = Icon("op" + i);
        }
        Level.Catalogue.Main = songs;
        // Enough for exactly one avatar, with 5 coins left over that buy no second one.
        LocalProgressStore.SetPlayerCoin(GameConfig.NUM_COIN_UNLOCK_AVATAR + 5);
        var screen = AvatarsScreen.Build(new GameObject("menu").Add<ModeSelectController>());
        screen.SetActive(true);
        Play(3);
        var popup = SelectPlayerAvatarPopup.ins!;
        var row = popup.GetNumberOfCells(popup.scroller);
        Assert.Equal(4, row);
        // Each avatar offers one way to choose it: either its card answers or its unlock button is
        // shown, never both or neither.
        Assert.DoesNotContain(
            World.FindAll<PlayerAvatarItem>(),
            avatar => avatar.card.IsAnswering == avatar.unlockAndSelectButton.IsActive
        );
        var first = Storage.GetPlayerAvatarId();
        Seller.Ask(() => popup.OnSelectAvatar(Bought("op1")));
        // With 5 coins left "my2" cannot be paid, so the choice stays with "op1". Choosing "op1"
        // again afterwards costs nothing, since it is already unlocked.
        popup.OnSelectAvatar(Bought("my2"));
        Assert.Equal("op1", Storage.GetPlayerAvatarId());
        popup.OnSelectAvatar(Bought("op1"));
        Assert.Equal(5, LocalProgressStore.GetPlayerCoin());
        Assert.False(LocalProgressStore.IsAvatarUnlocked("my2"));
        popup.OnSelectAvatar(Bought("op2", ResourceUnlockType.BY_GEM));
        Assert.False(LocalProgressStore.IsAvatarUnlocked("op2"));

        // Owning the character opens its avatar too: "my2", refused before, is now selected and
        // the 5 coins remain.
        LocalProgressStore.SetCharacterUnlock("GF-", "my2", 1);
        popup.OnSelectAvatar(Bought("my2"));
        Assert.Equal("my2", Storage.GetPlayerAvatarId());

        Assert.Equal("my0", first);
        popup.OnSelectAvatar(Bought("my0"));
        Assert.Equal((5, "my0"), (LocalProgressStore.GetPlayerCoin(), Storage.GetPlayerAvatarId()));

        // The id has to equal the Name of a song's icon, as that is what identifies an avatar
        // here.
        static PlayerAvatarData Bought(
            string id,
            ResourceUnlockType how = ResourceUnlockType.BY_COIN
        )
        {
            var avatar = new PlayerAvatarData { avatarId = id };
            avatar.SetUnlockType(how);
            return avatar;
        }
    }

    [Theory]
    [InlineData("custom/../../preferences")]
    [InlineData("custom\\..\\x")]
    public void AnIdFromAnotherPlayerLeadsToNoFileOfOurs(string id)
    {
        bool hasFailed = false;
        // No frame is played before the check, so the failure has to be reported within the call
        // itself. Both kinds of slash are tried, because either may separate folders.
        PlayerInfoController.Instance.GetAvatarIcon(id, null, () => hasFailed = true);
        Assert.True(hasFailed);
    }

    private static Sprite Icon(string name) =>
        new(Picture.Paint(4, 4, canvas => canvas.Clear(SKColors.Red))) { Name = name };
}
