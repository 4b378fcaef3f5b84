using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Stage;

/// <summary>
/// One of the cast on a screen. He moves to the music as he does on a stage, but whatever covers a picture covers him too:
/// lists, windows, the next card.
/// </summary>
internal sealed class Dancer : Component
{
    /// <summary>Units of a canvas for one of the stage.</summary>
    public const float Unit = 100;

    private const int Tempo = 100;

    /// <summary>What he dances to.</summary>
    public required BPMTick beat;
    public required Character singer;

    /// <summary>All that is seen of him.</summary>
    public required SpriteRenderer[] parts;

    /// <summary>One for each part.</summary>
    public required Image[] pictures;

    /// <summary>Where he stands, seen from his middle. Those of the game have their middle there.</summary>
    private Vector2 foot;

    /// <summary>What of him comes later is asked for, but not here.</summary>
    private bool isAwaited;
    private bool isOut;

    /// <summary>How far he hangs below his place, in units of the canvas.</summary>
    public float Below => -parts.Min(part => Reach(part, bounds => bounds.Min));

    /// <summary>How far he stands out above his place, in units of the canvas.</summary>
    public float Above => parts.Max(part => Reach(part, bounds => bounds.Max));

    /// <summary>Without a size of its own: it hangs where the feet stand.</summary>
    /// <param name="beat">That of the screen's music, if it has one.</param>
    public static Dancer Add(GameObject parent, string who, float size, BPMTick? beat = null) =>
        Add(
            parent,
            who,
            size,
            place => parent.World.Resources.Load<Template>(PathOf(who))!.Copy(place),
            beat
        );

    /// <summary>Somebody who may have come from the network.</summary>
    /// <inheritdoc cref="Add(GameObject, string, float, BPMTick)"/>
    public static Dancer Add(GameObject parent, Character who, float size, BPMTick? beat = null) =>
        Add(
            parent,
            who.GameObject.Name,
            size,
            place => EchoFX.CopyAlone(who.GameObject, place),
            beat
        );

    /// <summary>Somebody leaves his stage and comes himself.</summary>
    /// <inheritdoc cref="Add(GameObject, string, float, BPMTick)"/>
    public static Dancer Invite(GameObject parent, Character who, float size, BPMTick beat) =>
        Add(
            parent,
            who.GameObject.Name,
            size,
            place =>
            {
                who.GameObject.SetParent(place);
                who.GameObject.SetActive(true);
                return who.GameObject;
            },
            beat
        );

    /// <summary>Reads a singer in the background, so that adding him takes no time.</summary>
    public static Task Preload(World world, string who) =>
        world.Resources.Preload<Template>(PathOf(who));

    /// <summary>His picture at rest, for lists and whoever only looks in. None for whom the game has yet to download.</summary>
    public static Sprite? StandingOf(string? who) =>
        World.Current.Resources.Load<Sprite>(StandingPathOf(who));

    /// <summary>Lets him follow the music of the screen where he was put.</summary>
    public void DanceTo(BPMTick music)
    {
        beat.Remove(singer.GameObject);
        beat = music;
        beat.Add(singer.GameObject);
    }

    /// <summary>A routine that brings what of him comes later, such as the moving pictures that somebody is made of.</summary>
    public IEnumerator Complete()
    {
        isAwaited = true;
        yield return singer.LoadCharacterResource();
        isAwaited = false;
        if (singer is not CharacterGif)
            yield break;
        foreach (var picture in pictures)
            picture.GameObject.Destroy();
        parts = PartPlace.PartsOf(singer);
        pictures = AddPictures(GameObject, parts);
        foot = singer.footTranform?.LocalPosition ?? default;
        HideSprites();
        if (isOut)
            singer.StayOut();
    }

    /// <summary>Lets him be happy about a victory without end. Whoever is made of moving pictures just dances on.</summary>
    public void Cheer()
    {
        if (singer.Get<Animator>() is not { } animator)
            return;
        beat.Remove(singer.GameObject);
        GameObject.Add(new Cheering { singer = animator });
    }

    /// <summary>Whoever has lost stands still, without a light.</summary>
    public void GoOut()
    {
        isOut = true;
        beat.Remove(singer.GameObject);
        singer.StayOut();
    }

    /// <summary>Whoever has gone out gets his light back, and is happy with the others.</summary>
    public void JoinIn()
    {
        isOut = false;
        singer.ComeBack();
        beat.Add(singer.GameObject);
        Cheer();
    }

    private static Dancer Add(
        GameObject parent,
        string who,
        float size,
        Func<GameObject, GameObject> come,
        BPMTick? beat
    )
    {
        var place = new GameObject(who, parent);
        place.Add<Rectangle>().SizeOffset = default;
        place.Transform.LocalScale = new(size);
        var singer = come(place).Get<Character>()!;
        var sprites = PartPlace.PartsOf(singer);
        beat ??= place.Add(new BPMTick { bpm = Tempo });
        beat.Add(singer.GameObject);
        return place.Add(
            new Dancer
            {
                beat = beat,
                singer = singer,
                parts = sprites,
                pictures = AddPictures(place, sprites),
            }
        );
    }

    private static Image[] AddPictures(GameObject place, SpriteRenderer[] parts) =>
        [.. parts.Select(_ => new GameObject("picture", place).Add<Image>())];

    internal static string StandingPathOf(string? who) => "characters/standing#" + who;

    /// <summary>Where the singer's template lies.</summary>
    internal static string PathOf(string who) => $"characters/{who}/{who}";

    protected override void OnWake() => HideSprites();

    /// <summary>Whoever went out of sight too early to be complete goes on with it.</summary>
    protected override void OnEnabled()
    {
        if (isAwaited)
            StartRoutine(Complete());
    }

    /// <summary>Characters show themselves when they wake, which may be after they were put here.</summary>
    protected override void OnFirstFrame() => HideSprites();

    protected override void OnLateFrame()
    {
        for (int i = 0; i < parts.Length; i++)
            Show(parts[i], pictures[i]);
    }

    private float Reach(SpriteRenderer part, Func<Bounds, Vector2> end) =>
        part is { GameObject.IsSwitchedOn: true, sprite.Bounds: var bounds }
            ? (PartPlace.Of(part, singer).At(end(bounds)) - foot).Y * Unit * Transform.LocalScale.Y
            : 0;

    private void HideSprites()
    {
        foreach (var part in parts)
            part.IsEnabled = false;
    }

    private void Show(SpriteRenderer sprite, Image picture)
    {
        // Nothing at all, in place of a white sheet, where somebody's own singer has no pictures yet.
        picture.IsEnabled = sprite is { GameObject.IsActive: true, sprite: not null };
        if (sprite.sprite is not { Bounds: var bounds } pose)
            return;
        var place = PartPlace.Of(sprite, singer);
        picture.Sprite = pose;
        // The player's own pictures have no other way to look sad.
        if (singer is CharacterGif)
            picture.material = sprite.material;
        var middle = place.At(bounds.Center) - foot;
        picture.Rectangle.Place(Anchor.Middle, middle * Unit, bounds.Size * Unit);
        picture.Transform.LocalRotation = place.Rotation;
        picture.Transform.LocalScale = place.Scale;
    }
}

internal static class Dancers
{
    /// <summary>Somebody who hangs in the night.</summary>
    /// <param name="who">The character's id.</param>
    /// <param name="size">1 for as large as in a song.</param>
    /// <param name="beat">That of the screen's music, if it has one.</param>
    public static Dancer AddDancer(
        this GameObject parent,
        string who,
        float size,
        BPMTick? beat = null
    ) => Dancer.Add(parent, who, size, beat);

    /// <summary>Somebody who stands on a stage and throws a shadow there.</summary>
    /// <inheritdoc cref="AddDancer"/>
    public static Dancer AddDancerOnStage(this GameObject parent, string who, float size) =>
        PutOnStage(parent.AddDancer(who, size));

    /// <inheritdoc cref="AddDancerOnStage(GameObject, string, float)"/>
    public static Dancer AddDancerOnStage(this GameObject parent, Character who, float size) =>
        PutOnStage(Dancer.Add(parent, who, size));

    /// <summary>The same for somebody whom the player may have made himself. He is there when he is complete.</summary>
    /// <inheritdoc cref="AddDancerOnStage(GameObject, string, float)"/>
    public static Dancer AddGuestOnStage(this GameObject parent, Character who, float size)
    {
        var dancer = parent.AddDancerOnStage(who, size);
        dancer.StartRoutine(dancer.Complete());
        return dancer;
    }

    private static Dancer PutOnStage(Dancer dancer)
    {
        var shadow = dancer.GameObject.AddPiece("shadow", new(150, 22), new Footing());
        shadow.GameObject.SiblingIndex = 0;
        return dancer;
    }
}
