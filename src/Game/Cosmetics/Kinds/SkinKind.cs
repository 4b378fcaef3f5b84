using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Content;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Cosmetics;

/// <summary>A kind of things to wear: a row of <see cref="SkinKinds"/>.</summary>
/// <param name="prefix">All that is kept about the kind begins with it.</param>
/// <param name="english">On the shelf.</param>
/// <param name="place">The stage on which they are looked at.</param>
public class SkinKind(string prefix, Icon icon, string english, string place)
{
    public string Prefix => prefix;
    public string English { get; } = english;

    /// <summary>What one of them is, where that is not their own name.</summary>
    public string Single { get; init; } = english;
    public Icon Icon => icon;
    public string Place => place;

    /// <summary>Its switch: what is off is neither offered nor worn.</summary>
    public Func<bool> IsOn { get; init; } = static () => true;

    /// <summary>The kind of reward that brings them; none where no reward does.</summary>
    public RewardType? Reward { get; init; }

    /// <summary>How rewards name them in the log.</summary>
    public string RewardLog { get; init; } = $"character :: {prefix} --";

    /// <summary>By which <see cref="Songs.ScreenWish.Screen"/> other screens ask for them.</summary>
    public string Way { get; init; } = "";

    /// <summary>There are so many that they lie in rows, on a high sheet.</summary>
    public bool IsMany { get; init; }

    /// <summary>The player's singer dances while they are looked at.</summary>
    public bool HasGuest { get; init; }

    /// <summary>What everybody has.</summary>
    public string DefaultId { get; init; } = "";

    public Func<IEnumerable<CharacterResource>?> Find { get; init; } = static () => null;

    internal Func<LookLists, CharacterSelect> MakeList { get; init; } = null!;

    /// <summary>Of some kinds the server knows more.</summary>
    internal Func<TabHeader> MakeTab { get; init; } = static () => new TabHeader();

    /// <summary>Songs wear it from the next one on. Whoever sets it to nothing takes the choice back.</summary>
    public string InUse
    {
        get => GetInUse(prefix) is { Length: > 0 } chosen ? chosen : DefaultId;
        set => PutInUse(prefix, value);
    }

    /// <summary>What the device keeps for the kind with this prefix; empty for what everybody has.</summary>
    internal static string GetInUse(string prefix) =>
        World.Current.Preferences.GetText(KeyOf(prefix));

    /// <inheritdoc cref="GetInUse"/>
    internal static void PutInUse(string prefix, string id)
    {
        if (id.Length > 0)
            World.Current.Preferences.SetText(KeyOf(prefix), id);
        else
            World.Current.Preferences.Delete(KeyOf(prefix));
    }

    private static string KeyOf(string prefix) => prefix + "InUseCharacter";

    /// <summary>Whether songs have to be dressed in one of them.</summary>
    public bool IsWorn => IsOn() && InUse != DefaultId;

    /// <summary>What the button says that puts one in use, in English.</summary>
    public string UseEnglish => SkinKinds.Roles.Contains(this) ? "Use" : "Wear";

    /// <summary>Puts one that the player has in use, and lets everybody see it who shows what is worn.</summary>
    public void Use(string id)
    {
        InUse = id;
        World.Current.Preferences.Save();
        SelectedCharacterResource.Instance.ResetSelectedCharacter();
        CustomObjectCacheManager.Instance[this] = null;
        World.Current.FindAll<CharacterSelect>().ForEach(list => list.ShowChoice());
    }

    /// <summary>As the player is told of one that he won.</summary>
    internal WonLook Won(string id) =>
        new(UseEnglish, SkinKinds.Roles.Contains(this) ? id : "", () => Use(id));

    /// <summary>All of them; none where songs are what is chosen.</summary>
    public virtual IEnumerable<CharacterResource> All => Find() ?? [];

    /// <summary>Those that the network can renew, and that are loaded before the first song.</summary>
    internal virtual ISelectedSkins? Skins => null;

    /// <summary>Gives what the player has chosen to whoever wears it. Nothing happens while that is what everybody has.</summary>
    internal IEnumerator Wear(Action<GameObject> use)
    {
        if (!IsWorn)
            yield break;
        if (CustomObjectCacheManager.Instance[this] is { } loaded)
        {
            use(loaded);
            yield break;
        }
        foreach (var step in Skins!.LoadInUse().Steps())
        {
            if (step is LoadedObjectResult { Object: GameObject found })
                use(found);
            yield return step;
        }
    }

    /// <summary>Makes the files of the kind readable.</summary>
    internal virtual void Register(Resources resources) { }

    /// <summary>Reads what <see cref="Skins"/> needs in the background.</summary>
    internal virtual Task Preload(Resources resources) => Task.CompletedTask;
}

/// <typeparam name="T">Has all skins of the kind, and loads the one in use.</typeparam>
public sealed class SkinKind<T>(string prefix, Icon icon, string english, string place)
    : SkinKind(prefix, icon, english, place)
    where T : Singleton<T>, ISelectedSkins, new()
{
    /// <summary>The file with the list of those that are built in. Beside it, "items" has those that no list names.</summary>
    public required string Collection { get; init; }

    /// <summary>The list in a downloaded bundle.</summary>
    public string AssetName
    {
        get => field ?? Path.GetFileName(Collection);
        init;
    }

    /// <summary>Where a newer list lies; empty for the address that the list itself names.</summary>
    public required Func<string> CloudUrl { get; init; }

    /// <summary>What the player reads while the list is renewed.</summary>
    public required Func<string> Loading { get; init; }

    /// <summary>How the log names what is in use.</summary>
    public required string LogName { get; init; }

    public override IEnumerable<CharacterResource> All => Skins.All;

    internal override ISelectedSkins Skins => Singleton<T>.Instance;

    internal override void Register(Resources resources) => T.Register(resources);

    internal override Task Preload(Resources resources) => T.Preload(resources, Collection);
}
