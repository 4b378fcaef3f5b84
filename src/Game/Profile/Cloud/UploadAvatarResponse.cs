/*
 * Extends the general answer with an avatar id, empty until filled.
 */
using Lanternfall.Game.Backend;

namespace Lanternfall.Game.Profile;

public sealed class UploadAvatarResponse : GeneralResponse
{
    public string avatarId = "";
}
