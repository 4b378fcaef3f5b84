namespace Lanternfall.Game.Songs;

/// <summary>What one screen asks the next one to begin with. Whoever sees to it takes it, so that it happens once.</summary>
public sealed class ScreenWish(LevelController level)
{
    /// <summary>The thing that is to be shown; empty for none.</summary>
    public string Id { get; private set; } = "";

    /// <summary>The screen, or the list on a screen, that is asked for; empty for none.</summary>
    public string Screen { get; private set; } = "";

    public void AskFor(string screen) => Screen = screen;

    /// <summary>The next screen begins with what a banner is about.</summary>
    public void Follow(MatchedGameEventModel target)
    {
        (Id, Screen) = (target.screenId, target.screenType);
        var song = level.Songs.Listed.Find(song =>
            song.modId == target.screenId || song.weekId == target.screenId
        );
        level.Play.Week = song?.week ?? level.Play.Week;
    }

    public string TakeId()
    {
        var wanted = Id;
        Id = "";
        return wanted;
    }

    public string TakeScreen()
    {
        var wanted = Screen;
        Screen = "";
        return wanted;
    }
}
