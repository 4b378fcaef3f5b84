using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Battles;

/// <summary>Shows whoever sings for one side, as soon as he is on the stage.</summary>
internal sealed class SingersFace(BattleGameController game, bool isPlayer, bool isBeaten)
    : Component
{
    protected override void OnFrame()
    {
        var singer = isPlayer ? game.mapData?.CurrentMyPlayer : game.mapData?.CurrentOpPlayer;
        GameObject.Get<Image>()!.Sprite = isBeaten ? singer?.iconDie : singer?.icon;
    }
}
