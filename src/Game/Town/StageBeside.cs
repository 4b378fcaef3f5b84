using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Content;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Town;

/// <summary>
/// The living stage beside upright scenes in a wide window, where a song has its own. It follows what they are about, and is
/// loaded while they go on. Until it is there, and in all other windows, the town is seen.
/// </summary>
internal sealed partial class StageBeside : Component, BeatTickListener
{
    /// <summary>In seconds.</summary>
    private const float Fading = 0.6f;

    /// <summary>Seconds before another stage is loaded: the player may only pass by.</summary>
    private const float Patience = 0.3f;

    /// <summary>Seconds that a stage waits for those whom the player has chosen. Who comes later steps into his place.</summary>
    private const float LongestWait = 0.5f;

    /// <summary>Where no screen has music with a tempo.</summary>
    private const int Tempo = 100;

    /// <summary>Seconds without a beat after which the music is over.</summary>
    private const float LongestBeat = 2;

    /// <summary>Far from all that the scenes show, and from each other.</summary>
    private static readonly Vector2 Backstage = new(0, -1000);

    /// <summary>Where the processor has to draw.</summary>
    private readonly SparseView sparse = new();

    private BPMTick beat = null!;
    private GameObject pulse = null!;
    private double lastBeat = double.NegativeInfinity;
    private int heardBeat;
    private StageTopic topic;
    private Routine? change;
    private Routine? inviting;
    private Place? before;
    private Place? shown;

    /// <summary>Not ready to be seen. It goes when another one is wanted meanwhile.</summary>
    private GameObject? coming;
    private int changes;

    /// <summary>Of the open screen, if it has one itself.</summary>
    private LiveStage? own;

    /// <summary>How much of the shown stage is there, from 0 to 1.</summary>
    private float part;

    /// <summary>Those that are open and say what they are about, the last one in front.</summary>
    public List<SeenBeside> Screens { get; } = [];

    public static bool HasRoom(World world) => world.Screen.BesideArea.Width > 0;

    /// <summary>Whether nothing is seen of the town behind it.</summary>
    public bool HidesTown => HasRoom(World) && (HasOwn || part == 1 && shown != null);

    /// <summary>The music of the screens has come to its next beat.</summary>
    public void Tick(int bpm)
    {
        lastBeat = Clock.RealTime;
        beat.FireTick(bpm);
    }

    /// <summary>Draws it over the town.</summary>
    public void Draw(SKCanvas canvas)
    {
        if (!HasRoom(World) || !HasOwn && shown == null)
            return;
        if (World.Screen.HasCard)
            DrawNow(canvas);
        else
            sparse.Show(canvas, World.Screen.BesideArea, Clock.RealTime, DrawNow);
    }

    protected override void OnDestroyed() => sparse.Dispose();

    protected override void OnWake()
    {
        beat = GameObject.Add(new BPMTick { bpm = Tempo, isUnscaled = true });
        pulse = new GameObject("pulse", GameObject);
        pulse.Add<Pulse>();
        beat.Add(pulse);
    }

    protected override void OnFrame()
    {
        beat.bpm = Clock.RealTime - lastBeat < LongestBeat ? 0 : Tempo;
        part = MathF.Min(1, part + Clock.UnscaledFrameTime / Fading);
        if (part == 1)
            Forget();
        Hear();
        // Loaded while a won song still has its applause, it is there in the very frame in which that ends.
        bool isCovered =
            SceneLoading.CoversScreen || GameStatic.Game is { StageCamera.HasWindow: true };
        if (!HasRoom(World) || !IsSeen && !isCovered)
            Leave();
        else if (!isCovered || shown == null)
            // After a song, its stage has to be there again when its result opens.
            Follow(IsSeen ? Wanted : StageTopic.OfLastSong());
    }

    /// <summary>
    /// Not beside a song: it has all of the window, or its own stage until it gets that. What stays upright over it says what it
    /// is about.
    /// </summary>
    private bool IsSeen =>
        Screens.Count > 0
        || World.Screen.SceneArea == World.Screen.UprightArea && GameStatic.Game == null;

    private bool HasOwn => own is { GameObject.IsActive: true };

    private StageTopic Wanted => Screens.Count > 0 ? Screens[^1].Topic : new(null);

    private void Follow(StageTopic wanted)
    {
        own = wanted.Own;
        if (own != null)
            return;
        bool hasOthers = InvitesOthers();
        if (wanted == topic && !hasOthers && change != null)
            return;
        StopChanging();
        topic = wanted;
        change = StartRoutine(Change(wanted));
    }

    /// <summary>While the player listens to a song, every beat is its own.</summary>
    private void Hear()
    {
        if (
            Screens.Count == 0
            || AudioManager2.Instance.listenedTo
                is not { IsDestroyed: false, IsPlaying: true } music
            || Screens[^1].Topic.Song is not { bpm: > 0 and var tempo }
        )
            return;
        int count = (int)(music.Time * tempo / 60);
        if (count != heardBeat)
            Tick(tempo);
        heardBeat = count;
    }

    /// <summary>A song has its own stage, and needs the memory.</summary>
    private void Leave()
    {
        if (change == null)
            return;
        StopChanging();
        Forget();
        shown?.Object.Destroy();
        shown = null;
        sparse.Dispose();
        World.FreeMemory(World.Screen.StageFolders);
    }

    private void StopChanging()
    {
        change?.Stop();
        inviting?.Stop();
        coming?.Destroy();
        (change, coming) = (null, null);
    }

    private void DrawNow(SKCanvas canvas)
    {
        var area = (SKRect)World.Screen.BesideArea;
        if (HasOwn)
        {
            var camera = own!.camera;
            World.Renderer.DrawPlace(canvas, area, camera.Transform.Position, 2 * camera.size);
            return;
        }
        if (part < 1)
            Draw(canvas, area, before, 1);
        Draw(canvas, area, shown, part);
    }

    private static void Draw(SKCanvas canvas, SKRect area, Place? place, float strength)
    {
        if (place is not { Stage: { IsDestroyed: false } stage } || strength <= 0)
            return;
        if (strength < 1)
        {
            using var veil = Paints.Fill(SKColors.Black.Opacity(strength));
            canvas.SaveLayer(area, veil);
        }
        var screen = stage.World.Screen;
        var column = screen.UprightArea;
        var (middle, height) = WideWindow.FrameOf(
            place.Reach,
            stage.Transform.LocalScale.X,
            (float)column.Width / column.Height
        );
        var eye = place.Object.Transform.Position + new Vector2(0, middle);
        stage.World.Renderer.DrawPlace(canvas, area, eye, height);
        if (strength < 1)
            canvas.Restore();
    }

    private IEnumerator Change(StageTopic wanted)
    {
        if (shown != null)
            yield return Wait.RealSeconds(Patience);
        GameObject? template = null;
        if (wanted.Song is { } song)
        {
            var delivery = AssetDeliveryDownload.Instance;
            var reading = delivery.PreloadMap(song);
            yield return Wait.Until(() => reading.IsCompleted);
            template = delivery.GetMap(song);
        }
        if (template == null)
        {
            var place = wanted.Song is { } absent ? StandInFor(absent) : wanted.Place;
            var reading = World.Resources.Preload<Template>(place);
            yield return Wait.Until(() => reading.IsCompleted);
            template = World.Resources.Load<Template>(place)?.Object;
        }
        if (template == null)
            yield break;
        // To make it and to copy it take as long as a frame each.
        yield return null;
        coming = new GameObject("stage beside");
        coming.KeepAcrossScenes();
        coming.SetActive(false);
        coming.Transform.LocalPosition = Backstage * (1 + changes++ % 2);
        var stage = template.Copy(coming).Get<MapData>()!;
        LeaveSongOut(stage);
        yield return null;
        inviting = StartRoutine(Invite(stage, wanted.End));
        double latest = Clock.RealTime + LongestWait;
        yield return Wait.Until(() => inviting.IsDone || Clock.RealTime > latest);
        if (wanted is { End: not null, KeepsPlaces: false } && MapData.IsSwapped)
            stage.SwapCharacter();
        // Until now, the earlier stage has danced.
        beat.Clear();
        beat.Add(pulse);
        beat.AddRange(stage.listTick);
        stage.GameObject.SetActive(true);
        coming.SetActive(true);
        foreach (var singer in SingersOf(stage))
            Begin(singer, stage, wanted.End);
        if (wanted.End is Outcome.Win or Outcome.Draw)
            coming.Add<PaperRain>();
        Forget();
        (before, shown, coming) = (shown, new(coming, stage, stage.SingersReach), null);
        part = IsSeen ? 0 : 1;
    }

    /// <summary>For a song whose stage is not on this device: always the same one of those that are.</summary>
    private static string StandInFor(Song song)
    {
        var here = LevelController.ins!.Catalogue.Songs.FindAll(one => one.isIncludeInBuild);
        var same = here.Find(one => one.weekId == song.weekId);
        return here.Count == 0
            ? StageTopic.Square
            : "maps/" + (same ?? here[song.id.Sum(letter => letter) % here.Count]).id;
    }

    /// <summary>The earlier stage is covered.</summary>
    private void Forget()
    {
        if (before == null)
            return;
        before.Object.Destroy();
        before = null;
        World.FreeMemory(World.Screen.StageFolders);
    }

    /// <summary>Takes away what only a song needs: what opens and ends it, and all that answers to its notes.</summary>
    private static void LeaveSongOut(MapData stage)
    {
        stage.musicInst = stage.musicVoice = null;
        var kept = stage.listTick.Concat(SingersOf(stage).Select(singer => singer.GameObject));
        var places = kept.Select(one => PlaceOf(one, stage.GameObject)).ToHashSet();
        foreach (var one in stage.GameObject.Children.ToArray())
            if (!places.Contains(one) && one.Children.Count + one.Components.Count > 0)
                one.DestroyNow();
        foreach (var chart in stage.GameObject.AllInChildren<DataEventHandler>(true))
            chart.Destroy();
        foreach (var layer in stage.GameObject.AllInChildren<ParallaxBackground>(true))
            layer.Destroy();
        SecondRow.Add(stage);
    }

    /// <summary>What stands on the stage itself and holds an object of it.</summary>
    private static GameObject PlaceOf(GameObject one, GameObject stage)
    {
        while (one.Parent is { } above && above != stage)
            one = above;
        return one;
    }

    private sealed record Place(GameObject Object, MapData Stage, float Reach);
}
