using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Cosmetics;

/// <summary>
/// Where everything to wear is chosen. Each kind has its own list, made when it is first opened. Who wants a certain one says
/// so in <see cref="LevelController.screenName"/> before the screen opens.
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
    internal List<TabHeader> tabs = [];

    private readonly Dictionary<LookKind, CharacterSelect> lists = [];
    private CharacterSelect? open;
    private Routine? changing;

    public void Close() => open?.Close();

    internal void Open(LookKind kind)
    {
        open?.GameObject.SetActive(false);
        framing.Fit(kind);
        changing?.Stop();
        changing = StartRoutine(framing.stage.ChangePlace(LookKinds.All[(int)kind].Place));
        guest.SetActive(LookKinds.HasGuest(kind));
        if (!lists.TryGetValue(kind, out open))
            lists[kind] = open = new LookLists(container, framing).Make(kind);
        open.tabCharacter = tabs[(int)kind];
        if (open.tabCharacter is CharacterTabHeader tab)
            tab.characterSelect = (CharacterResourceCollectionController)open;
        KindShelf.Reveal(tabs[(int)kind]);
        open.Open();
    }

    protected override void OnEnabled()
    {
        StartRoutine(PlayTheme());
        Open(TakeWanted());
        LookPictures.ReadSkins(World);
        LookPictures.ReadStages(World);
    }

    /// <summary>The frame does not wait until it is read.</summary>
    private IEnumerator PlayTheme()
    {
        var reading = World.Resources.Preload<AudioClip>(Theme);
        yield return Wait.Until(() => reading.IsCompleted);
        AudioManager2.Instance.PlayBGMusic(World.Resources.Load<AudioClip>(Theme));
    }

    private static LookKind TakeWanted()
    {
        var wanted = LevelController.ins?.screenName ?? "";
        Log.Info("SelectCharacterViewUI OnEnable" + wanted);
        LevelController.ins?.screenName = "";
        return wanted switch
        {
            "Note" => LookKind.Notes,
            "Map" => LookKind.Stages,
            "Song" => LookKind.Songs,
            "HealthBar" => LookKind.Health,
            "TouchEffect" => LookKind.Touch,
            "ComboText" => LookKind.Praise,
            "ComboTextEachTurn" => LookKind.Combo,
            "CountDownStartGame" => LookKind.Countdown,
            "CustomCharacter" => LookKind.MyOwn,
            "CustomPause" => LookKind.Pause,
            _ => LookKind.Singers,
        };
    }
}
