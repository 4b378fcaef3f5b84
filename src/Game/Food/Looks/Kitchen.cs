using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Food;

/// <summary>
/// Between two songs it fills the window: the player sits at his table, and the dishes wait. For a song it moves away and
/// becomes the stage over the lanes, where the rival sings from his dish.
/// </summary>
public sealed class Kitchen : Component, BeatTickListener
{
    /// <summary>Of the window, during a song.</summary>
    private const float StageShare = 530 / 1920f;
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

    private static readonly Spot WallNear = new(0, 0, 1);
    private static readonly Spot WallFar = new(0, -8, 0.62f);
    private static readonly Spot TableNear = new(0, 560, 1);
    private static readonly Spot TableFar = new(0, 212, 0.62f);
    private static readonly Spot HostAtTable = new(0, 624, 1.9f);
    private static readonly Spot HostOnStage = new(196, 306, 1.05f);
    private static readonly Spot Singing = new(-176, 318, 1);
    private static readonly Spot[] Waiting =
    [
        new(-62, 250, 0.5f),
        new(20, 262, 0.5f),
        new(102, 250, 0.5f),
    ];

    /// <summary>In the order of the lanes, whose keys choose them too.</summary>
    private static readonly Spot[] AtTable =
    [
        new(-204, 780, 1.08f),
        new(-126, 950, 1.16f),
        new(126, 950, 1.16f),
        new(204, 780, 1.08f),
    ];

    /// <summary>With so many the first song of a run is an easy one.</summary>
    internal static int Dishes => AtTable.Length;

    /// <summary>Where food goes.</summary>
    public Transform mouth = null!;
    internal Dancer host = null!;
    internal Rectangle window = null!;
    internal Painting wall = null!;
    internal Painting table = null!;

    /// <summary>Flares up with every beat.</summary>
    internal Painting fire = null!;
    internal List<Disk> disks = [];

    /// <summary>Seen between two songs.</summary>
    internal GameObject signs = null!;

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
        playing.SetActive(false);
        signs.SetActive(false);
        foreach (var (place, disk) in disks.Index())
        {
            var spot = AtTable[place];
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
        signs.SetActive(true);
        Widen(1);
        WallNear.Lead(wall.Rectangle, Seconds);
        TableNear.Lead(table.Rectangle, Seconds);
        foreach (var (place, disk) in disks.Index())
            AtTable[place].Lead(disk.Transform.Rectangle!, Seconds);
        PutInFront(disks[1].GameObject);
        PutInFront(disks[2].GameObject);
        Send(host, HostAtTable, () => host.GameObject.SiblingIndex = 1);
        host.DanceTo(beat);
        AudioManager2.Instance.PlayBGMusicTemp(music, fade: false);
        PointAt(disks.Find(disk => disk.hasFood) ?? disks[1]);
    }

    /// <summary>A routine in which everybody takes his place for the song of this dish.</summary>
    public IEnumerator BecomeStage(Disk singing)
    {
        signs.SetActive(false);
        Widen(StageShare);
        WallFar.Lead(wall.Rectangle, Seconds);
        TableFar.Lead(table.Rectangle, Seconds);
        foreach (var (place, disk) in disks.Where(disk => disk != singing).Index())
            Waiting[place].Lead(disk.Transform.Rectangle!, Seconds);
        PutInFront(singing.GameObject);
        Singing.Lead(singing.Transform.Rectangle!, Seconds);
        Send(host, HostOnStage, () => PutInFront(host.GameObject));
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

    private void PointAt(Disk disk)
    {
        bool isNew = Gameplay.DataTransaction.Instance.totalDisk == 0;
        hand.SetActive(isNew);
        hand.SetParent(disk.GameObject);
        hand.At(Anchor.Bottom, 74, -26);
    }

    private void Widen(float share)
    {
        World.Tweens.Kill(window);
        World
            .Tweens.Number(
                window.AnchorMin.Y,
                1 - share,
                Seconds,
                y => window.AnchorMin = new(0, y)
            )
            .Ease(Easing.InOutCubic)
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
