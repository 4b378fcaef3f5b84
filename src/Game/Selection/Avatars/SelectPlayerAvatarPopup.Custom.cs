/*
 * Lets the player pick a picture from the gallery, crops and scales it to 256 by 256 and makes it
 * the avatar. OnSelectCustomAvatar opens the picker, OnImagePicked checks what came back, and Send
 * either uploads the picture or, where the client takes no avatars, gives it a local id. Both ways
 * lead to OnAvatarUploaded, which records the id, saves the picture and wears it. The loading sign
 * goes up before the picker opens, so each way out has to hide it.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Selection;

/// <summary>A picture of the player's own, which others see too.</summary>
public sealed partial class SelectPlayerAvatarPopup
{
    private const int Size = 256;

    /// <inheritdoc cref="PlayerInfoController.LoadCustomAvatarIds"/>
    private List<string> customAvatarIds = [];
    /// <summary>
    /// True from the opening of the picker until its callback; a second tap in between does
    /// nothing.
    /// </summary>
    private bool isPickingImage;

    public void OnSelectCustomAvatar()
    {
        if (isPickingImage)
            return;
        isPickingImage = true;
        SmallLoadingUI.Instance.ShowLoading(withBackground: true);
        GalleryPicker.Instance.SelectImage(OnImagePicked);
    }

    private void OnImagePicked(string? path)
    {
        isPickingImage = false;
        if (string.IsNullOrEmpty(path))
            SmallLoadingUI.Instance.HideLoading();
        else if (ImageUtils.LoadTextureFromInternalPath(path) is { } picture)
            Send(ImageUtils.CropAndScaleTexture(picture, Size, Size));
        else
        {
            DebugLog.Log("Couldn't load texture from " + path);
            SmallLoadingUI.Instance.HideLoading();
            ToastManager.Instance.Refuse("This picture can't be used".Translated());
        }
    }

    private static void TellFailure()
    {
        DebugLog.Log("Upload custom avatar failed");
        ToastManager.Instance.Refuse(
            "Your picture couldn't be sent. Please try again later.".Translated()
        );
    }

    /// <summary>
    /// Each try has a number of its own, whatever becomes of it. Where there is nobody to show it to, the picture stays on this
    /// device.
    /// </summary>
    private void Send(Picture picture)
    {
        // The number is used up before the outcome is known: with 7 stored, 8 is written and the
        // name ends in _avatar_7.jpg, so a failed try doesn't hand out 7 again.
        int number = LocalProgressStore.GetCurrentLocalAvatarId();
        LocalProgressStore.SetCurrentLocalAvatarId(number + 1);
        var name = $"{GamePlayer.CurrentPlayer.PlayerId}_avatar_{number}.jpg";
        if (!CloudFunctionClient.TakesAvatars)
        {
            var own = new UploadAvatarResponse { success = true, avatarId = $"custom_{number}" };
            SmallLoadingUI.Instance.HideLoading();
            // Here the picture is only written to this device, so a failure is told as a full disk
            // and not as a failed upload.
            if (!Guard.Run(() => OnAvatarUploaded(own, picture)))
                ToastManager.Instance.Refuse(
                    "The disk is full. Make some room and try again.".Translated()
                );
            return;
        }
        var client = ApplicationClient.Instance;
        var sending = client.PlayerInfoClient.UploadAvatar(
            new UploadAvatarRequest(name, picture),
            answer =>
            {
                if (answer is { success: true })
                    OnAvatarUploaded(answer, picture);
                else
                    TellFailure();
            },
            TellFailure
        );
        // The callbacks above tell the result; this routine takes the loading sign away once the
        // task has ended.
        client.StartRoutine(EndWaiting(sending));
    }

    /// <summary>Whatever came, the player can go on.</summary>
    private static IEnumerator EndWaiting(Task sending)
    {
        yield return Wait.Until(() => sending.IsCompleted);
        SmallLoadingUI.Instance.HideLoading();
        // Without an exception there is nothing to add, as the callbacks have already dealt with
        // the answer.
        if (sending.Exception is not { } error)
            yield break;
        DebugLog.Log(error.GetBaseException().Message);
        TellFailure();
    }

    private void OnAvatarUploaded(UploadAvatarResponse answer, Picture picture)
    {
        DebugLog.Log("Upload custom avatar success :: " + GameUtils.ToPrettyJson(answer));
        // An id that gives no path is neither listed nor worn.
        if (PlayerInfoController.MakeCustomAvatarPath(answer.avatarId) is not { Length: > 0 } path)
            return;
        // The newest picture comes first, and the whole list is saved again.
        customAvatarIds.Insert(0, answer.avatarId);
        BinaryDataStorage.Instance.Save(customAvatarIds, PlayerInfoController.CustomAvatars);
        ImageUtils.SaveTextureToInternalPath(path, picture);
        Wear(new PlayerAvatarData { avatarId = answer.avatarId, kind = PlayerAvatarKind.Custom });
    }
}
