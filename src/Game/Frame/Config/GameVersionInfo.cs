using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Frame;

/// <summary>Tells which version of the game this is.</summary>
public sealed class GameVersionInfo : Component
{
    public Label? gameVersionText;

    protected override void OnFirstFrame()
    {
        gameVersionText?.Say(() =>
            string.Format("version {0}".Translated(), GameConfig.GAME_VERSION_STR)
        );
    }
}
