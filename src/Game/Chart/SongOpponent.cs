/*
 * Fills in BaseSongResource with opponentId as the id and the default opponent; Kind is the class
 * name, so renaming changes it.
 */
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Chart;

/// <summary>The opponent in a shared song.</summary>
public class SongOpponent : BaseSongResource
{
    public string opponentId = "";

    public override string Id => opponentId;

    protected override string DefaultAssetId => PlayerDataStorage.DefaultOpponentId;

    protected override string Kind => nameof(SongOpponent);
}
