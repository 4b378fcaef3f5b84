using System.Text.Json.Nodes;

namespace Lanternfall.Serving.Routes;

/// <summary>Keeps the progress of players who change their device.</summary>
internal static class BackupRoutes
{
    public static void MapBackups(this WebApplication app, Shelf shelf)
    {
        app.MapPost(
            "/clientData/backup",
            (JsonObject backup) =>
            {
                var id = backup["backupDataId"]?.ToString() ?? "";
                if (id.Length > 0)
                    shelf.Write("backups", id, backup["backupDatas"]?.DeepClone());
                return new { success = id.Length > 0 };
            }
        );
        app.MapGet(
            "/clientData/restore",
            (string backupDataId) =>
                new JsonObject
                {
                    ["backupDatas"] = shelf.Read("backups", backupDataId) ?? new JsonArray(),
                }
        );
    }
}
