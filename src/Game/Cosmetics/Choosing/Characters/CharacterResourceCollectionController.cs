using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Who sings, who drums, and against whom. Whoever is shown dances and sings on the stage.</summary>
public partial class CharacterResourceCollectionController : CharacterSelect
{
    /// <summary>"boyfriends", "girlfriends" or "opponents".</summary>
    public string collectionResourcePath = "";

    /// <summary>Of whoever is shown; pressed, they explain themselves.</summary>
    public SkillContainerController? skillContainer;

    /// <summary>Shows a picture of those who cannot come themselves.</summary>
    public Image? imgCharacterAvatar;

    /// <summary>Those whose picture was asked for.</summary>
    private readonly HashSet<string> pictured = [];

    protected override string EventHint => "This character is received from event only!";

    /// <summary>As they stand, in the lists too.</summary>
    public override Sprite? PictureOf(CharacterResource one) =>
        Dancer.StandingOf(one.Id) ?? one.Icon;

    public override void Reset()
    {
        base.Reset();
        SelectedCharacterResource.Instance.ResetSelectedCharacter();
    }

    /// <summary>The server has them for the player. They stand first in the list, and are fetched when they are shown.</summary>
    public void ShowCloudCharacters(IEnumerable<SongCharacter> characters)
    {
        foreach (var one in characters)
            SelectedCharacterResource.Instance.KeepWon(one);
        allResources = LoadCollection();
        ShowMatching();
        // He may lie at another address now.
        if (allResources.Find(one => one.Id == selectedId) is { } shown && shown != current)
            Show(shown);
    }

    /// <summary>Lets whoever is shown do something.</summary>
    public void PlayRandomAction() => previewObject.OrNone()?.Get<Character>()?.RandomAction();

    protected override void OnSelectedCellTapped() => PlayRandomAction();

    protected override List<CharacterResource> LoadCollection()
    {
        var name = Path.GetFileName(collectionResourcePath);
        var found =
            SelectedCharacterResource.Instance.GetCollection(name)?.characterResources ?? [];
        UnlockRules.Assign(found, needsPrice: true);
        listSpriteDefault = [.. found.Where(UnlockRules.IsFree).Select(one => one.Id)];
        return IsBoyfriendList ? [.. LoadWon(), .. found] : found;
    }

    /// <summary>What another screen asked for comes first.</summary>
    protected override string TakeFirstId()
    {
        if (LevelController.ins is not { Wish.Id.Length: > 0 } level)
            return InUseId;
        var wanted = level.Wish.TakeId();
        return allResources.Exists(one => one.Id == wanted) ? wanted : InUseId;
    }

    protected override IEnumerator ShowCharacterPreview(CharacterResource one)
    {
        skillContainer?.Clear();
        skillContainer?.Show(one.Skills, canTrigger: false, Explain);
        imgCharacterAvatar?.GameObject.SetActive(false);
        if (IsUnlocked(one) || (GameConfig.ENABLE_DOWNLOAD_CHARACTER_BUTTON > 0 && one.IsCached()))
            return base.ShowCharacterPreview(one);
        ShowAvatar(one);
        return Enumerable.Empty<object>().GetEnumerator();
    }

    /// <summary>For whoever is not on the device.</summary>
    protected virtual void ShowAvatar(CharacterResource one)
    {
        if (imgCharacterAvatar is not { } avatar)
            return;
        avatar.Sprite = PictureOf(one);
        avatar.GameObject.SetActive(avatar.Sprite != null);
    }

    protected override void OnLoadFailed(CharacterResource one)
    {
        base.OnLoadFailed(one);
        ShowAvatar(one);
    }

    /// <summary>The same pose as in the list, at the same place and as large as it will be.</summary>
    protected override GameObject? MakeStandIn(CharacterResource one)
    {
        if (Dancer.StandingOf(one.Id) is not { } picture)
            return null;
        var standIn = new GameObject("stand-in", tCharacterShow);
        standIn.Add(new SpriteRenderer { sprite = picture, sortingOrder = Rehearsal.InFront });
        return standIn;
    }

    protected override void PreparePreview(GameObject shown, CharacterResource one)
    {
        // Whoever makes singers reads what one lacks.
        if (LocalProgressStore.isDebugMode)
            new CharacterDataUnitTest().CheckCharacter(shown);
        if (shown.Get<Character>() is not { } singer)
            return;
        tCharacterShow!.Get<Rehearsal>()!.Welcome(singer, IsTurned, whole => OnArrived(whole, one));
        if (!singer.HasVoiceData || gButtonVoice?.Get<CharacterVoiceButton>() is not { } voice)
            return;
        voice.GameObject.SetActive(true);
        voice.Enable(one);
    }

    /// <summary>All of him is there, also what had to be fetched.</summary>
    protected virtual void OnArrived(Character singer, CharacterResource one) { }

    /// <summary>Singers look at the drummer, who looks at the player.</summary>
    private bool IsTurned(Character singer) =>
        IsBoyfriendList
            ? !singer.isBoyfriendTemplate
            : IsOpponentList && singer.isBoyfriendTemplate;

    private List<CharacterResource> LoadWon()
    {
        var singers = SelectedCharacterResource.Instance;
        List<CharacterResource> won = [.. singers.WonSingers];
        UnlockRules.Assign(won);
        foreach (var one in won)
            if (
                one.Icon == null
                && singers.WonRecords.First(record => record.Id == one.Id) is var record
                && record.avatarUrl.Length > 0
                && pictured.Add(one.Id)
            )
                StartRoutine(FetchPicture(one, record));
        return won;
    }

    private IEnumerator FetchPicture(CharacterResource one, SongCharacter record)
    {
        yield return ImageDownloader.DownloadImageCor(
            record.avatarUrl,
            record.GetAvatarPath(),
            (Sprite? picture) => one.iconSprite = picture,
            failure: null,
            allowCache: true
        );
        scroller?.Reload(keepPosition: true);
    }

    private static void Explain(ISkill skill) =>
        CommonPopup.ins.Show(skill.Name, skill.Information, close: true);
}
