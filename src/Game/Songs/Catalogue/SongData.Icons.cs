using Lanternfall.Engine.Drawing;

namespace Lanternfall.Game.Songs;

/// <summary>The icons of all characters in the catalogue, each once.</summary>
public sealed partial class SongData
{
    private readonly OrderedDictionary<string, CharacterIconData> icons = [];

    /// <summary>In the order of the songs.</summary>
    public IReadOnlyList<CharacterIconData> CharacterIconDatas
    {
        get
        {
            if (icons.Count == 0)
                foreach (var song in listSong)
                {
                    AddIconOf(song, song.myCharacterIcon);
                    AddIconOf(song, song.opCharacterIcon);
                }
            return icons.Values;
        }
    }

    public IEnumerable<Sprite> CharacterIcons => CharacterIconDatas.Select(data => data.icon);

    /// <summary>The first icon stands in for one that is not known; none when there are no icons.</summary>
    public Sprite? GetCharacterIcon(string iconId) =>
        CharacterIcons.FirstOrDefault(icon => icon.Name == iconId)
        ?? CharacterIcons.FirstOrDefault();

    /// <summary>An icon that is there already stays with its first song.</summary>
    public void AddCharacterIcon(
        Sprite icon,
        string iconId,
        string songId,
        string songName,
        string singer,
        string weekId,
        string modId
    ) =>
        icons.TryAdd(
            iconId,
            new()
            {
                icon = icon,
                iconId = iconId,
                songId = songId,
                songName = songName,
                singer = singer,
                weekId = weekId,
                modId = modId,
            }
        );

    private void AddIconOf(Song song, Sprite? icon)
    {
        if (icon != null)
            AddCharacterIcon(
                icon,
                icon.Name,
                song.id,
                song.songName,
                song.singer,
                song.weekId,
                song.modId
            );
    }
}
