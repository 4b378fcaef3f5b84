using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Cosmetics;

/// <summary>
/// Where everything to wear is chosen. Each kind has its own list, made when it is first opened. Who wants a certain one says
/// so in <see cref="ScreenWish.Screen"/> before the screen opens.
/// </summary>
public sealed class SelectCharacterViewUI : Component
{
    public const string Theme = "Audio/looksTheme";

    /// <summary>Holds the lists.</summary>
    internal GameObject container = null!;
    internal StageFraming framing = null!;

    /// <summary>Dances for those kinds that are nobody themselves.</summary>
    internal GameObject guest = null!;

    /// <summary>One for each kind.</summary>
    internal Dictionary<SkinKind, TabHeader> tabs = [];

    private readonly Dictionary<SkinKind, CharacterSelect> lists = [];
    private CharacterSelect? open;
    private Routine? changing;

    public void Close() => open?.Close();

    internal void Open(SkinKind kind)
    {
        open?.GameObject.SetActive(false);
        framing.Fit(kind);
        changing?.Stop();
        changing = StartRoutine(framing.stage.ChangePlace(kind.Place));
        guest.SetActive(kind.HasGuest);
        open = ListOf(kind);
        open.tabCharacter = tabs[kind];
        if (open.tabCharacter is CharacterTabHeader tab)
            tab.characterSelect = (CharacterResourceCollectionController)open;
        KindShelf.Reveal(tabs[kind]);
        open.Open();
    }

    protected override void OnEnabled()
    {
        StartRoutine(PlayTheme());
        Open(TakeWanted());
        LookPictures.ReadSkins(World);
        LookPictures.ReadStages(World);
    }

    /// <summary>
    /// A routine that makes what is seen first, so that the screen never opens half empty. The scenery and the list each
    /// have a frame: all together would be felt.
    /// </summary>
    internal IEnumerator MakeAhead()
    {
        var wanted = FindWanted();
        if (lists.ContainsKey(wanted))
            yield break;
        yield return Wait.NextFrame;
        yield return framing.stage.ChangePlace(wanted.Place);
        yield return Wait.NextFrame;
        ListOf(wanted);
        yield return Wait.NextFrame;
    }

    private CharacterSelect ListOf(SkinKind kind)
    {
        if (!lists.TryGetValue(kind, out var list))
            lists[kind] = list = kind.MakeList(new LookLists(container, framing));
        return list;
    }

    /// <summary>The frame does not wait until it is read.</summary>
    private IEnumerator PlayTheme()
    {
        var reading = World.Resources.Preload<AudioClip>(Theme);
        yield return Wait.Until(() => reading.IsCompleted);
        AudioManager2.Instance.PlayBGMusic(World.Resources.Load<AudioClip>(Theme));
    }

    private static SkinKind TakeWanted()
    {
        var wanted = FindWanted();
        Log.Info("SelectCharacterViewUI OnEnable" + LevelController.ins?.Wish.TakeScreen());
        return wanted;
    }

    private static SkinKind FindWanted()
    {
        var wanted = LevelController.ins?.Wish.Screen ?? "";
        return Array.Find(SkinKinds.All, kind => kind.Way == wanted && kind.IsOn())
            ?? SkinKinds.Singers;
    }
}
