using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>Plays whatever comes up.</summary>
public sealed partial class ListSongController
{
    /// <summary>Never seen: it only starts its song, as the entries of this way to play do.</summary>
    private SongUI? randomSongUI;

    /// <summary>Any song of the tab that is open. When none is, it offers the first one that the player can pay.</summary>
    public void OnClickPlayRandomSong()
    {
        var songs = Shown.ToList();
        if (songs.Count == 0)
            return;
        var open = songs.FindAll(song => song.songType != SongType.ADS && IsFree(song));
        if (open.Count > 0)
            Start(ListShuffleUtils.PickRandom(open));
        else if (songs.Find(CanBuy) is { } offered)
            SongPurchase.Ask(
                GameObject,
                offered,
                offered.NumCoinUnlockRuntime,
                () => BuyAndStart(offered)
            );
        else
            Refuse(ListShuffleUtils.PickRandom(songs));
    }

    private bool IsFree(Song song) =>
        song.NumCoinUnlockRuntime == Song.NotSold
        || LocalProgressStore.IsSongUnlocked(gameMode, song);

    private static bool CanBuy(Song song) =>
        song.songType != SongType.ADS
        && Balance.CanPay(CurrencyType.Coin, song.NumCoinUnlockRuntime);

    private void BuyAndStart(Song song)
    {
        if (SongPurchase.Buy(gameMode, song, song.NumCoinUnlockRuntime))
            Start(song);
    }

    private static void Refuse(Song song)
    {
        if (song.songType == SongType.ADS)
            SongLinks.Open(song);
        else
            ShopController.Refuse(CurrencyType.Coin);
    }

    private void Start(Song song)
    {
        randomSongUI ??= MakeUnseen(TemplateFor(song));
        Fill(randomSongUI, song, "");
        randomSongUI.Play();
        Choose(randomSongUI);
    }

    private SongUI MakeUnseen(SongUI template)
    {
        var entry = template.GameObject.Copy(GameObject);
        entry.Transform.LocalScale = default;
        entry.SetActive(true);
        return entry.Get<SongUI>()!;
    }
}
