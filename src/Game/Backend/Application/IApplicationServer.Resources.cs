/*
 * Adds to the server contract the fetching of resources, singly or in detail, and the storing of
 * new ones. Each operation answers through its two actions.
 */
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Backend;

/// <summary>Characters, notes and stages that the server keeps for the player.</summary>
public partial interface IApplicationServer
{
    void GetGameResource(
        GetGameResourceRequest request,
        Action<GetGameResourceResponse>? onSuccess,
        Action? onFailed
    );

    void GetGameResourceDetail(
        GetGameResourceDetailRequest request,
        Action<GetGameResourceDetailResponse>? onSuccess,
        Action? onFailed
    );

    /// <summary>
    /// T is the request itself, so an implementation sees the concrete type that the caller passed.
    /// </summary>
    void AddGameResource<T>(T request, Action<AddGameResourceResponse>? onSuccess, Action? onFailed)
        where T : IAddResourceRequest;

    void GetCloudCharacterById(
        IdListRequest<SongCharacter> request,
        Action<GetCloudCharacterResourceResponse>? onSuccess,
        Action? onFailed
    );
}
