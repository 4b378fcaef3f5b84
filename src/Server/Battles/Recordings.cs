using System.Text.Json.Nodes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Online;
using Lanternfall.Game.Songs;
using Lanternfall.Serving.Players;

namespace Lanternfall.Serving.Battles;

/// <summary>
/// How players have sung, so that they can be opponents while they are away. Notes are known by their place in the song, so a
/// recording fits only the same song, difficulty and side.
/// </summary>
internal sealed class Recordings(Shelf shelf)
{
    private const string Kind = "recordings";

    /// <summary>Of one part of one song, the newest ones.</summary>
    private const int Most = 20;

    public void Keep(KnownPlayer player, SongTrophy song)
    {
        if (song.recordingNotes.Length == 0)
            return;
        var foes = Read(song.songId, song.difficulty, song.character)
            .Where(one => one.id != player.playerId)
            .Prepend(Describe(player, song))
            .Take(Most);
        shelf.Write(
            Kind,
            KeyOf(song.songId, song.difficulty, song.character),
            JsonNode.Parse(JsonRecords.Write(foes))
        );
    }

    /// <summary>Somebody else of about the player's strength, on the other side.</summary>
    public FakeFoe Find(KnownPlayer player, FakeFoeRequest request)
    {
        int side = request.character == 0 ? 1 : 0;
        var difficulty = (GameDifficulty)request.difficulty;
        return Read(request.songId, difficulty, side)
                .Where(one => one.id != player.playerId)
                .MinBy(one => Math.Abs(one.totalTrophy - player.totalTrophy))
            ?? MadeUpFoe.Create(request, player.totalTrophy, Random.Shared);
    }

    private static string KeyOf(string songId, GameDifficulty difficulty, int side) =>
        $"{songId} {difficulty} {side}";

    private static FakeFoe Describe(KnownPlayer player, SongTrophy song) =>
        new()
        {
            id = player.playerId,
            name = player.card.name,
            avatarId = player.card.avatarId,
            favoriteCharacter = player.card.favoriteCharacter,
            level = player.Level,
            totalTrophy = player.totalTrophy,
            touchAccuracy = Math.Clamp(song.accuracy, 0, 1),
            difficulty = song.difficulty,
            character = song.character,
            noteMilestones = song.noteMilestones,
            recordingNotes = song.recordingNotes,
        };

    private FakeFoe[] Read(string songId, GameDifficulty difficulty, int side) =>
        shelf.Read(Kind, KeyOf(songId, difficulty, side)) is { } kept
            ? JsonRecords.Read<FakeFoe[]>(kept.ToJsonString()) ?? []
            : [];
}
