/*
 * Stores players' feedback, and one record for each player of his email and whether he is
 * subscribed. Who the player is comes from Caller, not from what he sent. The routes to follow,
 * subscribe and unsubscribe all end in Note, and user-information reads back the record that it
 * wrote.
 */
using System.Text.Json.Nodes;
using Lanternfall.Serving.Players;

namespace Lanternfall.Serving.Routes;

/// <summary>Feedback, and who wants news. Each player sees and changes nothing but his own.</summary>
internal static class SupporterRoutes
{
    private const string Kind = "supporters";

    public static void MapSupporters(this RouteGroupBuilder players, Shelf shelf)
    {
        players.MapPost(
            "/supporter/feedback",
            (HttpContext context, JsonObject request) =>
            {
                var id = Guid.NewGuid().ToString();
                var player = Caller.Of(context).PlayerId;
                // Feedback that is missing or no object becomes an empty one, and is still stored.
                // An id or userId that was sent with it is overwritten below.
                var feedback = request["feedback"]?.DeepClone() as JsonObject ?? [];
                (feedback["id"], feedback["userId"]) = (id, player);
                shelf.Add("feedback", player, feedback);
                return new
                {
                    success = true,
                    id,
                    message = "Thank you",
                };
            }
        );
        players.MapPost("/supporter/follow-us", Subscribe);
        players.MapPost("/supporter/subscribe", Subscribe);
        players.MapPost(
            "/supporter/unsubscribe",
            (HttpContext context, JsonObject request) => Note(context, request, isOn: false)
        );
        players.MapGet(
            "/supporter/user-information",
            (HttpContext context) =>
                shelf.Read(Kind, Caller.Of(context).PlayerId) ?? new JsonObject()
        );

        object Subscribe(HttpContext context, JsonObject request) =>
            Note(context, request, isOn: true);

        object Note(HttpContext context, JsonObject request, bool isOn)
        {
            // Without an email in the request the known one stays, so whoever unsubscribes and
            // comes back need not send it again. It is cloned because a JSON node can have only
            // one parent, and this one still belongs to the request or to the old record.
            shelf.Change(
                Kind,
                Caller.Of(context).PlayerId,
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
