using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;

namespace Lanternfall.Serving.Players;

/// <summary>Everybody who ever came.</summary>
internal sealed class KnownPlayers
{
    private const string Kind = "players";
    private const int MostLetters = 24;

    private readonly Shelf shelf;
    private readonly Dictionary<string, KnownPlayer> players = [];

    public KnownPlayers(Shelf shelf)
    {
        this.shelf = shelf;
        foreach (var record in shelf.ReadAll(Kind))
            if (
                JsonRecords.ReadOrNull<KnownPlayer>(record.ToJsonString()) is { } player
                && LiveMessage.IsId(player.playerId)
            )
                players[player.playerId] = player;
        // A server that is killed while two become friends, or part, may have written down only one of them.
        foreach (var player in players.Values)
            player.friends.RemoveAll(id => Find(id)?.friends.Contains(player.playerId) != true);
    }

    public IEnumerable<KnownPlayer> All => players.Values;

    public KnownPlayer? Find(string id) => players.GetValueOrDefault(id);

    /// <summary>The first key that comes with an id is the one that belongs to it.</summary>
    /// <param name="stays">Secrets of his devices so far, the present one last.</param>
    public bool Knows(string id, string key, string stays)
    {
        var keyHash = Hash(key);
        var stayHashes = stays
            .Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Select(Hash)
            .ToArray();
        // He has moved since the host copied the folder that he went back to.
        if (
            Find(id) is { stayHash.Length: > 0 } moved
            && stayHashes.SkipLast(1).Contains(moved.stayHash)
        )
            Move(id, keyHash);
        if (!IsOn(id, keyHash))
            return false;
        if (stayHashes is [.., var present] && players[id].stayHash != present)
        {
            players[id].stayHash = present;
            // Only a host who goes back to a copy needs it: a full disk keeps nobody out.
            Guard.Run(Save, players[id]);
        }
        return true;
    }

    /// <summary>Whether he plays on this device. Nobody else can, if he was never seen on any.</summary>
    /// <param name="keyHash">Of the device's key.</param>
    public bool IsOn(string id, string keyHash)
    {
        if (players.TryGetValue(id, out var player))
            return CryptographicOperations.FixedTimeEquals(
                Encoding.ASCII.GetBytes(keyHash),
                Encoding.ASCII.GetBytes(player.keyHash)
            );
        player = new KnownPlayer { playerId = id, keyHash = keyHash };
        Save(player);
        players[id] = player;
        return true;
    }

    /// <summary>He plays on this device from now on, and is not believed on any other.</summary>
    /// <inheritdoc cref="IsOn"/>
    /// <returns>Whether he played on another one before.</returns>
    public bool Move(string id, string keyHash)
    {
        if (IsOn(id, keyHash))
            return false;
        players[id].keyHash = keyHash;
        Save(players[id]);
        return true;
    }

    public void Introduce(KnownPlayer player, PlayerCard card)
    {
        card.name = Clean(card.name);
        card.avatarId = Math.Max(0, card.avatarId);
        card.avatarIdText = KeepId(card.avatarIdText);
        card.frameId = KeepId(card.frameId);
        card.favoriteCharacter = KeepId(card.favoriteCharacter);
        player.card = card;
        Save(player);
    }

    /// <summary>What the disk refuses has not happened: the player is again as he was, and hears of a failure.</summary>
    public void Save(KnownPlayer player)
    {
        try
        {
            shelf.Write(Kind, player.playerId, JsonNode.Parse(JsonRecords.Write(player)));
        }
        catch
        {
            if (shelf.Read(Kind, player.playerId) is { } last)
                JsonRecords.Fill(player, JsonTree.Parse(last.ToJsonString()));
            throw;
        }
    }

    /// <summary>Others see it: it is short, and no part of it colours their screens.</summary>
    private static string Clean(string name)
    {
        var letters = name.Where(letter => !char.IsControl(letter) && letter is not ('<' or '>'));
        return string.Concat(letters.Take(MostLetters)).Trim();
    }

    private static string Hash(string secret) =>
        Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));

    private static string KeepId(string id) => LiveMessage.IsId(id) ? id : "";
}
