/*
 * Counts how often the preferences are written while something is bought, won or left alone. The
 * world keeps its data in a temporary folder, and SavesOnce compares the number of saves in the
 * file before and after an action. The constructor fills the purse and registers the shop before a
 * test acts, and Dispose ends the world before it deletes the folder.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Engine.Tests.Sound;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Tests.Economy;

/// <summary>
/// What is bought or won is saved in one piece with its price: who kills the game has both or neither. Each save adds one line
/// to the file.
/// </summary>
public sealed class OnePieceTests : GameTest
{
    private readonly DirectoryInfo folder;
    private readonly ShopData shop = new();
    private readonly GachaMaster box = new()
    {
        itemRequire = new ItemMaster { id = "ticket" },
        listRewards = [new() { weight = 1, reward = new("", RewardType.GET_GEM, 7) }],
    };

    /// <summary>
    /// The folder has to exist before the base constructor runs and has to be kept for later as
    /// well, so this one makes it and passes it to the other.
    /// </summary>
    public OnePieceTests()
        : this(Directory.CreateTempSubdirectory("lanternfall-shop")) { }

    private OnePieceTests(DirectoryInfo folder)
        : base(new WorldOptions { Data = new DataFolder(folder.FullName) })
    {
        this.folder = folder;
        World.Resources.Put("Audio/shopTheme", TestClips.Silence(1));
        // The shop that opens reads this same object, so a test can still add packs to the field
        // afterwards.
        World.Resources.Put(ShopData.Path, shop);
        GameTimeManager.Instance.Initialize(new DateTime(2026, 12, 30));
        LocalProgressStore.SetPlayerCoin(100);
        LocalProgressStore.AddGachaItem("ticket", 100);
    }

    public override void Dispose()
    {
        // The world goes first, since its data lies in the folder that is deleted next.
        base.Dispose();
        folder.Delete(recursive: true);
        GC.SuppressFinalize(this);
    }

    [Fact]
    public void ADrawForTickets()
    {
        var popup = Templates.Make(GachaPopup.Path)!.Get<GachaPopup>()!;
        popup.Open(box);
        SavesOnce(popup.DrawGacha);
    }

    /// <summary>
    /// The coins are added in the callback that the server runs, so that must fall within the same
    /// single save.
    /// </summary>
    [Fact]
    public void CoinsForAnAdvertOfTheLobby() =>
        SavesOnce(() =>
            new SoloServer().OnWatchedCoinAds(new(), _ => Balance.Add(CurrencyType.Coin, 10), null)
        );

    [Fact]
    public void ALoginDay()
    {
        var day = new LoginBonusDayMaster { rewards = [new("", RewardType.GET_GEM, 7)] };
        var item = new GameObject("day").Add<LoginBonusItem>();
        item.Init("bonus", day, () => { });
        SavesOnce(item.ClaimReward);
    }

    [Fact]
    public void AnythingFromTheShop()
    {
        shop.dailyFreeGemPacks.Add(new() { amount = 7 });
        shop.gachaPacksByCoin.Add(new() { price = "5", gachaMaster = box });
        shop.boostItems.Add(
            new() { price = "5", reward = new("", RewardType.GET_BOOST_HEALTH, 1) }
        );
        ShopController.Instance.OpenShop();
        // Pressing a price merely asks the player. The count begins with his yes, and each
        // purchase must make one save of its own.
        foreach (var view in World.FindAll<ShopItemUI>())
        {
            view.OnBuyButtonClick();
            SavesOnce(ShopController.Instance.shopConfirmPurchasePopup.OnClickButtonPurchase);
        }
        // Seven from the free pack and seven from the box. The box and the boost cost 5 coins
        // each, well within the 100 at hand.
        Assert.Equal(14, LocalProgressStore.GetPlayerGem());
    }

    [Fact]
    public void WhatNobodySavesIsSavedWithinASecond()
    {
        Play();
        // Setting the points asks for no save, so the new line must come from the time that passes
        // below.
        LocalProgressStore.SetEventPoint("fair", 7);
        SavesOnce(() => Play(55));
    }

    private void SavesOnce(Action act)
    {
        int before = CountSaves();
        act();
        Assert.Equal(before + 1, CountSaves());
    }

    /// <summary>
    /// Counts the lines that begin with a brace and passes over others. The file must already be
    /// there, or ReadLines throws.
    /// </summary>
    private int CountSaves() =>
        File.ReadLines(Path.Combine(folder.FullName, "preferences"))
            .Count(line => line.StartsWith('{'));
}
