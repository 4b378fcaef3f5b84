/*
 * Adds the notices that cover a battle while it waits or after it has broken off, and keeps them
 * hidden in fields of the controller. AddWait makes those with a busy line and an exit, AddEnd
 * those with a button that goes back; both get their card and face from AddNotice. The fields hold
 * the layer around the card, because Hide switches off the parent and returns it.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Battles;

/// <summary>What holds up a battle, or ends it. A face tells it first, the words second.</summary>
internal static class BattleNotices
{
    public static void Add(BattleGameController game, BattleGameUI hud)
    {
        var canvas = Screens.AddCanvas("Notices", order: 10);
        var screen = canvas.SafeArea();
        game.waitingForOpponentText = AddWait("Waiting for opponent...");
        game.matchFoePaused = AddWait("Your opponent has paused");
        game.matchFoeDisconnection = AddEnd(
            "Your opponent has left",
            isPlayer: false,
            game.GotoBattleScene
        );
        game.matchConnectionLost = AddEnd(
            "The connection was lost",
            isPlayer: true,
            game.GotoBattleScene
        );
        game.matchDisconnection = AddEnd(
            "You were away for too long",
            isPlayer: true,
            () =>
            {
                // Here the live game is quit before the scene changes; the other two endings go
                // straight back.
                game.QuitLiveGame();
                game.GotoBattleScene();
            }
        );
        // This layer has a ring but no card, so it is switched off directly and not through Hide.
        game.waitingForResult = screen.AddClosedLayer();
        game.waitingForResult.SetActive(false);
        BusyRing.Add(game.waitingForResult, 90);

        GameObject AddWait(string english)
        {
            var notice = AddNotice(english, isPlayer: false, isBeaten: false);
            notice.AddBusyLine();
            // Who has waited enough may go.
            notice.Parent!.AddExit(hud);
            return Hide(notice);
        }

        GameObject AddEnd(string english, bool isPlayer, Action goOn)
        {
            // An ending shows the beaten face of the side that isPlayer names: the foe's when he
            // has left, the player's when his connection was lost.
            var notice = AddNotice(english, isPlayer, isBeaten: true);
            var back = notice.AddButton("Back to the lobby", Popups.Answer, Skin.Amber);
            back.TakesBackKey().Clicked.Bind(goOn);
            return Hide(notice);
        }

        GameObject AddNotice(string english, bool isPlayer, bool isBeaten) =>
            screen.AddNotice(
                english,
                card =>
                {
                    var face = card.AddPortrait(118);
                    face.GameObject.Add(new SingersFace(game, isPlayer, isBeaten));
                    return face;
                }
            );
    }

    private static GameObject Hide(GameObject notice)
    {
        var layer = notice.Parent!;
        layer.SetActive(false);
        return layer;
    }
}
