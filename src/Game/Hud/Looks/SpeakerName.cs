using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>Tells who talks, in the words of the song that is about to be sung.</summary>
internal sealed class SpeakerName : Component
{
    public Label? label;
    public bool isPlayer;

    protected override void OnEnabled()
    {
        var stage = GameStatic.ins?.gameController.OrNone()?.mapData;
        label?.Text = isPlayer
            ? Capital(stage?.myPlayer?.GameObject.Name ?? "")
            : LevelController.ins?.GetCurrentSong()?.singer ?? "";
    }

    private static string Capital(string name) =>
        name == "" ? name : char.ToUpperInvariant(name[0]) + name[1..];
}
