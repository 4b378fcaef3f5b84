using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Content;

/// <summary>
/// Somebody to sing as, with or against; skins derive from it. Where the object itself comes from is told in
/// <see cref="Load"/>.
/// </summary>
public partial class CharacterResource : ICloudAssetResource
{
    /// <summary>Also the name of its template and of what the player's choices say about it.</summary>
    public string id = "";
    public string Name = "";

    /// <summary>A remark for those who choose, in English.</summary>
    public string Description = "";

    /// <summary>Brings the icon where <see cref="iconSprite"/> is missing.</summary>
    public SpriteRenderer? iconRenderer;
    public Sprite? iconSprite;

    /// <summary>Of a bundle that comes with the game.</summary>
    public string assetBundleFilePath = "";

    /// <summary>Of a bundle on the network.</summary>
    public string cloudAssetUrl = "";
    public string packageUrl = "";

    /// <summary>Of somebody made of animated pictures.</summary>
    public CharacterGifData? gifCharacterData;

    /// <summary>Holds the template among the built-in resources.</summary>
    public string templateFolder = "chars";
    public BaseSkill[] skills = [];

    /// <summary>False for what can only be won in an event.</summary>
    public bool canUnlockByAds = true;

    /// <summary>In coins or gems.</summary>
    public int price;

    /// <summary>What the lists give to those without a price of their own.</summary>
    [NonSerialized]
    public int priceRuntime;

    /// <summary>The live event in which it is offered.</summary>
    public string avaiableInEventId = "";
    public List<CloudAssetItem> cloudAssetItems = [];
    public ResourceUnlockType unlockType;

    public virtual string Id => id;

    public virtual string CloudAssetUrl
    {
        get => cloudAssetUrl;
        set => cloudAssetUrl = value;
    }

    public virtual List<CloudAssetItem> CloudAssetItems
    {
        get => cloudAssetItems;
        set => cloudAssetItems = value;
    }

    [Promised]
    public string PackageUrl
    {
        get => packageUrl;
        set => packageUrl = value;
    }

    [Promised]
    public Sprite? IconSprite
    {
        get => iconSprite;
        set => iconSprite = value;
    }

    public Sprite? Icon => iconSprite ?? iconRenderer?.sprite;
    public bool CanUnlockByAds => canUnlockByAds;

    /// <summary>Writing it never changes a price of its own.</summary>
    public int Price
    {
        get => price > 0 ? price : priceRuntime;
        set => priceRuntime = value;
    }

    /// <summary>How the lists say it is won, where it does not say so itself.</summary>
    public ResourceUnlockType UnlockTypeRuntime { get; set; }

    [Promised]
    public bool IsBundled => assetBundleFilePath.Length > 0;
    public bool IsGifCharacter => gifCharacterData is { id.Length: > 0 };
    public IEnumerable<BaseSkill> Skills => GameConfig.ENABLE_CHARACTER_SKILL > 0 ? skills : [];

    /// <summary>The player may silence each character.</summary>
    public bool IsVoiceEnabled
    {
        get => World.Current.Preferences.GetInt(VoiceKey, 1) > 0;
        set => World.Current.Preferences.SetInt(VoiceKey, value ? 1 : 0);
    }

    /// <summary>False outside the event that offers it.</summary>
    public bool IsAvaiable =>
        avaiableInEventId.Length == 0
        || LevelController.ins?.eventService.FindEvent(avaiableInEventId) != null;

    /// <summary>Its name alone: that of a shared character also tells, in a second line, who built it.</summary>
    public string Title => GetDisplayName().Split('\n')[0];

    private string VoiceKey => "CharacterVoice" + Id;

    /// <param name="isGirlfriendOnly">Takes away what is for singers, also from the given record.</param>
    public static CharacterResource CreateFromGifData(CharacterGifData data, bool isGirlfriendOnly)
    {
        if (isGirlfriendOnly)
            data.animations = [.. data.animations.Where(one => !IsForSingers(one.name))];
        return new CharacterResource
        {
            id = data.id,
            Name = TextCaseUtils.CapitalizeFirst(data.id),
            gifCharacterData = data,
        };
    }

    public string GetDisplayName() => Name.Length > 0 ? Name : TextCaseUtils.CapitalizeFirst(Id);

    private static bool IsForSingers(string pose) =>
        pose.Contains("sing", StringComparison.OrdinalIgnoreCase)
        || pose.Contains("miss", StringComparison.OrdinalIgnoreCase);
}

/// <summary>Stands where nobody was found.</summary>
public sealed class EmptyCharacterResource : CharacterResource
{
    /// <summary>A new one each time.</summary>
    public static EmptyCharacterResource Default => new();

    public override IEnumerator Load(Component host)
    {
        yield return new LoadFailedResult();
    }
}
