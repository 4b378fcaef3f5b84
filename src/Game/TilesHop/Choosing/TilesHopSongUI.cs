using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.TilesHop;

/// <summary>The entry of a song to hop to. It tells how far one has come in it.</summary>
public sealed class TilesHopSongUI : SideGameSongUI
{
    public SongHolder? holder;

    protected override string ReportName => "TilesHopFreePlay";

    /// <summary>How hard the song is to sing says nothing here.</summary>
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
        difficultyText?.GameObject.Parent!.SetActive(false);
        holder?.SetSong(new SongTilesHop { name = shown.songName });
    }
}
