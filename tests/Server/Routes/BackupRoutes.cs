using System.Text.Json.Nodes;

namespace Lanternfall.Serving.Routes;

/// <summary>
/// Keeps the progress of players who change their device, in one place at a time: nobody gets it before the device that sent
/// it says that it has let go of it, and it is forgotten when the device that fetched it says that it has it.
/// </summary>
internal static class BackupRoutes
{
    private const string Kind = "backups";

    public static void MapBackups(this WebApplication app, Shelf shelf)
    {
        app.MapGet(
            "/clientData/waiting",
            (string backupDataId) => Describe(shelf.Read(Kind, backupDataId))
        );
        app.MapPost(
            "/clientData/backup",
            (JsonObject backup) => new { success = Keep(shelf, backup), isToConfirm = true }
        );
        app.MapGet(
            "/clientData/restore",
            (string backupDataId, string deviceId) =>
                new JsonObject
                {
                    ["backupDatas"] = HandOut(shelf, backupDataId, deviceId),
                    ["isToConfirm"] = true,
                }
        );
        app.MapPost(
            "/clientData/confirm",
            (JsonObject confirmation) =>
            {
                Confirm(shelf, confirmation);
                return new { success = true };
            }
        );
    }

    /// <summary>What is neither waiting nor fetched is not here: the device that sent it still has a copy.</summary>
    private static object Describe(JsonNode? backup)
    {
        bool isFetched = backup is JsonObject { Count: 0 };
        return new
        {
            isWaiting = IsWaiting(backup),
            isFetched,
            isMissing = !isFetched && !IsWaiting(backup),
        };
    }

    private static bool IsWaiting(JsonNode? backup) => backup?["isReady"]?.GetValue<bool>() == true;

    /// <summary>Progress that nobody has fetched yet is never replaced.</summary>
    private static bool Keep(Shelf shelf, JsonObject sent)
    {
        var id = sent["backupDataId"]?.ToString() ?? "";
        bool isKept = id.Length > 0;
        if (isKept)
            shelf.Change(
                Kind,
                id,
                known =>
                {
                    isKept = !IsWaiting(known);
                    return isKept
                        ? new JsonObject { ["backupDatas"] = sent["backupDatas"]?.DeepClone() }
                        : known!;
                }
            );
        return isKept;
    }

    /// <summary>To one device only, however often that one asks.</summary>
    private static JsonNode HandOut(Shelf shelf, string id, string device)
    {
        JsonNode entries = new JsonArray();
        if (IsWaiting(shelf.Read(Kind, id)))
            shelf.Change(
                Kind,
                id,
                backup =>
                {
                    if ((backup!["device"] ??= device).ToString() == device)
                        entries = backup["backupDatas"]!.DeepClone();
                    return backup;
                }
            );
        return entries;
    }

    private static void Confirm(Shelf shelf, JsonObject confirmation)
    {
        var id = confirmation["backupDataId"]?.ToString() ?? "";
        if (shelf.Read(Kind, id) is not { } known)
            return;
        if (confirmation["isRestored"]?.GetValue<bool>() != true)
            shelf.Change(
                Kind,
                id,
                backup =>
                {
                    backup!["isReady"] = true;
                    return backup;
                }
            );
        else if (known["device"]?.ToString() == confirmation["deviceId"]?.ToString())
            shelf.Write(Kind, id, new JsonObject());
    }
}
