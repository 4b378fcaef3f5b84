using System.Text.Json.Nodes;
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Settings;

/// <summary>
/// Takes what players do, and knows the values that retune the game. This one is local: events end in a log in the
/// player's folder and leave it for nobody, and the values come from files.
/// </summary>
public sealed class AnalyticsService
{
    private static AnalyticsService? instance;

    private readonly EventLog log = new(Path.Combine(World.Current.Data.Path, "analytics.log"));
    private readonly RemoteValues values = new(World.Current);

    static AnalyticsService() => ProcessState.OnReset(() => instance = null);

    public static AnalyticsService Instance => instance ??= new AnalyticsService();

    /// <summary>Whether the values are there. From files, they are at once.</summary>
    public bool IsRemoteConfigsReady => true;

    public string GetRemoteConfigsValueAsString(string key, string missing) =>
        values.Find(key) ?? missing;

    /// <param name="id">What happened, its parts separated by colons.</param>
    public void SendDesignEvent(string id, float? value = null) =>
        log.Write(
            new JsonObject
            {
                ["event"] = "design",
                ["id"] = id,
                ["value"] = value,
            }
        );

    /// <param name="parts">One to three, from the general to the particular.</param>
    public void SendProgressionEvent(ProgressionStatus status, string[] parts, int? score = null) =>
        log.Write(
            new JsonObject
            {
                ["event"] = "progression",
                ["status"] = status.ToString(),
                ["id"] = string.Join(':', parts),
                ["score"] = score,
            }
        );

    /// <summary>The player has spent something.</summary>
    public void SendResourceSink(string currency, float amount, string itemType, string itemId) =>
        log.Write(
            new JsonObject
            {
                ["event"] = "resource",
                ["flow"] = "Sink",
                ["currency"] = currency,
                ["amount"] = amount,
                ["itemType"] = itemType,
                ["itemId"] = itemId,
            }
        );

    /// <param name="action">What became of an advertisement.</param>
    /// <param name="kind">Its format.</param>
    /// <param name="placement">The place in the game, as the network knows it.</param>
    public void SendAdEvent(string action, string kind, string network, string placement) =>
        log.Write(
            new JsonObject
            {
                ["event"] = "ad",
                ["action"] = action,
                ["kind"] = kind,
                ["network"] = network,
                ["placement"] = placement,
            }
        );
}

public enum ProgressionStatus
{
    Start,
    Complete,
    Fail,
}
