using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Duel;

/// <summary>The entry of a song for two players. It asks first who sings for whom.</summary>
public sealed class TwoBrawlerSongUI : SideGameSongUI
{
    protected override bool EndsLoadingAfterAssets => true;

    protected override string ReportName => "TwoBrawlerFreePlay";

    /// <summary>A duel has no best score.</summary>
    public override void SetInfo(
        string index,
        Song shown,
        int remaining,
        bool isFavourite,
        bool isOpen,
        int total
    )
    {
        base.SetInfo(index, shown, remaining, isFavourite, isOpen, total);
        highScore?.GameObject.SetActive(false);
    }

    public override void StartSong() => TwoBrawlerSongUIDetail.ins?.Show(this);

    protected override SongStart ChooseStart(GameMode mode) =>
        base.ChooseStart(mode) with
        {
            IsFirstLower = TwoBrawlerSongUIDetail.IsFirstChosen,
        };

    public void StartPlaySong()
    {
        Begin(gameMode);
        ReportStart();
    }
}
