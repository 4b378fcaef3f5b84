/*
 * Fetches and adds what the server keeps for the player. The request itself names its action,
 * which becomes the path, so a new kind of request needs no new method here.
 */
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Backend;

/// <summary>What the server keeps for the player. It gives nobody anything that was not promised.</summary>
public sealed partial class BattleServer
{
    public override void GetGameResource(
        GetGameResourceRequest request,
        Action<GetGameResourceResponse>? onSuccess,
        Action? onFailed
    ) => requests.Post("/" + request.RequestAction, request, onSuccess, onFailed);

    public override void GetGameResourceDetail(
        GetGameResourceDetailRequest request,
        Action<GetGameResourceDetailResponse>? onSuccess,
        Action? onFailed
    ) => requests.Post("/" + request.RequestAction, request, onSuccess, onFailed);

    public override void AddGameResource<T>(
        T request,
        Action<AddGameResourceResponse>? onSuccess,
        Action? onFailed
    ) => requests.Post("/" + request.Action, request, onSuccess, onFailed);

    /// <summary>
    /// The singers field was built with an empty address and without the identity's headers, so
    /// request.Url has to be the whole address, not a path.
    /// </summary>
    public override void GetCloudCharacterById(
        IdListRequest<SongCharacter> request,
        Action<GetCloudCharacterResourceResponse>? onSuccess,
        Action? onFailed
    ) => singers.Get(request.Url, request.Queries, onSuccess, onFailed);
}
