using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Cosmetics;

/// <summary>One thing to wear in a list. It shows another one when its row scrolls away.</summary>
public class CharacterSelectCell : Component
{
    /// <summary>The list that it belongs to, which decides everything.</summary>
    public CharacterSelect? BGSelect;
    public Image? image;
    public Label? txtName;

    /// <summary>Looks different while it is locked, shown or in use.</summary>
    public CellLook? look;

    /// <summary>Seen on what is not on the device yet.</summary>
    public GameObject? downloadButton;

    /// <summary>Seen while it is on its way.</summary>
    public GameObject? iconLoading;

    private CharacterResource? resource;

    public CharacterResource CharacterResource => resource ?? EmptyCharacterResource.Default;
    public string characterModel => resource?.Id ?? "";

    [Promised]
    public string characterName => CharacterResource.GetDisplayName();
    public bool isLock { get; private set; }
    public bool isSelect { get; private set; }
    public bool isInUse { get; private set; }

    /// <summary>Says that it is in use.</summary>
    public Icon UseSign { get; set; } = Icon.Check;

    public virtual void Show(CharacterResource shown)
    {
        resource = shown;
        image?.Sprite = BGSelect?.PictureOf(shown) ?? shown.Icon;
        image?.IsEnabled = image.Sprite != null;
        txtName?.Say(() => shown.Title.Translated());
        ShowDownload();
    }

    public virtual void UpdateStatus(bool isLocked, string selectedId, bool isInUse)
    {
        isLock = isLocked;
        isSelect = selectedId == characterModel;
        this.isInUse = isInUse;
        look?.ShowState(this);
    }

    public void OnClick() => BGSelect?.OnCellClick(this);

    public void OnClickDownloadButton()
    {
        DownloadManager.Instance?.DownloadCharacter(
            CharacterResource,
            onSuccess: OnDownloadFinished,
            onFailure: _ => ShowDownload(),
            onProgress: null
        );
        ShowDownload();
    }

    /// <summary>The thing was won just now.</summary>
    public virtual void OnUnlock()
    {
        if (image?.Transform is not { } picture)
            return;
        World.Tweens.Kill(picture);
        picture.PunchScale(new(0.3f), 0.5f, 6);
    }

    private void OnDownloadFinished(CharacterResource downloaded)
    {
        ShowDownload();
        if (BGSelect.Exists())
            BGSelect.OnDownloaded(downloaded);
    }

    /// <summary>When a download ends, the cell may long show something else, or be gone.</summary>
    internal void ShowDownload()
    {
        if (!this.Exists())
            return;
        bool isMissing =
            GameConfig.ENABLE_DOWNLOAD_CHARACTER_BUTTON > 0 && !CharacterResource.IsCached();
        bool isComing = DownloadManager.Instance?.IsDownloadingCharacter(CharacterResource) == true;
        downloadButton?.SetActive(isMissing);
        iconLoading?.SetActive(isMissing && isComing);
    }
}
