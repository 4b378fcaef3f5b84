using System.Text.Json.Nodes;
using Lanternfall.Serving.Battles;
using Lanternfall.Serving.Players;
using Microsoft.AspNetCore.Mvc;

namespace Lanternfall.Serving.Routes;

/// <summary>
/// Keeps the progress of players who change their device, in one place at a time: nobody gets it before the device that sent
/// it says that it has let go of it, and it is forgotten when the device that fetched it says that it has it. The player moves
/// with it: whoever fetches it is him from then on, and no other device is.
/// </summary>
internal static class BackupRoutes
{
    private const string Kind = "backups";

    /// <summary>Pictures of the player's own come with his progress.</summary>
    private const int MostBytes = 30 << 20;

    /// <param name="server">Names it. No other one has lost what this one got.</param>
    public static void MapBackups(
        this RouteGroupBuilder players,
        Shelf shelf,
        Lobby lobby,
        string server
    )
    {
        players = TakeTurns(players);
        players.MapGet(
            "/clientData/waiting",
            (string backupDataId) =>
            {
                ForgetFetched(shelf, lobby, backupDataId);
                return Describe(shelf.Read(Kind, backupDataId), server);
            }
        );
        players
            .MapPost(
                "/clientData/backup",
                (HttpContext context, JsonObject backup) =>
                {
                    ForgetFetched(shelf, lobby, backup["backupDataId"]?.ToString() ?? "");
                    var device = Caller.Of(context).Device;
                    var player = backup["deviceId"]?.ToString() ?? "";
                    var move = Guid.NewGuid().ToString("N");
                    bool isHere =
                        Credentials.IsPlayer(player)
                        && lobby.Ask(players => players.IsOn(player, device));
                    return new
                    {
                        success = isHere
                            && shelf.HasRoom
                            && Keep(shelf, backup, move, player, device),
                        isToConfirm = true,
                        move,
                        isElsewhere = !isHere,
                        server,
                    };
                }
            )
            .WithMetadata(new RequestSizeLimitAttribute(MostBytes));
        players.MapGet(
            "/clientData/restore",
            (HttpContext context, string backupDataId) =>
            {
                ForgetFetched(shelf, lobby, backupDataId);
                var device = Caller.Of(context).Device;
                var backup = HandOut(shelf, backupDataId, device);
                var player = backup?["player"]?.ToString() ?? "";
                if (player.Length > 0)
                    lobby.Ask(players => players.Move(player, device));
                return new JsonObject
                {
                    ["backupDatas"] = backup?["backupDatas"]?.DeepClone() ?? new JsonArray(),
                    ["isToConfirm"] = true,
                    ["move"] = backup?["move"]?.DeepClone(),
                    ["server"] = server,
                    ["playerId"] = player,
                };
            }
        );
        players.MapPost(
            "/clientData/confirm",
            (HttpContext context, JsonObject confirmation) =>
            {
                Confirm(shelf, confirmation, Caller.Of(context).Device);
                return new { success = true, server };
            }
        );
    }

    /// <summary>
    /// Progress with pictures is large. Whoever asks for his waits for others who do, so that nobody else has to wait for them.
    /// </summary>
    private static RouteGroupBuilder TakeTurns(RouteGroupBuilder players)
    {
        var turn = new SemaphoreSlim(1);
        var group = players.MapGroup("");
        group.AddEndpointFilter(
            async (call, next) =>
            {
                await turn.WaitAsync();
                try
                {
                    return await next(call);
                }
                finally
                {
                    turn.Release();
                }
            }
        );
        return group;
    }

    /// <summary>A host who went back to an older copy may have progress again whose player has been on another device since.</summary>
    private static void ForgetFetched(Shelf shelf, Lobby lobby, string id)
    {
        if (
            shelf.Read(Kind, id) is JsonObject backup
            && backup["from"]?.ToString() is { } from
            && lobby.Ask(players => players.Find(backup["player"]?.ToString() ?? "")?.keyHash)
                is { } present
            && present != from
            && present != backup["to"]?.ToString()
        )
            shelf.Write(Kind, id, new JsonObject());
    }

    /// <summary>What is neither waiting nor fetched is not here: the device that sent it still has a copy.</summary>
    private static object Describe(JsonNode? backup, string server)
    {
        bool isFetched = backup is JsonObject { Count: 0 };
        return new
        {
            isWaiting = IsWaiting(backup),
            isFetched,
            isMissing = !isFetched && !IsWaiting(backup),
            server,
        };
    }

    private static bool IsWaiting(JsonNode? backup) => backup?["isReady"]?.GetValue<bool>() == true;

    /// <summary>Progress that nobody has fetched yet is never replaced, nor that of another device.</summary>
    private static bool Keep(
        Shelf shelf,
        JsonObject sent,
        string move,
        string player,
        string device
    )
    {
        var id = sent["backupDataId"]?.ToString() ?? "";
        bool isKept = id.Length > 0;
        if (isKept)
            shelf.Change(
                Kind,
                id,
                known =>
                {
                    isKept = !IsWaiting(known) && IsOf(known, "from", device);
                    return isKept
                        ? new JsonObject
                        {
                            ["move"] = move,
                            ["player"] = player,
                            ["from"] = device,
                            ["backupDatas"] = sent["backupDatas"]?.DeepClone(),
                        }
                        : known!;
                }
            );
        return isKept;
    }

    /// <summary>To one device only, however often that one asks.</summary>
    private static JsonNode? HandOut(Shelf shelf, string id, string device)
    {
        if (!IsWaiting(shelf.Read(Kind, id)))
            return null;
        var backup = shelf.Change(
            Kind,
            id,
            known =>
            {
                if (IsWaiting(known))
                    known!["to"] ??= device;
                return known!;
            }
        );
        return IsWaiting(backup) && IsOf(backup, "to", device) ? backup : null;
    }

    private static void Confirm(Shelf shelf, JsonObject confirmation, string device)
    {
        var id = confirmation["backupDataId"]?.ToString() ?? "";
        if (shelf.Read(Kind, id) != null)
            shelf.Change(Kind, id, known => Confirm(known!, confirmation, device));
    }

    /// <summary>What is said of another move than the one that is open comes too late, and changes nothing.</summary>
    private static JsonNode Confirm(JsonNode backup, JsonObject confirmation, string device)
    {
        bool isOpen =
            backup["backupDatas"] != null
            && (backup["move"] ?? "").ToString() == (confirmation["move"] ?? "").ToString();
        bool isRestored = confirmation["isRestored"]?.GetValue<bool>() == true;
        // Older servers have not written down who fetched it.
        if (isOpen && isRestored && IsOf(backup, "to", device))
            return new JsonObject();
        if (isOpen && !isRestored && IsOf(backup, "from", device))
            backup["isReady"] = true;
        return backup;
    }

    /// <summary>Or of nobody yet.</summary>
    private static bool IsOf(JsonNode? backup, string end, string device) =>
        (backup?[end]?.ToString() ?? device) == device;
}
