using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Gameplay;

/// <summary>What notes, stages and other ways to play ask of the targets.</summary>
public partial class GameController
{
    internal TapAreas TapAreas => field ??= new(this);

    /// <inheritdoc cref="TapAreas.SetUp"/>
    public virtual IEnumerator SetupTapAreas() => TapAreas.SetUp();

    /// <inheritdoc cref="TapAreas.Change"/>
    public virtual void ChangeTapArea(GameObject template) => TapAreas.Change(template);

    /// <inheritdoc cref="TapAreas.HitLine"/>
    [Promised]
    public void BindPerfectArea() => TapAreas.BindHitLine();

    public void SetTapAreaTransparent() => TapAreas.SetTransparent();

    public virtual void SetTapAreaLayer() => TapAreas.SetLayer();

    /// <inheritdoc cref="TapAreas.ReadHeights"/>
    public void LoadTapAreaPositionConfig() => TapAreas.ReadHeights();

    /// <inheritdoc cref="TapAreas.FindHeight"/>
    public virtual float CalculateTapAreaPositionY() => TapAreas.FindHeight();

    /// <summary>The same for the second tap area.</summary>
    internal virtual float PerfectLinePositionY => GameConfig.PERFECT_LINE_POS_Y;

    /// <inheritdoc cref="TapArea.GoToPlace"/>
    public virtual void UpdateTapAreaPosition(float duration) =>
        Array.ForEach(TapAreas.Both, area => area.GoToPlace(duration));

    /// <inheritdoc cref="TapAreas.FollowBanner"/>
    public virtual void RefreshTapAreaPosition() => TapAreas.FollowBanner();

    /// <summary>Whether there is a second tap area.</summary>
    public bool IsNoteUpLayout() => isNoteDownToUp || isTwoBrawlerMode;

    /// <summary>The hit line.</summary>
    public Transform? GetPerfectArea(bool isRising) => TapAreas.For(isRising).Row;

    /// <inheritdoc cref="GetPerfectArea"/>
    public virtual Vector2 GetPerfectAreaPosition(bool isRising) => TapAreas.For(isRising).Position;
}
