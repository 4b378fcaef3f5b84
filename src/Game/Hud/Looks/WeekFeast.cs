using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Hud;

/// <summary>
/// The end of a week, before its bill comes: the beaten singer gets his light back and joins in, and the next lantern on the
/// road lights up. Where the stage is seen beside the screen, he does so there.
/// </summary>
internal sealed class WeekFeast : Component
{
    private const float StageHeight = 860;
    private const float Ground = 725;
    private const float LanternTop = 232;
    private const float Fading = 0.35f;

    /// <summary>Larger than over the bill.</summary>
    private static readonly TextStyle Title = WeekClearLook.Title with { Size = 92 };

    private AlphaGroup group = null!;
    private RoadLantern? lantern;
    private bool isPassed;

    public static WeekFeast Add(GameObject canvas)
    {
        var place = new GameObject("feast", canvas);
        place.Add<Rectangle>().Fill();
        return place.Add(new WeekFeast { group = place.Add<AlphaGroup>() });
    }

    /// <summary>Nobody has to watch it, and nobody misses anything: the bill comes at once.</summary>
    public void Pass() => isPassed = true;

    public void Celebrate(ClearedWeek week) => StartRoutine(Play(week));

    private IEnumerator Play(ClearedWeek week)
    {
        GameObject
            .AddText("Week clear!", Title, 600, 0.5f)
            .At(Anchor.Top, 0, 64)
            .GameObject.SettlesIn();
        week.IsCelebrated = true;
        if (StageBeside.HasRoom(World))
            yield return Light(week.Week, isNew: false);
        else
            yield return Gather();
        if (week.Opened.Count > 0)
            yield return Light(week.Opened[0], isNew: true);
        group.FadeTo(0, Fading);
        yield return Wait.Seconds(Fading);
        GameObject.SetActive(false);
    }

    /// <summary>All who sang, on the stage of their song.</summary>
    private IEnumerator Gather()
    {
        var stage = new GameObject("stage", GameObject);
        stage.Add<Rectangle>().Fill();
        stage.SiblingIndex = 0;
        var weekId = PresentPlay.ins!.Song?.weekId ?? "";
        var window = new GameObject("place", stage).Add<ClipArea>();
        window.Rectangle.SizeOffset = new(0, StageHeight);
        window.Across(Anchor.Top, 0, 0);
        window.GameObject.AddPicture(default, WeekPlaces.PictureOf(weekId)).Covering();
        stage
            .AddPiece("night", new(900, 240), new Nightfall())
            .At(Anchor.Top, 0, StageHeight - 238);
        Confetti.Add(stage);
        var beaten = stage.AddLastSingers(Anchor.Top, Ground, 2.15f);
        beaten?.GoOut();
        yield return Watch(1);
        beaten?.JoinIn();
        AudioManager2.Instance.PlayCheers();
        yield return Watch(2.4f);
        stage.GetOrAdd<AlphaGroup>().FadeTo(0, Fading);
    }

    private IEnumerator Light(int week, bool isNew)
    {
        var level = LevelController.ins!;
        if (level.Songs.FindWeeks().Find(one => one.week == week) is not { } info)
            yield break;
        lantern?.GameObject.Destroy();
        lantern = RoadLantern.Add(GameObject, info, level.Songs.OfWeek(week), isNew);
        lantern.At(Anchor.Top, 0, LanternTop);
        yield return Watch(0.7f);
        lantern.LightUp();
        yield return Watch(2.4f);
    }

    private IEnumerator Watch(float seconds)
    {
        double end = Clock.GameTime + seconds;
        yield return Wait.Until(() => isPassed || Clock.GameTime >= end);
    }
}
