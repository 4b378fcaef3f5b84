/*
 * Adds no field of its own to what GeneralResponse holds.
 */
using Lanternfall.Game.Backend;

namespace Lanternfall.Game.Profile;

public sealed class PostPlayerInfoResponse : GeneralResponse;
