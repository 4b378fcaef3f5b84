using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Battles;

/// <summary>
/// Victories that the server has yet to count. They are kept until it answers and sent again from the lobby: no cup and no coin
/// is lost with a broken line, and none comes twice.
/// </summary>
internal static class OpenVictories
{
    private const string Key = "OpenBattleVictories";
    private const int Most = 20;

    private static Preferences Preferences => World.Current.Preferences;

    public static SongTrophy[] All =>
        JsonRecords.ReadOrNull<SongTrophy[]>(Preferences.GetText(Key)) ?? [];

    /// <param name="onCounted">Told when cups and coins are the player's.</param>
    public static void Send(
        IApplicationServer server,
        SongTrophy song,
        Action<BattleResultResponse> onCounted,
        Action? onFailed
    )
    {
        if (!Array.Exists(All, one => one.gameId == song.gameId))
            Keep([.. All.TakeLast(Most - 1), Shorten(song)]);
        server.WinSong(song, Count, onFailed);

        void Count(BattleResultResponse answer) =>
            Preferences.SaveTogether(() =>
            {
                var left = Array.FindAll(All, one => one.gameId != song.gameId);
                if (left.Length == All.Length)
                    return;
                Keep(left);
                BattleGameConfiguration.Instance.Player.TakeResult(answer);
                Balance.Add(CurrencyType.Coin, GameConfig.Online.WIN_SONG_COIN);
                onCounted(answer);
            });
    }

    private static void Keep(SongTrophy[] songs)
    {
        Preferences.SetText(Key, JsonRecords.Write(songs, indented: false));
        Preferences.Save();
    }

    /// <summary>Without the notes, which only serve to play against.</summary>
    private static SongTrophy Shorten(SongTrophy song) =>
        new()
        {
            playerId = song.playerId,
            songId = song.songId,
            gameId = song.gameId,
            accuracy = song.accuracy,
            character = song.character,
            difficulty = song.difficulty,
            health = song.health,
        };
}
