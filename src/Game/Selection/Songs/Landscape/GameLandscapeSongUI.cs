using Lanternfall.Game.Chart;
using Lanternfall.Game.Settings.Analytics;

namespace Lanternfall.Game.Selection.Songs.Landscape;

/// <summary>The entry of a song that is sung on its side. Where the screen can ask, it asks first where the player wants to tap.</summary>
public sealed class GameLandscapeSongUI : SongUI
{
    public SelectGameNoteDirection? noteDirectionSelect;

    protected override bool EndsLoadingAfterAssets => SelectTapAreaControlMode.ins != null;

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
        noteDirectionSelect?.Init(shown, this);
    }

    public override void StartSong()
    {
        if (SelectTapAreaControlMode.ins is { } choice)
            choice.Show(this);
        else
            StartPlaySong();
    }

    public void StartPlaySong()
    {
        bool isRising = noteDirectionSelect?.noteDirection == NoteDirection.DOWN_TO_UP;
        Begin(isRising ? GameMode.FreePlayNoteUpLandscape : GameMode.FreePlayLandscape);
        AnalyticsService.Instance.SendDesignEvent("FreePlayLandscape:PlaySong:" + songID);
    }
}
