using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Food;

/// <summary>
/// Between two songs it fills the window: the player sits at his table, and the dishes wait. For a song it moves away and
/// becomes the stage over the lanes, where the rival sings from his dish.
/// </summary>
public sealed class Kitchen : Component, BeatTickListener
{
    private const float Seconds = 0.7f;

    /// <summary>Until the player has put his fingers down after a song.</summary>
    private const float Rest = 1.2f;

    /// <summary>How far the player ducks to come up somewhere else.</summary>
    private const float Ducking = 360;

    /// <summary>The size of a rival, and of one who has not jumped up yet.</summary>
    private const float GuestSize = 0.88f;
    private const float Unseen = 0.2f;

    /// <summary>From where the dishes are brought.</summary>
    private const float Below = 1100;

    /// <summary>With so many the first song of a run is an easy one.</summary>
    internal const int Dishes = 4;

    /// <summary>Where food goes.</summary>
    public Transform mouth = null!;
    internal KitchenPlan plan = null!;
    internal Dancer host = null!;
    internal Rectangle window = null!;
    internal Rectangle room = null!;
    internal Painting wall = null!;
    internal Painting table = null!;

    /// <summary>Flares up with every beat.</summary>
    internal Painting fire = null!;
    internal List<Disk> disks = [];

    /// <summary>Seen between two songs.</summary>
    internal GameObject signs = null!;

    /// <summary>The same, in the kitchen itself.</summary>
    internal List<GameObject> laid = [];

    /// <summary>Seen during a song.</summary>
    internal GameObject playing = null!;

    /// <summary>Shows a new player what to tap.</summary>
    internal GameObject hand = null!;
    internal BPMTick beat = null!;
    internal AudioClip? music;

    private GameObject? guest;
    private double openSince = double.PositiveInfinity;

    /// <summary>The player can choose.</summary>
    public bool IsWaiting => Clock.GameTime - openSince > Rest;

    public void Choose(Disk disk)
    {
        if (!IsWaiting)
            return;
        hand.SetActive(false);
        disk.OnClick();
    }

    /// <summary>Nothing is on the table yet.</summary>
    internal void Begin()
    {
        Follow();
        playing.SetActive(false);
        ShowSigns(false);
        plan.WallNear.Take(wall.Rectangle);
        plan.TableNear.Take(table.Rectangle);
        foreach (var (place, disk) in disks.Index())
        {
            var spot = plan.AtTable[place];
            (spot with { Down = spot.Down + Below }).Take(disk.Transform.Rectangle!);
        }
    }

    public void Tick(int bpm)
    {
        World.Tweens.Kill(fire);
        fire.color = fire.color.WithAlpha(1);
        fire.FadeTo(0.35f, 60f / bpm);
    }

    /// <summary>The player comes to the table and chooses.</summary>
    public void Open()
    {
        openSince = Clock.GameTime;
        playing.SetActive(false);
        Widen(new(default, Vector2.One), () => ShowSigns(true));
        plan.WallNear.Lead(wall.Rectangle, Seconds);
        plan.TableNear.Lead(table.Rectangle, Seconds);
        foreach (var (place, disk) in disks.Index())
            plan.AtTable[place].Lead(disk.Transform.Rectangle!, Seconds);
        PutInFront(disks[1].GameObject);
        PutInFront(disks[2].GameObject);
        Send(host, plan.HostAtTable, () => host.GameObject.SiblingIndex = 1);
        host.DanceTo(beat);
        PlayMusic();
        PointAt(disks.Find(disk => disk.hasFood) ?? disks[1]);
    }

    public void PlayMusic() => AudioManager2.Instance.PlayBGMusicTemp(music, fade: false);

    /// <summary>A routine in which everybody takes his place for the song of this dish.</summary>
    public IEnumerator BecomeStage(Disk singing)
    {
        ShowSigns(false);
        Widen(plan.Stage);
        plan.WallFar.Lead(wall.Rectangle, Seconds);
        plan.TableFar.Lead(table.Rectangle, Seconds);
        foreach (var (place, disk) in disks.Where(disk => disk != singing).Index())
            plan.Waiting[place].Lead(disk.Transform.Rectangle!, Seconds);
        PutInFront(singing.GameObject);
        plan.Singing.Lead(singing.Transform.Rectangle!, Seconds);
        Send(host, plan.HostOnStage, () => PutInFront(host.GameObject));
        yield return Wait.Seconds(Seconds);
        playing.SetActive(true);
    }

    public void LiftCover(Disk disk)
    {
        openSince = double.PositiveInfinity;
        var cover = disk.diskUp.Copy(disk.GameObject);
        var place = cover.Transform;
        place.LocalMoveTo(place.LocalPosition + new Vector2(60, 260), 0.45f);
        place.LocalRotateTo(-35, 0.45f);
        cover.Get<Painting>()!.FadeTo(0, 0.45f).OnComplete(cover.Destroy);
    }

    /// <summary>The rival jumps up from his dish.</summary>
    public void Serve(Character rival, Disk disk, BPMTick song)
    {
        host.DanceTo(song);
        var dancer = Dancer.Invite(disk.GameObject, rival, 1, song);
        guest = dancer.GameObject;
        guest.At(Anchor.Bottom, 0, DishPiece.Standing);
        guest.Transform.LocalScale = new(Unseen);
        guest.Transform.ScaleTo(GuestSize, 0.4f).Ease(Easing.OutBack);
    }

    public void ClearAway()
    {
        guest?.Destroy();
        guest = null;
    }

    private void ShowSigns(bool areSeen)
    {
        signs.SetActive(areSeen);
        foreach (var one in laid)
            one.SetActive(areSeen);
    }

    private void PointAt(Disk disk)
    {
        bool isNew = DataTransaction.Instance.totalDisk == 0;
        hand.SetActive(isNew);
        hand.SetParent(disk.GameObject);
        bool isAtLeft = plan.AtTable[disks.IndexOf(disk)].X < 0;
        hand.At(Anchor.Bottom, isAtLeft ? -74 : 74, -26); // away from the middle, where the nearer dishes cover it
    }

    protected override void OnFrame() => Follow();

    /// <summary>The room stays as wide as the screen, or all of it would be painted anew: only its edges are hidden.</summary>
    private void Follow()
    {
        float width = Transform.Rectangle!.Width;
        if (room.SizeOffset.X != width)
            room.SizeOffset = new(width, 0);
    }

    /// <summary>The kitchen gets another part of the window. What is in its middle stays there.</summary>
    /// <param name="area">As shares of the window's size.</param>
    private void Widen(Bounds area, Action? then = null)
    {
        var (min, max) = (window.AnchorMin, window.AnchorMax);
        World.Tweens.Kill(window);
        World
            .Tweens.Number(
                0,
                1,
                Seconds,
                way =>
                {
                    window.AnchorMin = Vector2.Lerp(min, area.Min, way);
                    window.AnchorMax = Vector2.Lerp(max, area.Max, way);
                }
            )
            .Ease(Easing.InOutCubic)
            .OnComplete(() => then?.Invoke())
            .Tagged(window);
    }

    private static void PutInFront(GameObject part) => part.SiblingIndex = int.MaxValue;

    /// <summary>Somebody ducks, and comes up at another place.</summary>
    /// <param name="change">What nobody sees meanwhile.</param>
    private static void Send(Dancer dancer, Spot to, Action change)
    {
        var place = dancer.Transform.Rectangle!;
        var below = to with { Down = to.Down + Ducking };
        place.World.Tweens.Kill(place.GameObject);
        place
            .MoveTo(place.AnchoredPosition - new Vector2(0, Ducking), Seconds / 3)
            .Ease(Easing.InCubic)
            .OnComplete(() =>
            {
                change();
                below.Take(place);
                to.Lead(place, Seconds * 2 / 3, Easing.OutBack);
            });
    }
}
