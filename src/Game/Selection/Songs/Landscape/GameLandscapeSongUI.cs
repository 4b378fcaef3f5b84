using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>
/// The entry of a song that is sung on its side. Whoever chose it with a finger is asked first where he wants to tap.
/// </summary>
public sealed class GameLandscapeSongUI : SongUI
{
    public SelectGameNoteDirection? noteDirectionSelect;

    private SelectTapAreaControlMode? Question =>
        World.Input.Touches.AreFingers ? SelectTapAreaControlMode.ins : null;

    protected override bool EndsLoadingAfterAssets => Question != null;

    protected override bool IsRising =>
        noteDirectionSelect?.noteDirection == NoteDirection.DOWN_TO_UP;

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
        if (Question is { } choice)
            choice.Show(this);
        else
            StartPlaySong();
    }

    public void StartPlaySong()
    {
        Begin(IsRising ? WithRisingNotes(gameMode) : gameMode);
        AnalyticsService.Instance.SendDesignEvent("FreePlayLandscape:PlaySong:" + songID);
    }
}
