/*
 * Fills one winner's block and remembers who stands on it, so that a press can open the songs of
 * that player through PlayerPPRankingController.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Events;

/// <summary>One of the three best, on a block of his own.</summary>
internal sealed class PlayerPPRankingItemUI : Component
{
    private const string Unknown = "???";
    private const string NoFrame = "default";

    public required Label playerNameTxt;
    public required Label ppTxt;
    public required PlayerFace avatarImg;
    public required int rank;

    private LeaderboardPlayerPP? player;

    /// <param name="shown">None while there are fewer players than blocks.</param>
    public void SetInfo(LeaderboardPlayerPP? shown)
    {
        player = shown;
        playerNameTxt.Text = shown?.Name ?? Unknown;
        ppTxt.Text = TextFormatUtil.FormatThousands(shown?.score ?? 0);
        // No frame and the default one are treated alike: on the second block both become
        // "pp-ranking-event-2", while a frame of the player's own is kept.
        var frame = shown?.FrameId ?? NoFrame;
        // Up here everybody shines.
        avatarImg.Show(
            shown?.AvatarId ?? "",
            frame == NoFrame ? $"pp-ranking-event-{rank}" : frame
        );
        Get<Button>()!.IsSelected = shown?.IsMainPlayer == true;
    }

    public void OnClick()
    {
        // An empty block does nothing. The picture is taken at the press, so it is whatever the
        // face shows by then.
        if (player != null)
            PlayerPPRankingController.Instance.ShowSongs(player, avatarImg.image.Sprite);
    }
}
