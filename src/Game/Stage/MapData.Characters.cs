using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;

namespace Lanternfall.Game.Stage;

/// <summary>Who stands on the stage, and who of them sings a note.</summary>
public partial class MapData
{
    public Character? myPlayer;
    public Character? opPlayer;
    public Character? girlFriendPlayer;

    /// <summary>Everybody of a side who can be addressed by a tag.</summary>
    public List<Character> myPlayers = [];

    /// <inheritdoc cref="myPlayers"/>
    public List<Character> opPlayers = [];

    /// <inheritdoc cref="myPlayers"/>
    public List<Character> girlFriendPlayers = [];

    /// <summary>The player's own characters may stand in for those of the stage.</summary>
    public bool isAllowChangeCharacter = true;

    /// <summary>The second notes of chords are sung by shadows of the characters.</summary>
    public bool hasCharacterShadow = true;

    /// <summary>The girlfriend sings the notes that are hers.</summary>
    public bool isUseGfSection;

    /// <summary>Who of each side sang last.</summary>
    protected internal Character? currentMyPlayer;

    /// <inheritdoc cref="currentMyPlayer"/>
    protected internal Character? currentOpPlayer;

    /// <inheritdoc cref="currentMyPlayer"/>
    protected internal Character? currentGirlFriendPlayer;

    public Character? CurrentMyPlayer => currentMyPlayer.OrNone() ?? myPlayer;
    public Character? CurrentOpPlayer => currentOpPlayer.OrNone() ?? opPlayer;
    public Character? CurrentGirlFriendPlayer =>
        currentGirlFriendPlayer.OrNone() ?? girlFriendPlayer;

    /// <summary>The side's main character.</summary>
    public Character? InPlace(CharacterType role) =>
        role switch
        {
            CharacterType.Girlfriend => girlFriendPlayer,
            CharacterType.Opponent => opPlayer,
            _ => myPlayer,
        };

    /// <summary>The one on the side that is usually the player's, whoever sings it now.</summary>
    public Character? OwnSideCharacter => IsSwapped ? opPlayer : myPlayer;

    /// <summary>The one on the other side.</summary>
    public Character? OpponentSideCharacter => IsSwapped ? myPlayer : opPlayer;

    /// <summary>Somebody sings the voice notes from samples.</summary>
    public bool HasVoicePlayer =>
        voiceData != null && (myPlayer?.IsVoiceEnabled == true || opPlayer?.IsVoiceEnabled == true);

    public bool HasBothVoicePlayer =>
        voiceData != null && myPlayer?.IsVoiceEnabled == true && opPlayer?.IsVoiceEnabled == true;

    /// <summary>The active ones with this tag, or else the side's main character.</summary>
    public List<Character> GetMyPlayer(string tag) => Find(myPlayers, myPlayer, tag);

    /// <inheritdoc cref="GetMyPlayer"/>
    public List<Character> GetOpPlayer(string tag) => Find(opPlayers, opPlayer, tag);

    /// <inheritdoc cref="GetMyPlayer"/>
    public List<Character> GetGirlFriendPlayer(string tag) =>
        Find(girlFriendPlayers, girlFriendPlayer, tag);

    /// <summary>The same for all three sides, one after the other.</summary>
    public List<Character> GetPlayer(string tag) =>
        [.. GetMyPlayer(tag), .. GetOpPlayer(tag), .. GetGirlFriendPlayer(tag)];

    /// <summary>Who sings a note. The first of them becomes the side's current character.</summary>
    public List<Character> GetPlayers(BoxBaseData note)
    {
        var singers = FindSingers(note);
        return note.isMainNote || !hasCharacterShadow ? singers : GetSubPlayers(singers);
    }

    private List<Character> FindSingers(BoxBaseData note)
    {
        List<Character> singers;
        if (isUseGfSection && note.gfSection && girlFriendPlayer.Exists())
        {
            singers = GetGirlFriendPlayer(note.note_tag);
            currentGirlFriendPlayer = singers.FirstOrDefault();
        }
        else if (note.mustHitSection)
        {
            singers = GetMyPlayer(note.note_tag);
            currentMyPlayer = singers.FirstOrDefault();
        }
        else
        {
            singers = GetOpPlayer(note.note_tag);
            currentOpPlayer = singers.FirstOrDefault();
        }
        return singers;
    }

    private static List<Character> Find(List<Character> side, Character? main, string tag)
    {
        var found = new List<Character>();
        if (tag != "")
            foreach (var one in side)
                if (one.Exists() && one.GameObject.IsActive && one.HasTag(tag))
                    found.Add(one);
        if (found.Count == 0 && main.Exists())
            found.Add(main);
        return found;
    }
}
