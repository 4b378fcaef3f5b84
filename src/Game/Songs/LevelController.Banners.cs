using Lanternfall.Game.Economy;

namespace Lanternfall.Game.Songs;

public partial class LevelController
{
    /// <summary>The next screen begins with what a banner is about.</summary>
    public void Follow(MatchedGameEventModel target)
    {
        (screenId, screenName) = (target.screenId, target.screenType);
        var song = listSong.Find(song =>
            song.modId == target.screenId || song.weekId == target.screenId
        );
        currentWeek = song?.week ?? currentWeek;
    }
}
