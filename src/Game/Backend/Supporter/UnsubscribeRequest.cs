/*
 * Posts only what ExtendedRequest holds, so the path alone tells it from a subscription.
 */
namespace Lanternfall.Game.Backend;

public sealed class UnsubscribeRequest : ExtendedRequest;
