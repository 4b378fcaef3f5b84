using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Frame.Overlays;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Notes.Skills;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Cosmetics.Choosing.Characters;

/// <summary>Who sings, who drums, and against whom. Whoever is shown dances and sings on the stage.</summary>
public class CharacterResourceCollectionController : CharacterSelect
{
    private const int InFront = 3000;
    private const float Hop = 0.5f;

    /// <summary>"boyfriends", "girlfriends" or "opponents".</summary>
    public string collectionResourcePath = "";

    /// <summary>Of whoever is shown; pressed, they explain themselves.</summary>
    public SkillContainerController? skillContainer;

    /// <summary>Shows a picture of those who cannot come themselves.</summary>
    public Image? imgCharacterAvatar;

    protected override string EventHint => "This character is received from event only!";

    /// <summary>As they stand, in the lists too.</summary>
    public override Sprite? PictureOf(CharacterResource one) =>
        World.Resources.Load<Sprite>("characters/standing#" + one.Id) ?? one.Icon;

    public override void Reset()
    {
        base.Reset();
        SelectedCharacterResource.Instance.ResetSelectedCharacter();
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
        return [.. found];
    }

    /// <summary>What another screen asked for comes first.</summary>
    protected override string TakeFirstId()
    {
        if (LevelController.ins is not { screenId.Length: > 0 } level)
            return InUseId;
        var wanted = level.screenId;
        level.screenId = "";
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

    protected override void PreparePreview(GameObject shown, CharacterResource one)
    {
        if (shown.Get<Character>() is not { } singer)
            return;
        StartRoutine(singer.LoadCharacterResource());
        singer.ResetScale(IsTurned(singer));
        singer.SetPosition(tCharacterShow!.Transform.Position);
        singer.SetSortingOrder(InFront);
        shown.Transform.LocalJumpTo(shown.Transform.LocalPosition, Hop, Hop).Unscaled();
        if (!singer.HasVoiceData || gButtonVoice?.Get<CharacterVoiceButton>() is not { } voice)
            return;
        voice.GameObject.SetActive(true);
        voice.Enable(one);
    }

    /// <summary>Singers look at the drummer, who looks at the player.</summary>
    private bool IsTurned(Character singer) =>
        IsBoyfriendList
            ? !singer.isBoyfriendTemplate
            : IsOpponentList && singer.isBoyfriendTemplate;

    private static void Explain(ISkill skill) =>
        CommonPopup.ins.Show(skill.Name, skill.Information, close: true);
}
