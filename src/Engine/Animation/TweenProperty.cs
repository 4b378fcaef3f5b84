/*
 * Hides the type of a target and the number of its values, so that tweens can treat everything as
 * an object with a Vector4. Point and Number widen their accessors to four numbers and go through
 * Of, which adds the casts. Read and Write then call the stored pair.
 */
namespace Lanternfall.Engine.Animation;

/// <summary>Something about a thing that tweens can change. It has up to four numbers; those it has not are zero.</summary>
public sealed class TweenProperty
{
    private readonly Func<object, Vector4> read;
    private readonly Action<object, Vector4> write;

    private TweenProperty(Func<object, Vector4> read, Action<object, Vector4> write)
    {
        this.read = read;
        this.write = write;
    }

    /// <summary>
    /// A target of another type fails in the cast when it is read or written, not here. T must be a
    /// class, since writing to a boxed struct would change only the copy.
    /// </summary>
    public static TweenProperty Of<T>(Func<T, Vector4> read, Action<T, Vector4> write)
        where T : class =>
        new(target => read((T)target), (target, value) => write((T)target, value));

    public static TweenProperty Point<T>(Func<T, Vector2> read, Action<T, Vector2> write)
        where T : class =>
        Of<T>(
            target => new Vector4(read(target), 0, 0),
            (target, value) => write(target, new Vector2(value.X, value.Y))
        );

    /// <summary>
    /// Only X counts: 0.5 reads as (0.5, 0, 0, 0), and a write ignores the rest.
    /// </summary>
    public static TweenProperty Number<T>(Func<T, float> read, Action<T, float> write)
        where T : class =>
        Of<T>(
            target => new Vector4(read(target), 0, 0, 0),
            (target, value) => write(target, value.X)
        );

    internal Vector4 Read(object target) => read(target);

    internal void Write(object target, Vector4 value) => write(target, value);
}
