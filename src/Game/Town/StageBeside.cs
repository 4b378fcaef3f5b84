using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Content;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Town;

/// <summary>
/// The living stage beside upright scenes in a wide window, where a song has its own. It follows what they are about, and is
/// loaded while they go on. Until it is there, and in all other windows, the town is seen.
/// </summary>
internal sealed class StageBeside : Component, BeatTickListener
{
    private const string Square = "maps/square";

    /// <summary>In seconds.</summary>
    private const float Fading = 0.6f;

    /// <summary>Seconds before another stage is loaded: the player may only pass by.</summary>
    private const float Patience = 0.3f;

    /// <summary>Where no screen has music with a tempo.</summary>
    private const int Tempo = 100;

    /// <summary>Seconds without a beat after which the music is over.</summary>
    private const float LongestBeat = 2;

    /// <summary>Far from all that the scenes show, and from each other.</summary>
    private static readonly Vector2 Backstage = new(0, -1000);

    private BPMTick beat = null!;
    private double lastBeat = double.NegativeInfinity;
    private StageTopic topic;
    private Routine? change;
    private Place? before;
    private Place? shown;

    /// <summary>Not ready to be seen. It goes when another one is wanted meanwhile.</summary>
    private GameObject? coming;
    private int changes;

    /// <summary>How much of the shown stage is there, from 0 to 1.</summary>
    private float part;

    /// <summary>The music of the screens has come to its next beat.</summary>
    public void Tick(int bpm)
    {
        lastBeat = Clock.RealTime;
        beat.FireTick(bpm);
    }

    /// <summary>Draws it over the town.</summary>
    public void Draw(SKCanvas canvas)
    {
        var area = (SKRect)World.Screen.BesideArea;
        if (area.Width <= 0)
            return;
        if (part < 1)
            Draw(canvas, area, before, 1);
        Draw(canvas, area, shown, part);
    }

    protected override void OnWake() =>
        beat = GameObject.Add(new BPMTick { bpm = Tempo, isUnscaled = true });

    protected override void OnFrame()
    {
        beat.bpm = Clock.RealTime - lastBeat < LongestBeat ? 0 : Tempo;
        part = MathF.Min(1, part + Clock.UnscaledFrameTime / Fading);
        if (part == 1)
            Forget();
        var screen = World.Screen;
        bool isAlone = screen.BesideArea.Width > 0 && screen.SceneArea == screen.UprightArea;
        shown?.Object.SetActive(isAlone || SceneLoading.CoversScreen);
        if (!isAlone || SceneLoading.CoversScreen && shown != null)
            return;
        var wanted = StageTopic.Of(World);
        if (wanted == topic && change != null)
            return;
        topic = wanted;
        change?.Stop();
        coming?.Destroy();
        coming = null;
        change = StartRoutine(Change(wanted));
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
            var reading = World.Resources.Preload<Template>(Square);
            yield return Wait.Until(() => reading.IsCompleted);
            template = World.Resources.Load<Template>(Square)?.Object;
        }
        if (template == null)
            yield break;
        // To make it and to copy it take as long as a frame each.
        yield return null;
        var place = coming = new GameObject("stage beside");
        place.KeepAcrossScenes();
        place.SetActive(false);
        place.Transform.LocalPosition = Backstage * (1 + changes++ % 2);
        var stage = template.Copy(place).Get<MapData>()!;
        LeaveSongOut(stage);
        yield return null;
        yield return Invite(stage);
        beat.Clear();
        beat.AddRange(stage.listTick);
        foreach (var singer in SingersOf(stage))
            beat.Add(singer.GameObject);
        stage.GameObject.SetActive(true);
        place.SetActive(true);
        if (wanted.End is { } end)
            TellEnd(stage, end);
        Forget();
        (before, shown, part, coming) = (shown, new(place, stage, stage.SingersReach), 0, null);
    }

    /// <summary>The earlier stage is covered.</summary>
    private void Forget()
    {
        before?.Object.Destroy();
        before = null;
    }

    /// <summary>Takes away what only a song needs: what opens and ends it, and all that answers to its notes.</summary>
    private static void LeaveSongOut(MapData stage)
    {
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

    private static IEnumerable<Character> SingersOf(MapData stage) =>
        new[] { stage.myPlayer, stage.girlFriendPlayer, stage.opPlayer }
            .Concat(stage.myPlayers)
            .Concat(stage.girlFriendPlayers)
            .Concat(stage.opPlayers)
            .Where(singer => singer.Exists())
            .Distinct()!;

    /// <summary>A routine that brings those whom the player has chosen, as a song does.</summary>
    private IEnumerator Invite(MapData stage)
    {
        if (!stage.isAllowChangeCharacter)
            yield break;
        var choices = LocalStoreHub.Instance.GetPlayerDataStorage();
        var (chosen, loaded) = (
            SelectedCharacterResource.Instance,
            CustomObjectCacheManager.Instance
        );
        if (choices.HasCustomBoyfriend())
            yield return Invite(stage, CharacterType.Boyfriend, chosen.Boyfriend, loaded.boyfriend);
        if (choices.HasCustomGirlfriend())
            yield return Invite(
                stage,
                CharacterType.Girlfriend,
                chosen.Girlfriend,
                loaded.girlfriend
            );
        if (choices.HasCustomOpponent())
            yield return Invite(stage, CharacterType.Opponent, chosen.Opponent, loaded.opponent);
    }

    /// <param name="template">None while he was not loaded yet.</param>
    private IEnumerator Invite(
        MapData stage,
        CharacterType role,
        SelectedResourceLoader chosen,
        GameObject? template
    )
    {
        if (template == null)
            foreach (var step in chosen.Load(this).Steps())
                if (step is LoadedObjectResult { Object: Character found })
                    template = found.GameObject;
                else
                    yield return step;
        if (template == null || stage.InPlace(role).OrNone() is not { } present)
            yield break;
        var guest = template.Copy(stage.GameObject).Get<Character>()!;
        yield return guest.LoadCharacterResource();
        if (guest is CharacterGif { HasPictures: false })
            guest.GameObject.Destroy();
        else
            stage.ChangeCharacterInfo(present, guest, role);
    }

    /// <summary>Whoever has won cheers, and whoever has lost has gone out. After a draw, all are happy.</summary>
    private void TellEnd(MapData stage, Outcome end)
    {
        foreach (var singer in SingersOf(stage))
        {
            bool hasWon =
                end == Outcome.Draw || (end == Outcome.Loss) == (singer == stage.opPlayer);
            if (singer.Get<Animator>() is not { } animator)
                continue;
            beat.Remove(singer.GameObject);
            if (hasWon)
                singer.GameObject.Add(new Cheering { singer = animator });
            else
            {
                singer.GoOut();
                animator.speed = 0;
            }
        }
    }

    private sealed record Place(GameObject Object, MapData Stage, float Reach);
}
