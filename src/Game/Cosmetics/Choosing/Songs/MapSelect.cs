using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Paper.Shared;

namespace Lanternfall.Game.Cosmetics.Choosing.Songs;

/// <summary>On which stage the next songs are sung. The chosen one is the stage that the player looks at.</summary>
public sealed class MapSelect : SongListController
{
    internal LiveStage stage = null!;

    public MapSelect() => selectId = CHARACTER_SELECT_ID_MAP;

    protected override string DefaultId => "default-map";
    protected override string DefaultName => "Default Map";
    protected override string EventHint => "This map is received from event only!";

    protected override bool CanBeTaken(Song song) => song.isSelectBackground;

    protected override IEnumerator RunPreview(CharacterResource one) =>
        stage.ChangePlace(((SongResource)one).song.weekId);
}
