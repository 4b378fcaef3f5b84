/*
 * Checks that the pause screen opens in the skin the player chose, falls back to the default one,
 * and opens itself if no skin can be used. The constructor builds the own screen below a common
 * parent; a skin is defined as a template and turns up as its sibling once Show has run.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Tests.Hud;

public sealed class PauseScreenTests : GameTest
{
    private readonly PauseGameUI own;
    private int presses;

    public PauseScreenTests()
    {
        var screen = new GameObject("screens");
        own = AddScreen(new GameObject("pause", screen));
        // Presses are counted on the own button only, so a press in a skin is seen here only if it
        // is passed on.
        own.GameObject.Children[0].Get<Button>()!.Clicked.Add(() => presses++);
        own.GameObject.SetActive(false);
    }

    private static string Chosen
    {
        get => LocalStoreHub.Instance.GetPlayerDataStorage().GetCustomGamePause();
        set => LocalStoreHub.Instance.GetPlayerDataStorage().SetCustomGamePause(value);
    }

    /// <summary>
    /// Null until Show has opened a skin beside the own screen.
    /// </summary>
    private PauseGameUI? Skin =>
        own
            .GameObject.Parent!.Children.Select(one => one.Get<PauseGameUI>())
            .FirstOrDefault(one => one != null && one != own);

    /// <summary>
    /// In landscape even "stars" gives way, though it is defined by that name. The skin still
    /// carries the id that was chosen, not the one whose look it wears.
    /// </summary>
    [Theory]
    [InlineData("stars", false, "stars")]
    [InlineData("gone", false, "default")]
    [InlineData("stars", true, "default")]
    [InlineData("../stars", false, "default")]
    public void ASkinThatIsMissingGivesWayToTheUsualOne(
        string id,
        bool isLandscape,
        string expected
    )
    {
        own.isLandscape = isLandscape;
        DefineSkin("default");
        DefineSkin("stars");
        Chosen = id;
        own.Show();
        Assert.Equal(
            ("look " + expected, id),
            (Skin!.GameObject.Children[1].Name, Skin.CustomPauseId)
        );
        Skin.GameObject.Children[0].Get<Button>()!.Press();
        Assert.Equal(1, presses);
        own.Hide();
        Assert.False(Skin.GameObject.IsActive);
    }

    [Fact]
    public void WithoutAnySkinTheOwnScreenOpensAndNobodyTriesAgain()
    {
        // This default exists but carries no pause screen, so neither choice can be used. Show
        // then empties the stored choice, which spares the next pause the same search.
        Templates.Define(World, PauseGameUI.Folder + "default", _ => { });
        Chosen = "stars";
        own.Show();
        Assert.True(own.GameObject.IsActive);
        Assert.Equal("", Chosen);
    }

    private void DefineSkin(string id) =>
        Templates.Define(
            World,
            PauseGameUI.Folder + id,
            root =>
            {
                AddScreen(root);
                _ = new GameObject("look " + id, root);
            }
        );

    /// <summary>
    /// The menu must be the first child, as the tests reach the button by Children[0] and the look
    /// by Children[1].
    /// </summary>
    private static PauseGameUI AddScreen(GameObject screen)
    {
        new GameObject("menu", screen).Add<Button>();
        return screen.Add<PauseGameUI>();
    }
}
