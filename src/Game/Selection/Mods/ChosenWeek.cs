/*
 * Shows one week as a poster with its singers and rebuilds it whenever another is chosen. Show
 * starts a routine that waits for the week's pictures, clears the old poster and builds the new
 * one, so the old week stays in sight until then. A press on the poster calls open, and the button
 * on it calls play. Both must be set when the component is made.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Selection;

/// <summary>The chosen week over the mod list, with who sings there. A press leads to its songs.</summary>
public sealed class ChosenWeek : Component
{
    public const float Height = 320;

    /// <summary>Begins the week.</summary>
    public required Action play;

    /// <summary>Leaves the list for the screen where the week is told of at length.</summary>
    public required Action open;

    private Routine? changing;

    public void Show(int week)
    {
        // Without this an earlier week whose pictures come late could replace the one chosen last.
        changing?.Stop();
        changing = StartRoutine(Change(week));
    }

    private IEnumerator Change(int week)
    {
        var reading = WeekPlaces.Preload(World, LevelController.ins!.Catalogue.GetWeekId(week));
        yield return Wait.Until(() => reading.IsCompleted);
        foreach (var old in GameObject.Children)
            old.Destroy();
        GameObject.Build("chosen", GameObject, root => Build(root, week));
    }

    private void Build(GameObject root, int week)
    {
        var level = LevelController.ins!;
        var weekId = level.Catalogue.GetWeekId(week);
        root.Add<Rectangle>().Fill();
        var poster = root.AddPoster(
            new(Space.Width, Height),
            WeekPlaces.PictureOf(weekId),
            level.Songs.GetWeekTitle(week)
        );
        poster.Clicked.Bind(open);
        var stage = poster.GameObject;
        // A week without a host shows only the singer that is added below.
        if (WeekPlaces.HostOf(weekId) is { } host)
            stage.AddDancerOnStage(host, 1.05f).At(Anchor.BottomRight, 268, 36);
        stage.AddDancerOnStage("wick", 1.12f).At(Anchor.BottomRight, 106, 36);
        // A closed week gets a badge in the place of the button, so play cannot be called from
        // here, while the poster still opens.
        if (WeekSelect.CanPlayWeek(week))
        {
            var button = stage.AddButton("Play", new(160, 54), Skin.Amber, Icon.Play);
            button.At(Anchor.BottomLeft, 30, 28).Clicked.Bind(play);
        }
        else
            stage
                .AddBadge("FINISH PREVIOUS WEEK TO UNLOCK", Skin.Night, Icon.Lock)
                .GameObject.Parent!.At(Anchor.BottomLeft, 30, 28);
    }
}
