using Lanternfall.Engine.Interface;
using Lanternfall.Game.Online;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Battles;

/// <summary>The song of a battle, one of the chosen week.</summary>
public sealed class CustomBattleSongController : SecretSelector
{
    public Label? txtSelectedSong;
    public required CustomBattleCharacterController customBattleCharacterController;

    private List<Song> weekSongs = [];
    private int songIndex;
    private Song? selectedSong;

    private static MatchSettings Settings => BattleGameConfiguration.Instance.Settings;

    /// <summary>Begins with the song that was chosen before, if it is one of the week.</summary>
    public void ChangeSongListByWeek(int weekIndex)
    {
        weekSongs = LevelController.ins!.Songs.OfWeekAtPlace(weekIndex);
        songIndex = Math.Max(0, weekSongs.FindIndex(song => song.id == Settings.songId));
        if (weekSongs.Count > 0)
            ChangeSong(weekSongs[songIndex]);
    }

    public void ChangeSong(Song song)
    {
        selectedSong = song;
        txtSelectedSong?.Text = song.songName;
        ShowPicture(SongPictures.CoverOf(song));
        customBattleCharacterController.song = song;
        int side = song.id == Settings.songId ? Settings.character ?? 0 : 0;
        customBattleCharacterController.ChangeCharacter((CharacterSide)side);
    }

    public void OnNextSongButtonClicked() => StepBy(1);

    public void OnPrevisousSongButtonClicked() => StepBy(-1);

    /// <summary>None only while the list has no songs at all.</summary>
    public Song? GetSelectedSong() => selectedSong;

    private void StepBy(int step)
    {
        if (weekSongs.Count == 0)
            return;
        songIndex = (songIndex + step + weekSongs.Count) % weekSongs.Count;
        ChangeSong(weekSongs[songIndex]);
    }
}
