using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Selection;

/// <summary>The scenery of the week. It changes behind a curtain, a moment after the choice: who steps on loads nothing.</summary>
public sealed partial class WeekSelect
{
    private const float CurtainSeconds = 0.2f;

    /// <summary>From the upper edge of the picture, which is lower where the stage is beside the screen.</summary>
    public const float ArrowTop = 256;
    private const float ArrowTopAside = 146;

    /// <summary>They lead to the neighbours.</summary>
    public Rectangle[] arrows = [];
    private bool isAside;

    public GameObject? tWeekItemHolder;

    /// <summary>What lies on the picture of the week.</summary>
    public Rectangle? signs;

    /// <summary>Over the picture alone.</summary>
    public Graphic? curtain;

    /// <summary>For weeks without scenery of their own.</summary>
    public WeekSelectItem? defaultItem;

    private WeekSelectItem? currentItem;
    private Routine? changingArt;

    /// <summary>Whose scenery is seen; none for the usual one, which its own may replace.</summary>
    private string? shownWeek;

    /// <summary>Each difficulty has ratings of its own.</summary>
    public void RefreshTracks()
    {
        if (Level.Songs.OfWeek(Level.Play.Week) is { Count: > 0 } songs)
            ShowTracks(songs);
    }

    /// <summary>The window may get another shape while the week is seen.</summary>
    protected override void OnFrame()
    {
        if (isAside != StageBeside.HasRoom(World))
            RefreshTracks();
    }

    private void ShowTracks(List<Song> songs)
    {
        isAside = StageBeside.HasRoom(World);
        foreach (var arrow in arrows)
            arrow.AnchoredPosition = arrow.AnchoredPosition with
            {
                Y = -(isAside ? ArrowTopAside : ArrowTop),
            };
        if ((currentItem ??= defaultItem) is not { } item)
            return;
        if (bPMTick != null)
            foreach (var dancer in item.GameObject.AllInChildren<Dancer>(includeInactive: true))
                dancer.DanceTo(bPMTick);
        signs?.Fill(new(0, item.Show(songs, Level), 0, 0));
        item.GameObject.SetActive(true);
        ShowDownloadButton(songs[0].weekId);
    }

    private void ShowArt(string weekId)
    {
        changingArt?.Stop();
        changingArt = StartRoutine(ChangeArt(weekId));
    }

    private IEnumerator ChangeArt(string weekId)
    {
        if (tWeekItemHolder == null)
            yield break;
        if (weekId == shownWeek)
        {
            curtain?.FadeTo(0, CurtainSeconds);
            yield break;
        }
        var reading = WeekPlaces.Preload(World, weekId);
        if (currentItem != null)
            yield return curtain?.FadeTo(1, CurtainSeconds);
        yield return Wait.Until(() => reading.IsCompleted);
        var art = MakeItem(weekId) ?? (defaultItem ??= MakeItem(WeekArt.Default));
        if (currentItem == defaultItem)
            currentItem?.GameObject.SetActive(false);
        else
            currentItem?.GameObject.Destroy();
        (currentItem, shownWeek) = (art, art == defaultItem ? null : weekId);
        ShowTracks(Level.Songs.OfWeek(weekId));
        curtain?.FadeTo(0, CurtainSeconds);
    }

    private WeekSelectItem? MakeItem(string name) =>
        World
            .Resources.Load<Template>(WeekArt.Folder + name)
            ?.Copy(tWeekItemHolder)
            .Get<WeekSelectItem>();
}
