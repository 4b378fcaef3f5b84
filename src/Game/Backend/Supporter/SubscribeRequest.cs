/*
 * Adds no fields: what it posts comes wholly from ExtendedRequest.
 */
namespace Lanternfall.Game.Backend;

public sealed class SubscribeRequest : ExtendedRequest;
