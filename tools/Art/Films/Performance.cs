using Lanternfall.Art.Acting;
using Lanternfall.Art.Characters;

namespace Lanternfall.Art.Films;

/// <summary>What a singer does from one beat on; without a pose it sways to the music.</summary>
public readonly record struct Cue(float Beat, Pose? Pose = null);

/// <summary>One singer through a film: each cue brings a pose into which the figure springs.</summary>
public sealed class Performance(Character who, params Cue[] cues)
{
    /// <summary>Beats by which flame, tassel and all that hangs loose come after the body.</summary>
    private const float Late = .16f;

    private readonly Actor actor = new(who);

    public void Draw(SKCanvas canvas, float beat, float x, float y, float scale, float dim = 0)
    {
        var pose = this[beat];
        pose = pose with
        {
            FlameSway = pose.FlameSway + .12f * MathF.Sin(beat * 5.3f),
            Flame = pose.Flame * (1 + .05f * MathF.Sin(beat * 9.1f)),
            Dim = Math.Max(pose.Dim, dim),
        };
        who.Figure.Draw(canvas, pose, x, y, scale);
    }

    /// <summary>The pose at a beat, without the flickering of its flame.</summary>
    public Pose this[float beat]
    {
        get
        {
            var pose = At(beat);
            var before = At(beat - Late);
            float drag = (before.Lean - pose.Lean) * 1.4f;
            return pose with
            {
                Sway = before.Sway + drag,
                FlameSway = before.FlameSway + drag,
                Flourish = before.Flourish,
            };
        }
    }

    private Pose At(float beat)
    {
        int now = Array.FindLastIndex(cues, cue => cue.Beat <= beat);
        if (now < 0)
            return Groove(beat);
        var from = now == 0 ? Groove(beat) : cues[now - 1].Pose ?? Groove(beat);
        var to = cues[now].Pose ?? Groove(beat);
        float way = Ease.Spring(beat - cues[now].Beat);
        return Pose.Between(from, to, way) with
        {
            // Whoever shoots past a pose is stretched by it.
            Stretch = Pose.Mix(from.Stretch, to.Stretch, way) + MathF.Max(0, way - 1) * .4f,
        };
    }

    private Pose Groove(float beat)
    {
        float count = MathF.Floor(beat);
        return actor.Groove((int)count % 2 == 0 ? -1 : 1, beat - count);
    }
}
