/*
 * Offers one button for each way in which the game hands out or announces a reward, and for the
 * adverts. Build prepares two sample rewards first, and the buttons share them; its local
 * functions make the rewards, place the buttons and pay after an advert.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Driving.Boards;

/// <summary>A button for everything that earns something.</summary>
internal static class EarningsBoard
{
    public static void Build(GameObject canvas)
    {
        canvas.AddNight();
        var screen = canvas.SafeArea();
        screen.AddHeading("Earnings");
        var coins = Reward(RewardType.GET_COIN, 30, "coin");
        var tickets = Reward(RewardType.GET_ITEM, 100, "ticket");
        tickets.description = "100 lantern tickets";
        Add("Reward", () => RewardSystem.ins.HandleReceivedRewards([coins, tickets], true));
        Add(
            "News",
            () =>
                RewardSystem
                    .ins.GetRewardReceivedPopup()
                    .ShowRewardPopup("You can play a new week: Low Tide Harbour")
        );
        // Has no parent, so it is not among the screen's children, which Add counts to place the
        // next button.
        new GameObject("ads").Add<AdsManager>();
        Add("Reward for an advert", () => RewardedAd.Ask(Pay));
        // Without a lambda, Instance is looked up while the board is built, not at the press, so
        // it must be there by then.
        Add("Boosts", BoostItemUI.Instance.Open);
        Add(
            "Turn",
            () => SceneController.SetScreenOrientation(SceneController.SCENE_GAME_LANDSCAPE)
        );
        Add("Advert between screens", () => AdsManager.GoOnAfterAd(() => { }));

        void Pay() => RewardSystem.ins.HandleReceivedReward(coins, true);

        void Add(string text, Action act)
        {
            // Each child already on the screen moves the button 60 down: one child gives 170, two
            // give 230.
            float y = 110 + screen.Children.Count * 60;
            var button = screen.AddButton(text, new(300, Space.Button), Skin.Paper);
            button.At(Anchor.Top, 0, y).Clicked.Add(act);
        }

        RewardData Reward(RewardType type, int num, string sign) =>
            new("", type, num)
            {
                icon = canvas.World.Resources.Load<Sprite>("pictures/signs#" + sign),
            };
    }
}
