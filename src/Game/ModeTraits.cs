using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game;

/// <summary>What a way to play means for its songs. What a row does not say is as most songs have it.</summary>
/// <param name="English">As the menu calls it.</param>
/// <param name="Scene">Plays it.</param>
public sealed record ModeTraits(string English, SceneDefinition Scene)
{
    /// <summary>Its sign in the menu; none for what has another place there.</summary>
    public (Icon Icon, Skin Skin)? Sign { get; init; }

    /// <summary>Takes the way from the menu while it is off; none for what is always there.</summary>
    public RemoteFeatureKey? Switch { get; init; }

    /// <summary>Keeps the way closed until the player is far enough in the story.</summary>
    public Func<ModeLocker>? Locker { get; init; }

    /// <summary>Where the menu leads when that is not just the screen.</summary>
    public Action<ModeSelectController>? Go { get; init; }

    /// <summary>The screen with its songs, as <see cref="ModeSelectController.OpenSubScreen"/> knows it; empty for none.</summary>
    public string Screen { get; init; } = "";

    /// <summary>Builds that screen; none for the list that most ways to play share.</summary>
    public Func<MenuController, GameObject>? BuildScreen { get; init; }

    /// <summary>Its songs are in that list.</summary>
    public bool IsListed => Screen.Length > 0 && BuildScreen == null && StoryOf == null;

    /// <summary>What reports call that screen, when not by its name.</summary>
    public string? ReportedAs { get; init; }

    /// <summary>Makes the entry of a song, from the templates of a screen; none for the usual one.</summary>
    public Func<GameObject, SongUI>? Entry { get; init; }

    /// <summary>The songs that can be played so.</summary>
    public Predicate<Song> Takes { get; init; } = _ => true;

    /// <summary>A song that is bought anywhere is open here too.</summary>
    public bool SellsSongs { get; init; } = true;

    /// <summary>How hard all of its songs are; none where the player chooses.</summary>
    public GameDifficulty? Difficulty { get; init; }

    /// <summary>Its songs have options before they start.</summary>
    public bool HasSongOptions { get; init; }

    /// <summary>The same with notes that rise; none where they cannot.</summary>
    public GameMode? Rising { get; init; }

    /// <summary>Plays a challenge of this kind; none where there are none.</summary>
    public SceneDefinition? Challenge { get; init; }

    /// <summary>Tells the story with the songs of this other way to play, which keeps their best scores.</summary>
    public GameMode? StoryOf { get; init; }

    /// <summary>Players are compared by its songs.</summary>
    public bool IsRanked { get; init; }

    /// <summary>In a rest, the player sees nothing but quiet lanes, so that stages can give him something else to do.</summary>
    public bool HasQuietLanes { get; init; } = true;

    /// <summary>What stages do to the player's health is left out.</summary>
    public bool HasOwnHealth { get; init; }

    /// <summary>The player can take boosts into a song.</summary>
    public bool HasHelp { get; init; } = true;
    public bool HasGhostTaps { get; init; } = true;
    public bool HasLuckyStars { get; init; } = true;

    /// <summary>A banner that is tapped during a song rewards the player.</summary>
    public bool HasBannerReward { get; init; } = true;

    /// <summary>Whoever stands opposite the player is beaten when he wins.</summary>
    public bool HasBeaten { get; init; } = true;

    public WayOn WayOn { get; init; }

    /// <summary>Who has lost is asked whether he would like to practise the song.</summary>
    public bool LeadsToPractice { get; init; }

    /// <summary>Its result recommends other songs.</summary>
    public bool Recommends { get; init; }

    /// <summary>The stage lies beside the lanes in every window.</summary>
    public bool IsLandscape => Scene.Orientation == ScreenOrientation.Landscape;
}

/// <summary>When a result leads on to the next song. Beside it there are the way home and the song again.</summary>
public enum WayOn
{
    AfterWin,
    Always,
    Never,

    /// <summary>After a win it is the only way: whoever is in the middle of something goes on.</summary>
    OnlyWayAfterWin,
}
