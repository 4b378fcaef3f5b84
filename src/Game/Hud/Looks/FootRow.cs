using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.Hud;

/// <summary>
/// What lies at the foot of the lanes: the pause button and the signs beside it. Where the player has put the hit line so low
/// that its words need that place, they lie where notes come in.
/// </summary>
internal sealed class FootRow(GameController game) : Component
{
    private const float Height = 78;

    /// <summary>Of the pause button, above the edge.</summary>
    private const float Middle = 48;

    /// <summary>From the hit line to the edge, for a word and the row.</summary>
    private const float Room = 1.8f;

    /// <returns>What the row hangs from.</returns>
    public static GameObject Add(GameObject screen, GameController game)
    {
        var row = new GameObject("foot", screen).Add<Rectangle>().Fill();
        if (!game.isNoteDownToUp)
            row.GameObject.Add(new FootRow(game));
        return row.GameObject;
    }

    protected override void OnFrame()
    {
        // The line is not placed yet while the curtain opens.
        if (!game.Loading.IsDone)
            return;
        var row = Transform.Rectangle!;
        row.AnchoredPosition = new(
            0,
            game.TapAreas.RoomBelowLine < Room
                ? PlayingHud.TopOfLanes(row.Size.Y, game.IsWide) - Height
                : RiseToKeys(row.Size.Y)
        );
    }

    /// <summary>In the widest windows the keys come down so far that they and the row make one line.</summary>
    private float RiseToKeys(float height)
    {
        float unit = height / (2 * game.LaneCamera.Size);
        float keys = (game.TapAreas.RoomBelowLine + LaneTemplate.KeyPlace.Y) * unit;
        return keys - Middle < Height / 2 ? keys - Middle : 0;
    }
}
