/*
 * Ties a condition to one song, chosen by id or by its place in the catalogue. TargetSong looks it
 * up anew on each read, and the description, icon, keywords and Evaluate all go through it, so
 * they follow the catalogue as it stands. Without a song the description is empty and keywords
 * stay unreplaced.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>A certain song was played.</summary>
public sealed class SongFilter : BaseAchievementFilter, IKeywordFilter, IIconFilter
{
    /// <summary>It is named by its id, not by its place in the list.</summary>
    public bool targetSpecificSong;
    /// <summary>
    /// Counts from zero in the listed songs, so reordering them changes which song is meant.
    /// </summary>
    public int songIndex;
    public string songId = "";

    /// <summary>None if the catalogue does not have it.</summary>
    public Song? TargetSong
    {
        get
        {
            var songs = LevelController.ins?.Songs.Listed ?? [];
            if (targetSpecificSong)
                return songs.Find(song => song.id == songId);
            if (songIndex >= 0 && songIndex < songs.Count)
                return songs[songIndex];
            // A bad index is logged and the last song stands in: with 12 songs, index 15 gives the
            // twelfth. An empty list gives none.
            DebugLog.LogError($"Song filter {Name} has index is out of range{songIndex}");
            return songs.LastOrDefault();
        }
    }

    public override string Description =>
        TargetSong is { } song ? string.Format("Play {0} song".Translated(), song.songName) : "";

    public Sprite? Icon => TargetSong?.opCharacterIcon;

    public override bool Evaluate(IActivityContext? context) =>
        context is SongPlayContext { Record: var record } && record.songId == TargetSong?.id;

    public string ReplaceKeywords(string text) =>
        TargetSong is not { } song
            ? text
            : text.Replace("~songName~", song.songName)
                .Replace("~singer~", song.singer)
                .Replace("~week~", song.week.ToString());
}
