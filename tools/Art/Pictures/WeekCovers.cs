using Lanternfall.Art.Sheets;
using Lanternfall.Art.Stages;

namespace Lanternfall.Art.Pictures;

/// <summary>
/// Every week's stage without its singers: whoever shows it puts them in front. The files bear the stages' ids.
/// </summary>
public static class WeekCovers
{
    public static void Save(string content)
    {
        foreach (var (_, _, stage) in Story.Weeks)
            PictureFile.Save(
                Path.Combine(content, $"pictures/weeks/{stage.Id}.webp"),
                new(Stage.Middle - 540, 230, Stage.Middle + 540, 838),
                .9f,
                canvas => stage.DrawBehindSingers(canvas, new Beat(0))
            );
    }
}
