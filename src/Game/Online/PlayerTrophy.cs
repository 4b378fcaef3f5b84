using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Online;

public sealed class PlayerTrophy
{
    public string playerId = "";
    public int totalTrophy;

    /// <summary>The highest week that was bought or reached, as last told.</summary>
    public int maxWeek;
    public SongTrophy[] songTrophies = [];

    /// <summary>The one balance that is saved on the device: to set it on any record changes it for all.</summary>
    public int Coin
    {
        get => LocalProgressStore.GetPlayerCoin();
        set => LocalProgressStore.SetPlayerCoin(value);
    }

    /// <summary>The highest week for battles: as far as the story is open, but never beyond the last song.</summary>
    public int MaxWeek
    {
        get
        {
            if (LevelController.ins is not { } level)
            {
                DebugLog.Log(
                    "PlayerTrophy.MaxWeek: LevelController.ins is null, returning default maxWeek value"
                );
                return Math.Max(maxWeek, 1);
            }
            int open = Math.Max(level.Story.FindLastOpen(GameMode.StoryMode), maxWeek);
            return Math.Min(level.Songs.LastWeek, Math.Max(open, 1));
        }
        set => maxWeek = value;
    }
}
