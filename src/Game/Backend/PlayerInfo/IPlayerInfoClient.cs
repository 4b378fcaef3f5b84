using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Backend;

/// <summary>
/// What players show each other of themselves. While that is switched off nothing is sent, and neither action is called; the
/// picture alone always goes out.
/// </summary>
public interface IPlayerInfoClient
{
    void GetPlayerInfo(
        GetPlayerInfoRequest query,
        Action<GetPlayerInfoResponse>? onSuccess,
        Action? onFailed
    );

    void PostPlayerInfo(
        PlayerInfoRowRequest request,
        Action<PostPlayerInfoResponse>? onSuccess,
        Action? onFailed
    );

    /// <summary>Done when the answer was handed on. It fails with an answer that cannot be read.</summary>
    Task UploadAvatar(
        UploadAvatarRequest request,
        Action<UploadAvatarResponse>? onSuccess,
        Action? onFailed
    );
}
