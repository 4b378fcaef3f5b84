/*
 * Fills the statistics screen for one player at a time. Open shows name, picture and frame at
 * once, sets the rest to unknown and calls LoadPlayerInfo. That asks the server, and falls back on
 * this device's own knowledge when requests are off, fail or bring an empty board. Either way
 * ShowStatistics writes the texts and invites the favourite singers. Answers are matched to the
 * player on show through visit, which also changes when the panel is disabled.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Profile;

/// <summary>A player with his points, his songs, and both favourite singers on a small stage.</summary>
public sealed class PlayerStatisticsUI : BPMTick
{
    public required Label playerNameTxt;
    public required Image playerAvatarImg;
    public required PlayerFrameBorderUI playerFrameBorderUI;
    public required Label totalPPTxt;
    public required Label maxPPOfSongTxt;
    public required Label favoriteSongTxt;
    public required FavoriteSinger favoriteBF;
    public required FavoriteSinger favoriteGF;

    /// <summary>Counts the players that were shown: an answer that comes late is not for the next one.</summary>
    private int visit;

    /// <param name="avatar">None to keep the one before.</param>
    public void Open(string playerId, string userName, string frameId, Sprite? avatar)
    {
        playerNameTxt.Text = PlayerDataStorage.ShownName(userName);
        if (avatar != null)
            playerAvatarImg.Sprite = avatar;
        playerFrameBorderUI.SetFrame(frameId);
        // Has to come before loading, which may fill the texts at once. Where nothing is found,
        // these unknown values are what stays.
        ResetStatistics();
        LoadPlayerInfo(playerId);
    }

    public void LoadPlayerInfo(string playerId)
    {
        // Both callbacks keep this number. If player A opens as visit 1 and B as visit 2, A's late
        // answer finds 1 against 2 and changes nothing.
        int current = ++visit;
        if (!PlayerInfoController.IsPlayerInfoCloudEnable || GameConfig.IS_CALL_API_REQUEST <= 0)
        {
            ShowWhatIsKnown();
            return;
        }
        SmallLoadingUI.Instance.ShowLoading(withBackground: false);
        ApplicationClient.Instance.PlayerInfoClient.GetPlayerInfo(
            new GetPlayerInfoRequest(playerId),
            answer =>
            {
                // Checked before the loading sign is hidden: the sign is shared, and by now it may
                // belong to a newer request.
                if (current != visit)
                    return;
                SmallLoadingUI.Instance.HideLoading();
                if (answer.board.Length > 0)
                    ShowStatistics(new PlayerStatisticsKeys(answer.board));
                else
                    ShowWhatIsKnown();
            },
            () =>
            {
                if (current != visit)
                    return;
                SmallLoadingUI.Instance.HideLoading();
                ShowWhatIsKnown();
            }
        );

        void ShowWhatIsKnown()
        {
            // The device knows only its own player. For anybody else nothing is written, and the
            // unknown values remain.
            if (playerId == GamePlayer.CurrentPlayer.PlayerId)
                ShowStatistics(PlayerStatisticsKeys.OfDevice());
        }
    }

    /// <summary>Nobody waits for a player who is not looked at any more.</summary>
    protected override void OnDisabled()
    {
        // The raised number makes pending callbacks return before they reach HideLoading, so the
        // sign has to be hidden here.
        visit++;
        SmallLoadingUI.Instance.HideLoading();
    }

    private void ResetStatistics()
    {
        totalPPTxt.Text = maxPPOfSongTxt.Text = favoriteSongTxt.Text = PlayerStatisticsKeys.Unknown;
        favoriteBF.ShowDefault();
        favoriteGF.ShowDefault();
    }

    private void ShowStatistics(PlayerStatisticsKeys stats)
    {
        totalPPTxt.Text =
            stats.totalPP != 0 ? stats.totalPP.ToString() : PlayerStatisticsKeys.Unknown;
        // Where nobody gives such points, nobody has to wonder about them.
        totalPPTxt.GameObject.Parent!.SetActive(stats.totalPP != 0 || PPRankingService.IsEnabled);
        // The order decides: performance points win over a score. A maxPP of -1 or 0 falls through
        // to the score, and without one to unknown.
        maxPPOfSongTxt.Text = stats switch
        {
            { maxPP: > 0 } => $"{stats.maxPPSongName} - {stats.maxPP}",
            { bestScore: > 0 } =>
                $"{stats.maxPPSongName} - {TextFormatUtil.FormatThousands(stats.bestScore)}",
            _ => PlayerStatisticsKeys.Unknown,
        };
        favoriteSongTxt.Text = stats.favoriteSongName;
        var singers = SelectedCharacterResource.Instance;
        // For an empty or default id nobody is invited, and the usual picture from ResetStatistics
        // stays. That is why the reset must come first.
        if (stats.favoriteBFId is not ("" or PlayerDataStorage.DefaultBoyfriendId))
            favoriteBF.Invite(singers.GetBoyfriend(stats.favoriteBFId).Resource);
        if (stats.favoriteGFId is not ("" or PlayerDataStorage.DefaultGirlfriendId))
            favoriteGF.Invite(singers.GetGirlfriend(stats.favoriteGFId).Resource);
    }
}
