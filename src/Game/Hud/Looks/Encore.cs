using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Content;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Town;
using SkiaSharp;

namespace Lanternfall.Game.Hud;

/// <summary>
/// The stage after the song: the winner in front and in high spirits, the loser gone out, and the drummer still at it.
/// </summary>
internal sealed class Encore : Component
{
    /// <summary>How much of the screen the stage has, from its upper edge.</summary>
    private const float Share = 0.54f;

    /// <summary>What the game shows of the world, and how far down the ground reaches.</summary>
    private const float Top = 6.4f * 16 / 9 / 2;
    private const float Ground = 0.7f;

    /// <summary>From the middle of the stage to where nothing is painted any more.</summary>
    private const float Scenery = 3.55f;
    private const float BeatTime = 1.1f;
    private const int InFront = 100;

    public required Camera view;

    private readonly List<Figure> figures = [];

    /// <summary>Only where it is not seen beside the screen, and larger.</summary>
    private GameObject? stage;

    /// <summary>The part of the usual height that is seen.</summary>
    private float seen = 1;

    /// <param name="Foot">Where it stands as long as there is room.</param>
    /// <param name="Scale">How large it is then.</param>
    private readonly record struct Figure(Character Who, Vector2 Foot, Vector2 Scale);

    /// <summary>Answers the confetti, which waits for its moment.</summary>
    public static GameObject Add(GameObject scene)
    {
        var camera = new GameObject("StageCamera", scene);
        camera.Transform.LocalPosition = new(0, (Top + Ground) / 2);
        var view = camera.Add(
            new Camera
            {
                size = (Top - Ground) / 2,
                viewport = new(0, 1 - Share, 1, Share),
                order = 1,
                background = Palette.Night1,
            }
        );
        new GameObject("stage", scene).Add(new Encore { view = view });
        return AddConfetti(scene);
    }

    private static GameObject AddConfetti(GameObject scene)
    {
        var confetti = new GameObject("confetti", scene);
        confetti.SetActive(false);
        confetti.Transform.LocalPosition = new(0, Top);
        var paper = new Sprite(Picture.Paint(14, 20, canvas => canvas.Clear(SKColors.White)));
        foreach (var colour in Palette.Lane)
            new GameObject("paper", confetti).Add(
                new ParticleEmitter
                {
                    sprite = paper,
                    startColor = colour,
                    playsOnEnable = true,
                    duration = 4,
                    burst = 14,
                    rate = 9,
                    radius = 2.8f,
                    lifetime = new(1.6f, 3.2f),
                    speed = new(0.4f, 1.6f),
                    rotation = new(0, 360),
                    spin = new(-260, 260),
                    gravity = new(0, -1.5f),
                    sortingOrder = 2 * InFront,
                }
            );
        return confetti;
    }

    /// <summary>Reads the stage in the background. It comes with its music, which takes long.</summary>
    public static void Preload(World world)
    {
        if (LevelController.ins is { Play.Mode: GameMode.Cloud } level)
            world.Resources.Preload<Template>("maps/" + level.SharedSong.Stage);
        else if (PresentPlay.ins?.Song is { } song)
            AssetDeliveryDownload.Instance.PreloadMap(song);
    }

    /// <summary>
    /// Everything gets smaller, until the scenery would end at the sides. Then the sky gives way, and the singers alone go on.
    /// </summary>
    /// <param name="part">Of the usual height.</param>
    public void Shrink(float part)
    {
        view.viewport = new(0, 1 - Share * part, 1, Share * part);
        view.size = MathF.Min((Top - Ground) / 2, Scenery / view.Aspect);
        view.Transform.LocalPosition = new(0, Ground + view.size);
        seen = 2 * view.size / (Top - Ground);
        figures.ForEach(Fit);
    }

    private void Fit(Figure figure)
    {
        figure.Who.Transform.LocalScale = figure.Scale * seen;
        figure.Who.SetPosition(figure.Foot with { Y = Ground + (figure.Foot.Y - Ground) * seen });
    }

    protected override void OnFirstFrame() => StartRoutine(Open());

    protected override void OnFrame() => stage?.SetActive(!StageBeside.HasRoom(World));

    private IEnumerator Open()
    {
        yield return Wait.Until(() => !StageBeside.HasRoom(World));
        if (PresentPlay.ins?.Song is not { } song)
            yield break;
        var template =
            PresentPlay.ins.Mode == GameMode.Cloud
                ? World
                    .Resources.Load<Template>("maps/" + LevelController.ins!.SharedSong.Stage)
                    ?.Object
                : AssetDeliveryDownload.Instance.GetMap(song);
        if (template?.Copy(GameObject).Get<MapData>() is not { } map)
            yield break;
        stage = map.GameObject;
        yield return Open(map);
    }

    private IEnumerator Open(MapData stage)
    {
        foreach (var (role, guest) in DataTransaction.Instance.guests)
            yield return Bring(guest, role, stage);
        if (MapData.IsSwapped)
            stage.SwapCharacter();
        stage.Transform.LocalScale = Vector2.One;
        // They would stand before those who sang, with nothing below them.
        stage.GameObject.Find(SecondRow.Audience)?.SetActive(false);
        var end = StageTopic.OfLastSong().End;
        Place(stage.myPlayer, new(0, 1.45f), 1.5f);
        Place(stage.girlFriendPlayer, new(-1.72f, 1.95f), 0.98f);
        Place(stage.opPlayer, new(1.76f, 1.95f), 0.98f);
        var (winner, loser) =
            end == Outcome.Loss
                ? (stage.opPlayer, stage.myPlayer)
                : (stage.myPlayer, stage.opPlayer);
        if (end != Outcome.Draw)
            loser?.StayOut();
        else if (loser?.animator is { } happy)
            loser.GameObject.Add(new Cheering { singer = happy });
        yield return Cheer(winner, stage.girlFriendPlayer);
    }

    /// <summary>Whoever sang is here too. Nobody is seen until those are there who are made of moving pictures.</summary>
    private static IEnumerator Bring(GameObject template, CharacterType role, MapData stage)
    {
        var present = stage.InPlace(role);
        if (!present.Exists() || template.Copy(stage.GameObject).Get<Character>() is not { } guest)
            yield break;
        if (guest is CharacterGif)
        {
            stage.Transform.LocalScale = default;
            yield return guest.LoadCharacterResource();
        }
        stage.ChangeCharacterInfo(present, guest, role);
    }

    private void Place(Character? who, Vector2 foot, float scale)
    {
        if (who == null)
            return;
        var figure = new Figure(who, foot, who.Transform.LocalScale * scale);
        figures.Add(figure);
        Fit(figure);
        if (scale > 1)
            foreach (var sprite in who.GameObject.AllInChildren<SpriteRenderer>())
                sprite.sortingOrder += InFront;
    }

    private static IEnumerator Cheer(Character? winner, Character? drummer)
    {
        for (int beat = 0; ; beat++)
        {
            winner?.animator?.Play(beat % 4 == 3 ? winner.anim200ComboName : winner.animComboName);
            // Whoever is made of the player's own pictures has no pose for it, but can dance.
            if (winner is CharacterGif)
                winner.Idle((int)(60 / BeatTime));
            drummer?.animator?.Play(beat % 2 == 0 ? "danceLeft" : "danceRight");
            yield return Wait.Seconds(BeatTime);
        }
    }
}
