/*
 * Checks that the player card keeps its avatar number within the catalogue's icons, and that the
 * trophy count it shows comes from the friend unless the caller passes another.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Battles;
using Lanternfall.Game.Online;
using Lanternfall.Game.Tests.Songs;

namespace Lanternfall.Game.Tests.Battles;

public sealed class PlayerUITests : LevelTest
{
    [Theory]
    [InlineData(4, 1)]
    [InlineData(-7, 0)]
    public void FacesGoRoundAndRound(int sent, int shown)
    {
        var catalogue = Catalogue("mod/week: one");
        var face = new Sprite(Picture.Paint(1, 1, _ => { }));
        foreach (var name in new[] { "a", "b", "c" })
            catalogue.AddCharacterIcon(face, name, "", "", "", "", "");
        var card = new GameObject("card").Add(new PlayerUI());
        // With three icons, 4 becomes 4 - 3 = 1, while -7 becomes 0 and is not counted back from
        // the end.
        card.UpdateAvatar(sent);
        Assert.Equal(shown, card.CurrentAvatarId);
        card.UpdateAvatar(2);
        card.NextAvatar();
        Assert.True(card.IsMinAvatar);
        card.PreviousAvatar();
        Assert.True(card.IsMaxAvatar);
    }

    [Fact]
    public void TrophiesCanBeOthersThanThoseOfThePlayer()
    {
        var trophies = new GameObject("label").Add<Label>();
        var card = new GameObject("card").Add(new PlayerUI { txtPlayerTrophy = trophies });
        var friend = new Friend { totalTrophy = 12 };
        card.UpdateUI(friend);
        Assert.Equal("12", trophies.Text);
        // A count passed along wins over the 12 of the friend.
        card.UpdateUI(friend, 35);
        Assert.Equal("35", trophies.Text);
    }
}
