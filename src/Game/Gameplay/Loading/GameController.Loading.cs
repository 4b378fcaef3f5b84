using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>The steps of loading a song. Other ways to play take some of them in their own way.</summary>
public partial class GameController
{
    protected static IPlayerDataStorage Choices => LocalStoreHub.Instance.GetPlayerDataStorage();

    internal SongLoading Loading => field ??= new(this);
    internal StageChoice StageChoice => field ??= new(this);
    internal StageSingers Singers => field ??= new(this);
    internal StageSkins Skins => field ??= new(this);
    private SongBars Bars => field ??= new(this);

    /// <inheritdoc cref="SongLoading"/>
    public virtual IEnumerator LoadMapData(Song song) => Loading.Run(song);

    /// <inheritdoc cref="StageChoice.BuildStage"/>
    public virtual IEnumerator LoadMapObject(Song song) => StageChoice.BuildStage(song);

    /// <summary>The stage stands, but nothing on it was changed yet.</summary>
    public virtual void OnMapInstantiated(MapData stage) { }

    public virtual void OnMapDataLoaded() { }

    /// <inheritdoc cref="StageSingers.BringPlayer"/>
    public virtual IEnumerator LoadMyPlayer(MapData? donor) => Singers.BringPlayer(donor);

    /// <inheritdoc cref="StageSingers.BringPlayer"/>
    public virtual IEnumerator LoadGFPlayer(MapData? donor) => Singers.BringDrummer(donor);

    /// <inheritdoc cref="StageSingers.BringPlayer"/>
    public virtual IEnumerator LoadOPPlayer(MapData? donor) => Singers.BringRival(donor);

    public virtual void ApplyCharacterSwap(Song song)
    {
        if (PresentPlay.ins?.IsSwapped == true)
            mapData!.SwapCharacter();
    }

    public virtual void LoadDifficultyConfig(GameDifficulty difficulty)
    {
        var stage = mapData!;
        var config = stage.mapDataConfig;
        Spawner.Spacing.minTimeBetweenTwoNote = config.GetMinTimeBetweenTwoNote(difficulty);
        Spawner.Spacing.minTimeBetweenTwoSpecialNote = config.GetMinTimeBetweenTwoSpecialNote(
            difficulty
        );
        Health.TakeRules(stage, difficulty);
        stage.mapDataConfigV2.GetConfigForDifficulty().ApplyTo(stage);
    }

    public virtual IEnumerator LoadCustomHealthBar(MapData stage) => Bars.WearHealthBar(stage);

    /// <inheritdoc cref="SongBars.ReplaceHealthBar"/>
    public virtual void ReplaceHealthBar(GameObject bar) => Bars.ReplaceHealthBar(bar);

    /// <summary>Gives the health bar the colours of those who share it.</summary>
    public void LoadCustomCharacterHealthBar(Character? player, Character? opponent) =>
        healthBar?.TakeColours(player, opponent);

    public virtual void SetupCustomTimeBar() => Bars.SetUpTimeBar(mapData!);

    /// <inheritdoc cref="WarmUp"/>
    public virtual void PreCacheTemplates() => new WarmUp(this).Run();
}
