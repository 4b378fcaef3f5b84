namespace Lanternfall.Game.Gameplay;

internal sealed class CloudOutcome(GameController game) : SongOutcome(game)
{
    /// <summary>In seconds: no song of ours is as short as that.</summary>
    private const float WholeSong = 60;

    /// <summary>Whoever shares a song of a few seconds makes nobody rich.</summary>
    public override float EarnedShare =>
        Math.Clamp((Game.musicController?.PlayedLength ?? 0) / WholeSong, 0, 1);
}
