using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// Leads a song from loading to its result. Every way to play has its own kind, which overrides what it does differently.
/// Public fields are what the scene brings; all else is state.
/// </summary>
public partial class GameController : SceneController, IGameScoreCounter, IAutoPlaySkillObject
{
    public const int SCORE_NOTE_SINGLE = 1;
    public const int SCORE_NOTE_BONUS = 5;
    public const int NUMBER_NOTE_BONUS = 150;
    public const int NUMBER_NOTE_GEN_BEFORE = 5;
    public const int TOTAL_NOTE_ABS_PER_SONG = 400;
    public const int NEXT_ROUND_STATE = 1;
    public const int NEXT_BONUS_TIME = 2;
    public const int PREVIEW_MODE = 99;
    public const float DEFAULT_BOX_SIZE_OF_NOTE_SINGLE = 2.8f;
    public const float TIME_CHECK_GEN_NOTE = 0.2f;
    public const float TIME_RESET_DELAY = 0.25f;

    /// <summary>The one of the scene that was opened last.</summary>
    public static GameController? THIS { get; private set; }

    /// <summary>Notes hang under it, and it carries them along the lanes.</summary>
    public GameObject boxsContainer = null!;
    public GameObject boxSquareTemplate = null!;
    public GameObject boxSquareLongTemplate = null!;
    public GameObject? touchEffectTemplate;

    /// <summary>For stages that bring no tap area of their own.</summary>
    public GameObject gDefaultTapArea = null!;

    /// <summary>Where notes set out, by lane.</summary>
    public Transform[] defaulBoxPos = [];

    /// <summary>Sees the lanes.</summary>
    public Camera mainCamera = null!;

    /// <summary>Sees the stage.</summary>
    public Camera? mapCamera;

    /// <summary>Notes come along lanes. Where they don't, stage and notes share all of the window.</summary>
    internal virtual bool HasLanes => true;

    /// <summary>The lanes stand beside the stage, not below or above it. So they stay, whatever becomes of the window.</summary>
    public bool IsWide { get; internal set; }

    /// <summary>Where sung words stand in a wide window: so far above its foot, as a share of what is seen of the stage.</summary>
    internal virtual float WordsWhenWide => 0.18f;

    /// <summary>Takes a sung line away from the stage.</summary>
    /// <param name="width">Of the longest line, in its own units.</param>
    internal virtual bool PlaceSungWords(GameObject line, float width) => false;

    /// <summary>The stage stands between two lanes and two lanes.</summary>
    internal bool AreLanesParted => IsWide && WideWindow.IsParted;
    public MusicController? musicController;
    public Transform bottom1Transform = null!;
    public Transform topTransform = null!;
    public TextScoreBonusEffect? defaultTextScoreBonusEffect;

    /// <summary>The stage stands on it. It moves, so that whoever sings is in the middle.</summary>
    public GameObject? background;
    public HealthBar? healthBar;
    public MusicTimeBar? timeBar;
    public GameUI? gameUI;
    public SkillContainerController? skillContainer;
    public GameObject? playerCombo200EffectTemplate;
    public Material? playerCombo200EffectMaterial;

    /// <summary>Notes rise from the bottom instead of falling.</summary>
    public bool isNoteDownToUp;

    /// <summary>Two players share the screen.</summary>
    public bool isTwoBrawlerMode;

    /// <summary>The stage begins to move with the music.</summary>
    public Signal onGameStart = new();

    /// <summary>The loaded stage.</summary>
    internal MapData? mapData;
    internal string songID = "";

    static GameController() => ProcessState.OnReset(() => (THIS, notDie) = (null, false));
}
