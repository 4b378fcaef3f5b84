using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Backend;

namespace Lanternfall.Game.Profile;

/// <summary>A picture of the player's own. It travels as a form, not as JSON.</summary>
public sealed class UploadAvatarRequest(string fileName, Picture texture) : ExtendedRequest
{
    public readonly string fileName = fileName;
    public readonly Picture texture = texture;
}
