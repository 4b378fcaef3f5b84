namespace Lanternfall.Art.Films;

/// <summary>
/// What opens the game: the wind takes the lanterns of a town, one small flame is left and sings, and everybody answers. Cut to
/// the bars of tools/Music/sounds/film.txt.
/// </summary>
public static class FirstLight
{
    private const float Tempo = 132;

    public static readonly Movie Movie = new("films/first-light", "Audio/firstLight", 24.4f, Draw);

    private static void Draw(SKCanvas canvas, Frame frame, float time)
    {
        float beat = time * Tempo / 60;
        if (beat < LanternSquare.End)
            LanternSquare.Draw(canvas, frame, beat);
        else if (beat < Duels.End)
            Duels.Draw(canvas, frame, beat);
        else
            Finale.Draw(canvas, frame, beat);
    }
}
