namespace Lanternfall.Game.Backend.Supporter;

public sealed class SubscribeRequest : ExtendedRequest;
