/*
 * Exchanges player info rows with the leaderboard function and uploads avatar pictures to a
 * function of their own. Rows go through HttpClient and Send of the base class and depend on a
 * switch in the game's configuration. An upload is a multipart form posted directly, which a
 * routine on the host waits for while the caller holds a task.
 */
using Lanternfall.Engine.Network;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Backend;

public sealed class CloudFunctionClient(Component host) : ApiClientBase(host), IPlayerInfoClient
{
    private static readonly CloudFunction Board = new("LEADERBOARD", "songLeaderboard");
    private static readonly CloudFunction Avatars = new("USER_ASSET", "userAsset");

    /// <summary>There is somebody to send a picture to.</summary>
    public static bool TakesAvatars => Avatars.Address.Length > 0;

    /// <summary>
    /// Guards the rows alone; UploadAvatar does not ask it.
    /// </summary>
    private static bool IsOn => GameConfig.PLAYER_INFO_CLOUD_ENABLE > 0;

    public void GetPlayerInfo(
        GetPlayerInfoRequest query,
        Action<GetPlayerInfoResponse>? onSuccess,
        Action? onFailed
    )
    {
        // Ends without calling either action, so nothing may wait for one while the switch is off.
        if (!IsOn)
            return;
        DebugLog.Log("GetPlayerInfo " + GameUtils.ToPrettyJson(query));
        var queries = new Dictionary<string, string> { ["leaderboardKey"] = query.leaderboardKey };
        Send(
            HttpClient.Get(Board.Address + "/leaderboard", Board.Headers, queries),
            onSuccess,
            onFailed
        );
    }

    public void PostPlayerInfo(
        PlayerInfoRowRequest request,
        Action<PostPlayerInfoResponse>? onSuccess,
        Action? onFailed
    )
    {
        if (!IsOn)
            return;
        DebugLog.Log("PostPlayerInfo " + GameUtils.ToPrettyJson(request));
        // OwnHeaders proves which device writes, whereas reading above needs the token alone.
        Send(
            HttpClient.Post(Board.Address + "/leaderboard", request, Board.OwnHeaders),
            onSuccess,
            onFailed
        );
    }

    public Task UploadAvatar(
        UploadAvatarRequest request,
        Action<UploadAvatarResponse>? onSuccess,
        Action? onFailed
    )
    {
        // The bytes are JPEG, so the part's content type has to say the same.
        var picture = new ByteArrayContent(request.texture.ToJpeg());
        picture.Headers.ContentType = new("image/jpeg");
        var form = new MultipartFormDataContent
        {
            { new StringContent(request.deviceId), "deviceId" },
            { picture, "avatar", request.fileName },
        };
        var transfer = World.Current.Web.Post(
            Avatars.Address + "/avatar/file",
            form,
            Avatars.OwnHeaders
        );
        // Links the routine to the task: the caller awaits the task, and Await settles it once an
        // action has run.
        var done = new TaskCompletionSource();
        Host.StartRoutine(Await(transfer, onSuccess, onFailed, done));
        return done.Task;
    }

    private static IEnumerator Await(
        Transfer transfer,
        Action<UploadAvatarResponse>? onSuccess,
        Action? onFailed,
        TaskCompletionSource done
    )
    {
        // Status, Failure and Text are looked at only after the transfer has ended.
        yield return transfer;
        try
        {
            // A transfer can end without a failure and still be refused: status 404 leads to
            // onFailed, 204 to onSuccess.
            if (transfer.Failure == null && transfer.Status is >= 200 and < 300)
                onSuccess?.Invoke(JsonRecords.Read<UploadAvatarResponse>(transfer.Text)!);
            else
                onFailed?.Invoke();
            // Reached after onFailed too, so a completed task means that the outcome was told, not
            // that the picture was accepted.
            done.SetResult();
        }
        catch (Exception error)
        {
            // Unreadable JSON or an exception from a caller's action ends up in the task, so
            // whoever awaits it sees the error.
            done.SetException(error);
        }
    }
}

/// <summary>
/// One function of the backend. Where it is and which token it asks for belong to the installation: LANTERNFALL_TIME_URL and
/// LANTERNFALL_TIME_TOKEN, for one.
/// </summary>
internal sealed record CloudFunction(string Setting, string Name)
{
    /// <summary>
    /// For "LEADERBOARD" the setting is LEADERBOARD_URL, and "/songLeaderboard" is passed with it.
    /// </summary>
    public string Address => LocalSettings.GetAddress(Setting + "_URL", "/" + Name);

    /// <summary>Never to be logged.</summary>
    public Dictionary<string, string> Headers =>
        new() { ["cloudToken"] = LocalSettings.Get(Setting + "_TOKEN") };

    /// <summary>For what nobody else may do or know: they prove who asks. Never to be logged.</summary>
    public Dictionary<string, string> OwnHeaders =>
        new([.. Headers, .. OnlineIdentity.OfDevice.Headers]);
}
