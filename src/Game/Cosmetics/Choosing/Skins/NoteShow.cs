/*
 * Plays an endless fall of notes with a fixed set of pictures. Add makes the object and calls
 * Build, which takes heads, targets and lit targets from the theme. OnFrame then advances the
 * time, and Move works out from it and the note's index where that note is. A landing note leaves
 * a time in litUntil, which OnFrame reads after the notes have moved. Colours are read from the
 * preferences while it runs, so a new choice needs no rebuilding.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Cosmetics;

/// <summary>The notes of a theme fall onto their targets, in the colours that the player gave them.</summary>
internal sealed class NoteShow : Component
{
    private const int InFront = 4000;
    private const int Falling = 8;
    private const float Top = 8.2f;
    private const float Speed = 4.2f;
    /// <summary>
    /// 8.2 / 8 * 2 is 2.05. Eight notes then make a round of 16.4, twice the way down, so a note is
    /// hidden for half of its round.
    /// </summary>
    private const float Distance = Top / Falling * 2;
    private const float LitTime = 0.16f;

    /// <summary>Of its colours in the preferences.</summary>
    public string themeId = "";

    private readonly List<SpriteRenderer> notes = [];
    private SpriteRenderer[] targets = [];
    private SpriteRenderer[] lit = [];
    private float[] litUntil = new float[LaneTargets.Places.Length];
    private Sprite?[] heads = [];

    /// <summary>It begins with notes on all of the way.</summary>
    private float time = Falling * Distance / Speed;

    public static NoteShow Add(GameObject place, NoteThemeData theme, string themeId)
    {
        var show = new GameObject("notes", place).Add(new NoteShow { themeId = themeId });
        show.Build(theme);
        return show;
    }

    protected override void OnFrame()
    {
        time += Clock.UnscaledFrameTime;
        for (int i = 0; i < notes.Count; i++)
            Move(notes[i], i);
        for (int lane = 0; lane < lit.Length; lane++)
        {
            lit[lane].GameObject.SetActive(time < litUntil[lane]);
            Dye(lit[lane], Chosen(lane));
        }
        foreach (var (lane, target) in targets.Index())
            Dye(target, Chosen(lane));
    }

    private void Build(NoteThemeData theme)
    {
        heads = theme.shortNote?.Get<BoxBase>()?.iconSpriteList ?? [];
        var row = theme.tapArea?.Get<TapAreaController>();
        targets = AddTargets(row?.sNotesLayer1 ?? [], order: 0);
        lit = AddTargets(row?.sNotesLayer2 ?? [], order: 1);
        for (int i = 0; i < Falling; i++)
            notes.Add(PlayPictures.Add(GameObject, "note", null, InFront + 2));
    }

    private SpriteRenderer[] AddTargets(SpriteRenderer[] pictures, int order) =>
        [
            .. pictures.Select(
                (picture, lane) =>
                    PlayPictures.Add(
                        GameObject,
                        "target",
                        picture.sprite,
                        InFront + order,
                        new(LaneTargets.Places[lane % LaneTargets.Places.Length], 0)
                    )
            ),
        ];

    /// <summary>Each time that a note begins anew, it does so on another lane.</summary>
    private void Move(SpriteRenderer note, int place)
    {
        // At 5 seconds note 2 has gone 21 - 4.1 = 16.9, which is round 1 with 0.5 fallen. Note 4
        // has gone 12.8, still round 0 but past 8.2, so it is hidden.
        float way = time * Speed - place * Distance;
        int round = (int)MathF.Floor(way / (Falling * Distance));
        float fallen = way - round * Falling * Distance;
        // Five more for a round moves a note one lane on: note 2 has lane 2 in round 0 and lane 3
        // in round 1. The mask keeps the index from being negative.
        int lane = (place * 3 + round * 5 & int.MaxValue) % LaneTargets.Places.Length;
        bool isSeen = round >= 0 && fallen < Top;
        // Enabled since the last frame but out of sight now means that it has just landed. This
        // has to be asked before IsEnabled is overwritten.
        if (note.IsEnabled && !isSeen && round >= 0)
            litUntil[lane] = time + LitTime;
        note.IsEnabled = isSeen;
        if (!isSeen || lane >= heads.Length)
            return;
        note.sprite = heads[lane];
        // Time and fallen grow together, so the moment of birth stays the same during the whole
        // fall.
        Dye(note, ColourAtBirth(lane, time - fallen / Speed));
        note.Transform.LocalPosition = new(LaneTargets.Places[lane], Top - fallen);
    }

    private SKColorF Chosen(int lane) =>
        LocalProgressStore.GetNoteColor($"{themeId}_{lane}", slot: -1);

    /// <summary>Where colours change, each note keeps the one with which it came, as in a song.</summary>
    private SKColorF ColourAtBirth(int lane, float birth) =>
        ColorPicker.GetColorChangingColor(
            Chosen(lane),
            birth,
            LocalProgressStore.GetNoteColorChangingCycleTime()
        );

    private static void Dye(SpriteRenderer picture, SKColorF colour)
    {
        picture.color = colour;
        picture.material = BoxBase.DyeFor(colour) ?? Material.Plain;
    }
}
