using System.Globalization;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>A song with what it brought a player, and what of that counts.</summary>
internal sealed class SongPPRankingItemUI : ListCell
{
    private const int Medals = 3;

    /// <summary>Only of those that have a medal: the others stand in their order.</summary>
    public required PlaceSign rankingIndexTxt;
    public required Label songNameTxt;
    public required Image cover;

    /// <summary>Seen while the song is chosen.</summary>
    public required GameObject details;
    public required Image difficulty;
    public required Label songInfoTxt;

    /// <summary>What counts.</summary>
    public required Label ppTxt;

    /// <summary>What it brought.</summary>
    public required Label fullPPTxt;
    public required Label completedTxt;
    public required Label weightTxt;

    private Song? song;

    /// <param name="position">Among the player's songs, from 0.</param>
    /// <param name="weight">In percent.</param>
    public void SetInfo(LeaderboardSongPP entry, int position, int weight)
    {
        song = LevelController.ins?.Catalogue.Songs.Find(one => one.id == entry.PlayerId);
        rankingIndexTxt.Show(position + 1);
        rankingIndexTxt.GameObject.SetActive(position < Medals);
        songNameTxt.Text = song?.songName ?? entry.PlayerId;
        cover.Sprite = song == null ? null : SongPictures.CoverOf(song);
        cover.GameObject.SetActive(cover.Sprite != null);
        ShowDifficulty((GameDifficulty)entry.GameDifficult);
        songInfoTxt.Say(() => "Speed".Translated() + ":x" + entry.Speed);
        ppTxt.Text = PPRankingService.Weigh(entry.score, weight) + "pp";
        fullPPTxt.Text = "/" + entry.score.ToString(CultureInfo.CurrentCulture) + "pp";
        float complete = entry.MaxScore > 0 ? entry.score / entry.MaxScore * 100 : 0;
        completedTxt.Say(() =>
            $"{"COMPLETE".Translated()}: {complete:0.00}% PP {"MAX".Translated()}"
        );
        weightTxt.Say(() => $"{"WEIGHT".Translated()}: {weight}%");
    }

    /// <summary>The first press shows more of the song, the next one leads there.</summary>
    public void Choose()
    {
        if (SongPPRankingController.Instance.Choose(Row))
            OnClick();
    }

    /// <summary>Leads to the song in free play. One that is not known here leads to what was open there last.</summary>
    public void OnClick()
    {
        if (song != null)
        {
            PresentPlay.ins?.SetMode(GameMode.FreePlay);
            World.Preferences.SetText(
                SceneController.SCENE_MODE_SELECT + "subScene",
                "search_" + song.songName
            );
        }
        SongPPRankingController.Instance.Close();
        PlayerPPRankingController.Instance.Hide();
        var scenes = World.Scenes;
        if (ModeSelectController.ins is { } menu)
            menu.OpenSubScreen("");
        else
            AdsManager.GoOnAfterAd(() => scenes.Load(SceneController.SCENE_MODE_SELECT));
    }

    private void ShowDifficulty(GameDifficulty level)
    {
        int flames = (int)(Enum.IsDefined(level) ? level : GameDifficulty.hell);
        difficulty.Sprite = World.Resources.Load<Sprite>("pictures/badges#difficulty-" + flames);
        difficulty.TakeOwnSize();
    }
}
