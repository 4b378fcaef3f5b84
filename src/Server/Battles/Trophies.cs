/*
 * Books how a battle ended for a player. Win, Lose and Draw each hand Book the change they want;
 * Book first checks the song that was sent, then runs the change, saves the player and keeps the
 * recording. Lower goes past that check and keeps no recording: it only changes the player and
 * saves him.
 */
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Online;
using Lanternfall.Serving.Players;

namespace Lanternfall.Serving.Battles;

/// <summary>What battles win and cost.</summary>
internal sealed class Trophies(KnownPlayers players, Recordings recordings)
{
    /// <summary>
    /// Holds for milestones and recorded notes together: 6,000 and 4,000 pass, one more does not.
    /// </summary>
    private const int MostNotes = 10_000;
    private const int LongestId = 200;

    /// <summary>Null for what can't be a battle that was won.</summary>
    public BattleResultResponse? Win(KnownPlayer player, SongTrophy song) =>
        song.health > 0.5f ? Book(player, song, () => player.Win(song.gameId)) : null;

    public BattleResultResponse? Lose(KnownPlayer player, SongTrophy song) =>
        Book(player, song, () => player.Lose(song));

    public BattleResultResponse? Draw(KnownPlayer player, SongTrophy song) =>
        Book(player, song, player.Draw);

    public PlayerTrophy Lower(KnownPlayer player, int trophies)
    {
        player.Lower(trophies);
        players.Save(player);
        return player.ToTrophy(player.playerId);
    }

    private BattleResultResponse? Book(
        KnownPlayer player,
        SongTrophy song,
        Func<BattleResultResponse> change
    )
    {
        // Has to come before the change, so that a refused song leaves the player and the
        // recordings untouched.
        if (!IsSound(song))
            return null;
        var result = change();
        players.Save(player);
        recordings.Keep(player, song);
        return result;
    }

    /// <summary>
    /// A number that is NaN fails these comparisons too, for accuracy as for health.
    /// </summary>
    private static bool IsSound(SongTrophy song) =>
        PathGuard.IsPlainName(song.songId)
        && song.gameId.Length <= LongestId
        && Enum.IsDefined(song.difficulty)
        && song.character is 0 or 1
        && song.accuracy <= 1
        && song.health is >= 0 and <= 1
        && song.noteMilestones.Length + song.recordingNotes.Length <= MostNotes
        && !song.noteMilestones.Contains(null)
        && !song.recordingNotes.Contains(null);
}
