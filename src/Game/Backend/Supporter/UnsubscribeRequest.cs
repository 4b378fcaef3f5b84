namespace Lanternfall.Game.Backend.Supporter;

public sealed class UnsubscribeRequest : ExtendedRequest;
