using Lanternfall.Game.Backend;

namespace Lanternfall.Game.Profile.Cloud;

public sealed class UploadAvatarResponse : GeneralResponse
{
    public string avatarId = "";
}
