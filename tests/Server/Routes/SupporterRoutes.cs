/*
 * Adds the HTTP routes for feedback and news, and keeps both as records on the shelf. Feedback
 * gets a new id each time, while a supporter has one record per deviceId. Note rewrites that
 * record for the three subscription routes, and user-information reads it back.
 */
using System.Text.Json.Nodes;

namespace Lanternfall.Serving.Routes;

/// <summary>Feedback, and who wants news.</summary>
internal static class SupporterRoutes
{
    public static void MapSupporters(this WebApplication app, Shelf shelf)
    {
        app.MapPost(
            "/supporter/feedback",
            (JsonObject request) =>
            {
                var id = Guid.NewGuid().ToString();
                // Without feedback in the request, Write stores an empty object.
                shelf.Write("feedback", id, request["feedback"]?.DeepClone());
                return new
                {
                    success = true,
                    id,
                    message = "Thank you",
                };
            }
        );
        app.MapPost("/supporter/follow-us", (JsonObject request) => Note(request, isOn: true));
        app.MapPost("/supporter/subscribe", (JsonObject request) => Note(request, isOn: true));
        app.MapPost("/supporter/unsubscribe", (JsonObject request) => Note(request, isOn: false));
        app.MapGet(
            "/supporter/user-information",
            (string deviceId) => shelf.Read("supporters", deviceId) ?? new JsonObject()
        );

        object Note(JsonObject request, bool isOn)
        {
            // A request without an email keeps the stored one, so unsubscribing does not lose it.
            // The clone is needed because a JsonNode can have only one parent.
            shelf.Change(
                "supporters",
                request["deviceId"]!.ToString(),
                old => new JsonObject
                {
                    ["email"] = (request["email"] ?? old?["email"])?.DeepClone(),
                    ["subscribed"] = isOn,
                }
            );
            return new { success = true, subscribed = isOn };
        }
    }
}
