/*
 * Fills one board row from a player and his rank, and answers a press on it. RankedList uses it
 * both for the scrolling cells and for the row at the foot. Show remembers the player, so that a
 * later press knows whose statistics to open.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>A player on a board. This device's own one shines.</summary>
internal sealed class LeaderboardItemController : ListCell
{
    public required Label txtPlayerName;
    public required PlaceSign txtOrder;
    public required Label textPlayerScore;
    public required PlayerFace avatar;

    /// <summary>Beside a score that counts cups.</summary>
    public required GameObject cup;

    /// <summary>None to show what the player sings best.</summary>
    public Action<LeaderboardItemController>? onClick;

    public SongLeaderboardPlayer? player { get; private set; }

    /// <summary>
    /// One row may show different players in turn, so the cup and the selection are set to false as
    /// well as true.
    /// </summary>
    public void Show(SongLeaderboardPlayer shown, int rank)
    {
        player = shown;
        txtOrder.Show(rank);
        txtPlayerName.Text = PlayerDataStorage.ShownName(shown.Name);
        textPlayerScore.Text = TextFormatUtil.FormatThousands(shown.score);
        cup.SetActive(shown is CupPlayer);
        avatar.Show(shown.AvatarId, shown.FrameId);
        Get<Button>()!.IsSelected = shown.IsMainPlayer;
    }

    /// <summary>
    /// A set onClick replaces the statistics screen. Without one, a press before the first Show
    /// does nothing.
    /// </summary>
    public void OnClick()
    {
        if (onClick != null)
            onClick(this);
        else if (player is { } shown)
            PlayerStatisticsCanvasManager.Instance.Open(
                shown.PlayerId,
                shown.Name,
                shown.FrameId,
                avatar.image.Sprite
            );
    }
}
