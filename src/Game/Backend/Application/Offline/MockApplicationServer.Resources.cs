/*
 * Answers requests for resources and cloud characters with responses that have nothing filled in,
 * through onSuccess and before the operation returns.
 */
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Backend;

/// <summary>Nothing is kept for the player.</summary>
public partial class MockApplicationServer
{
    public virtual void GetGameResource(
        GetGameResourceRequest request,
        Action<GetGameResourceResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new GetGameResourceResponse());
    }

    public virtual void GetGameResourceDetail(
        GetGameResourceDetailRequest request,
        Action<GetGameResourceDetailResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new GetGameResourceDetailResponse());
    }

    public virtual void AddGameResource<T>(
        T request,
        Action<AddGameResourceResponse>? onSuccess,
        Action? onFailed
    )
        where T : IAddResourceRequest
    {
        OfflineCall.Log(this);
        // Only the flag is set: the request is dropped, and GetGameResource will not list it
        // afterwards.
        onSuccess?.Invoke(new AddGameResourceResponse { success = true });
    }

    public virtual void GetCloudCharacterById(
        IdListRequest<SongCharacter> request,
        Action<GetCloudCharacterResourceResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        // The ids asked for are not read, so callers must be ready for characters that are missing
        // from the answer.
        onSuccess?.Invoke(new GetCloudCharacterResourceResponse());
    }
}
