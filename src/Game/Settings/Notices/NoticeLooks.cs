/*
 * Builds two notices, one about a newer game and one about writing to the makers, each on a hidden
 * canvas of its own. A separate controller gets that canvas, checks its condition from its first
 * frame on and switches the canvas on if it holds. The answers open a link or hide the canvas
 * again.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Settings;

/// <summary>What has to be told before one goes on. Each notice hides until there is a reason for it.</summary>
internal static class NoticeLooks
{
    private const int Order = 3;

    private static readonly Vector2 Answer = new(0, Space.MainButton);

    public static void AddForceUpdate()
    {
        var canvas = AddCanvas("Newer game");
        var notice = canvas.AddMoonNotice(
            "bellows",
            Icon.Gift,
            Skin.Leaf,
            "New Version",
            "Old Bellows has brought new songs. Get them in the store."
        );
        var controller = new NoticeForceUpdateController { container = canvas };
        notice
            .AddButton("Update", Answer, Skin.Amber, Icon.Download)
            .Clicked.Bind(controller.OnUpdateNow);
        AddLater(notice, canvas);
        // The controller stands on an object of its own, because it has to run while the canvas is
        // still switched off.
        new GameObject("NoticeForceUpdate").Add(controller);
    }

    public static void AddContact()
    {
        var canvas = AddCanvas("Contact");
        var notice = canvas.AddMoonNotice(
            "tallow",
            Icon.Chat,
            Skin.Sky,
            "Contact Us",
            "There is news for your country. Please write to us."
        );
        // Bound to no controller, as NoticeContactAdmin only decides whether the notice appears.
        // The link is read at the press.
        notice
            .AddButton("Contact Us", Answer, Skin.Amber, Icon.Chat)
            .Clicked.Bind(static () => World.Current.Device.OpenLink(GameConfig.DISCORD_URL));
        AddLater(notice, canvas);
        new GameObject("NoticeContactAdmin").Add(new NoticeContactAdmin { bg = canvas });
    }

    private static GameObject AddCanvas(string name)
    {
        var canvas = Screens.AddCanvas(name, Order);
        canvas.SetActive(false);
        return canvas;
    }

    /// <summary>
    /// Only hides the notice and stores nothing, so a controller made anew may show it again. The
    /// back key does the same.
    /// </summary>
    private static void AddLater(GameObject notice, GameObject canvas) =>
        notice
            .AddButton("Later", Popups.Answer, Skin.Paper)
            .TakesBackKey()
            .Clicked.Bind(() => canvas.SetActive(false));
}
