using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Paper.Kit;
using Lanternfall.Game.Paper.Shared;

namespace Lanternfall.Game.Battles;

/// <summary>What players see of the lobby while the game is not online. The computer is there all the same.</summary>
internal static class ClosedLobby
{
    private const string Teller = "nell";

    public static GameObject Build(BattleController lobby)
    {
        var canvas = Screens.AddCanvas("ClosedLobby", order: 2);
        canvas.SetActive(false);
        var notice = canvas.AddMoonNotice(
            Teller,
            Icon.Mallets,
            Skin.Violet,
            "Nobody is here",
            "Battles against others are closed just now."
        );
        if (BattleController.CanTrain)
            notice
                .AddButton("Training", Popups.Answer, Skin.Amber, Icon.Target)
                .Clicked.Bind(lobby.OnLevelSelectButtonClicked);
        var back = notice.AddButton("Back", Popups.Answer, Skin.Paper).TakesBackKey();
        back.Clicked.Bind(lobby.OnHomeButtonClicked);
        return canvas;
    }
}
