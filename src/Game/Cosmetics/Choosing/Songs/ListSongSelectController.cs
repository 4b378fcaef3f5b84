using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Content;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Whose music the next song is played with. The chosen one is heard at once.</summary>
public sealed class ListSongSelectController : SongListController
{
    public ListSongSelectController() => selectId = CHARACTER_SELECT_ID_SONG;

    protected override string DefaultId => PlayerDataStorage.DefaultSongId;
    protected override string DefaultName => "Default Song";

    protected override bool CanBeTaken(Song song) => true;

    protected override void OnDisabled()
    {
        base.OnDisabled();
        AudioManager2.Instance.PlayBGMusic("looksTheme");
    }

    protected override string GuideFor(CharacterResource one) =>
        one.Id == DefaultId ? "" : "Use custom song will not submit score to leaderboard";

    protected override IEnumerator RunPreview(CharacterResource one)
    {
        var song = (SongResource)one;
        if (song.isDefault)
        {
            AudioManager2.Instance.PlayBGMusic("looksTheme");
            yield break;
        }
        var path = "MusicData/" + song.song.GetInstAudioName();
        var reading = World.Resources.Preload<AudioClip>(path);
        yield return Wait.Until(() => reading.IsCompleted);
        if (World.Resources.Load<AudioClip>(path) is { } music)
            AudioManager2.Instance.PlayBGMusicTemp(music);
    }
}

/// <summary>A song of which only the stage or only the music is taken.</summary>
public sealed class SongResource : CharacterResource
{
    public required Song song;

    /// <summary>The first entry: every song keeps its own.</summary>
    public bool isDefault;

    public override string Id => id;

    /// <summary>Songs bring what they need when they begin.</summary>
    public override bool IsCached() => true;
}
