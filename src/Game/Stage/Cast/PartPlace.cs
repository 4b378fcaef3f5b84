using Lanternfall.Engine.Drawing;

namespace Lanternfall.Game.Stage;

/// <summary>Where a part of a singer is, seen from the singer. Most have only one; others have many on joints.</summary>
internal readonly record struct PartPlace(Vector2 Position, float Rotation, Vector2 Scale)
{
    private static readonly PartPlace Whole = new(default, 0, Vector2.One);

    public static PartPlace Of(SpriteRenderer part, Character singer)
    {
        if (part.GameObject == singer.GameObject)
            return Whole;
        if (!Matrix3x2.Invert(singer.Transform.World, out var toSinger))
            return default;
        var way = part.Transform.World * toSinger;
        float width = new Vector2(way.M11, way.M12).Length();
        return new(
            way.Translation,
            MathF.Atan2(way.M12, way.M11) * 180 / MathF.PI,
            new(width, width > 0 ? way.GetDeterminant() / width : 0)
        );
    }

    /// <summary>Those in front last.</summary>
    public static SpriteRenderer[] PartsOf(Character singer) =>
        [
            .. singer
                .GameObject.AllInChildren<SpriteRenderer>(includeInactive: true)
                .OrderBy(part => part.sortingOrder),
        ];

    /// <summary>From the singer to a point of the part.</summary>
    public Vector2 At(Vector2 point) =>
        Vector2.Transform(point * Scale, Matrix3x2.CreateRotation(Rotation * MathF.PI / 180))
        + Position;
}
