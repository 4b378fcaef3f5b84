/*
 * Books what a battle changes for a player. Win, Lose and Draw choose the change and hand it to
 * Book, which checks the song, changes the player, saves him and keeps the recording; a song that
 * fails the check gives null and changes no total. The flag hasPaidForLeaving links Lose with
 * Lower, so that one battle that was left isn't paid for twice.
 */
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend.Application;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;

namespace Lanternfall.Serving.Battles;

/// <summary>What battles win and cost.</summary>
internal sealed class Trophies(KnownPlayers players, Recordings recordings)
{
    private const int ForWinning = 12;
    private const int ForLosing = -8;
    /// <summary>
    /// For milestones and recorded notes together.
    /// </summary>
    private const int MostNotes = 10_000;

    /// <summary>Null for what can't be a battle that was won.</summary>
    public BattleResultResponse? Win(KnownPlayer player, SongTrophy song) =>
        song.health > 0.5f ? Book(player, song, ForWinning) : null;

    /// <summary>Whoever leaves pays more. He has hit nothing and has no health.</summary>
    public BattleResultResponse? Lose(KnownPlayer player, SongTrophy song)
    {
        bool hasLeft = song is { health: 0, accuracy: 0, recordingNotes: [] };
        int price = hasLeft ? -GameConfig.Online.QUIT_GAME_CROWN_PENALTY : ForLosing;
        var result = Book(player, song, price);
        // Must come after Book, which clears the flag for every battle it books.
        player.hasPaidForLeaving = result != null && hasLeft;
        return result;
    }

    public BattleResultResponse? Draw(KnownPlayer player, SongTrophy song) => Book(player, song, 0);

    /// <summary>The game asks for this after a battle that was left. It may have told of it before.</summary>
    public PlayerTrophy Lower(KnownPlayer player, int trophies)
    {
        // Can only lower the total: of 30 trophies, a request for 50 leaves 30 and one for -5
        // leaves 0.
        if (!player.hasPaidForLeaving)
            player.totalTrophy = Math.Clamp(trophies, 0, player.totalTrophy);
        player.hasPaidForLeaving = false;
        players.Save(player);
        return player.ToTrophy();
    }

    private BattleResultResponse? Book(KnownPlayer player, SongTrophy song, int change)
    {
        if (!IsSound(song))
            return null;
        int before = player.totalTrophy;
        // Never below zero. Whoever has 5 and loses 8 ends at 0, and the answer reports a change
        // of -5.
        player.totalTrophy = Math.Max(0, before + change);
        // Draws and defeats count as well. Level follows from this number, so the answer is made
        // afterwards.
        player.battles++;
        player.hasPaidForLeaving = false;
        players.Save(player);
        recordings.Keep(player, song);
        return new BattleResultResponse
        {
            totalTrophy = player.totalTrophy,
            changedTrophy = player.totalTrophy - before,
            level = player.Level,
        };
    }

    private static bool IsSound(SongTrophy song) =>
        PathGuard.IsPlainName(song.songId)
        && Enum.IsDefined(song.difficulty)
        && song.character is 0 or 1
        && song.accuracy <= 1
        && song.health is >= 0 and <= 1
        && song.noteMilestones.Length + song.recordingNotes.Length <= MostNotes
        && !song.noteMilestones.Contains(null)
        && !song.recordingNotes.Contains(null);
}
