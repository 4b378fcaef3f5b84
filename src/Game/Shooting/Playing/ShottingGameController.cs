using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Shooting;

/// <summary>
/// The lanes are dark, and the player has one light for all of them. He swings it from lane to lane: whatever its sight covers
/// while it shines is hit, and a long note is held as long as the sight stays on it.
/// </summary>
public partial class ShottingGameController : GameController
{
    /// <summary>Notes that come closer together are a chord, in seconds.</summary>
    private const float Chord = 0.05f;

    /// <summary>The lamps of the line become dim and bright again.</summary>
    private const float DimLamps = 0.45f;
    private const float LampSeconds = 1;

    /// <summary>Where the gun is put.</summary>
    public GameObject gunContainer = null!;

    /// <summary>None until the song is loaded.</summary>
    internal GunController? currentGun;

    /// <summary>The player's notes on their way, as they are this frame.</summary>
    internal readonly List<BoxBase> notes = [];

    /// <summary>The light is on.</summary>
    internal bool IsShining => IsSelfPlaying || isShooting;

    /// <summary>The stage neither opens nor closes.</summary>
    private bool IsGunOut =>
        StageShow.IsOver && gameState is not (GameState.GAME_OVER or GameState.PRE_GAME_OVER);

    internal override bool HasLooseNotes => false;

    public override IEnumerator LoadMapData(Song song)
    {
        yield return base.LoadMapData(song);
        if (Loading.IsDone)
            TakeGun();
    }

    /// <summary>Puts the one that the player has chosen in the place of the last one.</summary>
    public void TakeGun()
    {
        var made =
            Templates.Make(GunsConfig.Folder + LocalProgressStore.currentGunId, gunContainer)
            ?? Templates.Make(GunsConfig.Folder + GameConfig.DEFAULT_GUN_ID, gunContainer);
        var gun = made?.Get<GunController>();
        if (currentGun.Exists())
        {
            gun?.AimAt(currentGun.Aim.X);
            currentGun.GameObject.Destroy();
        }
        currentGun = gun;
        FitGun();
    }

    /// <summary>One light cannot be in two lanes: of a chord one note is left.</summary>
    public override void LoadDifficultyConfig(GameDifficulty difficulty)
    {
        base.LoadDifficultyConfig(difficulty);
        var spacing = Spawner.Spacing;
        spacing.minTimeBetweenTwoNote = Math.Max(spacing.minTimeBetweenTwoNote, Chord);
    }

    /// <summary>The lanes themselves stay dark: a string of lamps shows where notes are due.</summary>
    public override IEnumerator SetupTapAreas()
    {
        if (mapData!.tapArea is { Parent: not null } own)
            own.SetActive(false);
        mapData.tapArea = null;
        yield return base.SetupTapAreas();
        if (TapAreas.Falling.Targets != null)
        {
            // A theme brings lanes along with its notes.
            ChangeTapArea(gDefaultTapArea);
            TapAreas.Falling.Row!.GameObject.SetActive(Flow.IsStarted);
        }
        var line = TapAreas.Falling.Row!.GameObject;
        var lamps = line.InChildren<Painting>(includeInactive: true)!;
        lamps.FadeTo(DimLamps, LampSeconds).Yoyo();
    }

    public override float CalculateTapAreaPositionY() => GameConfig.SHOTTING_GAME_LINE_POS_Y;

    /// <summary>The player cannot move the line.</summary>
    public override bool IsHasNoteDownToUp() => true;

    public override void UpdateTapAreaPosition(float duration)
    {
        currentGun.OrNone()?.MoveLine(TapAreas.Falling.Height * WindowFit.Scale, duration);
        base.UpdateTapAreaPosition(duration);
    }

    public override void OnSizeChange(float oldSize, float newSize)
    {
        base.OnSizeChange(oldSize, newSize);
        FitGun();
    }

    private protected override SongOutcome MakeOutcome() => new ShootingOutcome(this);

    protected override void OnFrame()
    {
        FindNotes();
        base.OnFrame();
        gunContainer.SetActive(IsGunOut);
        if (!currentGun.Exists())
            return;
        if (IsSelfPlaying)
            AimByItself(currentGun);
        else
            FollowMouse(currentGun);
        currentGun.Shine(IsShining);
        if (!notes.Exists(IsHeld))
            currentGun.StopShotEffLoop();
    }

    /// <summary>Every lane can be reached, however wide the window is.</summary>
    private void FitGun()
    {
        if (!currentGun.Exists())
            return;
        float reach = Math.Max(mainCamera.size / 2, defaulBoxPos[^1].Position.X);
        currentGun.SetGunPosXConfig(-reach, reach);
        currentGun.lanesShare = mainCamera.viewport.Width;
        currentGun.Stand(-mainCamera.size, WindowFit.Scale);
        currentGun.MoveLine(TapAreas.Falling.Height * WindowFit.Scale, 0);
    }

    private void FindNotes()
    {
        notes.Clear();
        foreach (var box in NotePools.OnTheirWay())
            if (box is { isOpponent: false, isShowNote: true })
                notes.Add(box);
    }

    private static bool IsHeld(BoxBase box) =>
        box.IsLongNote() && box is { isTouched: true, isTouchEnded: false };
}
