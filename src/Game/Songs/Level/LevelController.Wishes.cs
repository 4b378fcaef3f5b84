using Lanternfall.Game.Economy;

namespace Lanternfall.Game.Songs;

/// <summary>What one screen asks the next one to begin with. Whoever sees to it takes it, so that it happens once.</summary>
public partial class LevelController
{
    /// <summary>The thing that is to be shown; empty for none.</summary>
    public string screenId { get; private set; } = "";

    /// <summary>The screen, or the list on a screen, that is asked for; empty for none.</summary>
    public string screenName { get; private set; } = "";

    public void AskFor(string screen) => screenName = screen;

    /// <summary>The next screen begins with what a banner is about.</summary>
    public void Follow(MatchedGameEventModel target)
    {
        (screenId, screenName) = (target.screenId, target.screenType);
        var song = Songs.Listed.Find(song =>
            song.modId == target.screenId || song.weekId == target.screenId
        );
        currentWeek = song?.week ?? currentWeek;
    }

    public string TakeScreenId()
    {
        var wanted = screenId;
        screenId = "";
        return wanted;
    }

    public string TakeScreenName()
    {
        var wanted = screenName;
        screenName = "";
        return wanted;
    }
}
