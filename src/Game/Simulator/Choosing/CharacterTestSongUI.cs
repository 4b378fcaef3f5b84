using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Simulator;

/// <summary>The entry of a song that a character can be tried out with. Each character has songs of its own to open.</summary>
public sealed class CharacterTestSongUI : SongUI
{
    private CharacterData testCharacter = new();

    /// <summary>His place among those who can be tried out.</summary>
    private int place;

    protected override string ReportName => "CharacterTest";

    protected override string AdsKey => $"{testCharacter.characterID}:{songID}";

    protected override int AdsWatched
    {
        get =>
            LocalProgressStore.GetAdsWatchedForCharacterTestSong(songID, testCharacter.characterID);
        set =>
            LocalProgressStore.SetAdsWatchedForCharacterTestSong(
                songID,
                testCharacter.characterID,
                value
            );
    }

    /// <summary>Names what somebody has sung in what is stored.</summary>
    public static string KeyOf(CharacterData character, string songId) =>
        $"{character.characterID}_{songId}";

    public void SetCurrentCharacter(int index, CharacterData character) =>
        (place, testCharacter) = (index, character);

    /// <summary>The character decides what is open.</summary>
    public override void SetInfo(
        string index,
        Song shown,
        int remaining,
        bool isFavourite,
        bool isOpen,
        int total
    )
    {
        var id = testCharacter.characterID;
        int needed = shown.IsOnline ? shown.costAds : GameConfig.NUMBER_ADS_TO_UNLOCK_SONG;
        int watched = LocalProgressStore.GetAdsWatchedForCharacterTestSong(shown.id, id);
        base.SetInfo(
            index,
            shown,
            shown.unlock ? 0 : needed - watched,
            isFavourite,
            shown is { IsOnline: true, costAds: 0 }
                || LocalProgressStore.IsCharacterTestSongUnlocked(shown.id, id),
            needed
        );
        highScore?.RefreshInfo(gameMode, KeyOf(testCharacter, shown.id));
    }

    protected override SongStart ChooseStart(GameMode mode) =>
        base.ChooseStart(mode) with
        {
            Singer = place,
        };

    protected override void ReportStart() =>
        AnalyticsService.Instance.SendDesignEvent("CharacterTestFreePlay:PlaySong:" + songID);

    protected override bool IsOpenForGood =>
        LocalProgressStore.IsCharacterTestSongUnlocked(songID, testCharacter.characterID);

    protected override void UnlockForGood()
    {
        LocalProgressStore.SetCharacterTestSongUnlock(songID, testCharacter.characterID, 1);
        GameStatic.ins?.setLastSongsUnlock(songID);
        GameStatic.ins?.countTotalNumberSongUnlock();
    }
}

/// <summary>The entry of a song that is sung without its band. Analytics count it with the shooting mode.</summary>
public sealed class CharacterTestSongUIV2 : SideGameSongUI
{
    protected override string ReportName => "ShottingGameFreePlay";

    protected override string StartReportName => "ShootingGameFreePlay";
}
