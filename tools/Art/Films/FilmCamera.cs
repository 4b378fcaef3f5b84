namespace Lanternfall.Art.Films;

/// <summary>Looks at a piece of scenery whose layers lie at different depths: far ones follow less.</summary>
/// <param name="Rest">The point in the middle of the picture at which the layers lie as they were drawn.</param>
/// <param name="Size">How large the scenery is from there.</param>
/// <param name="Target">The point that it looks at now.</param>
/// <param name="Push">How much nearer it came, times the size.</param>
public readonly record struct FilmCamera(SKPoint Rest, float Size, SKPoint Target, float Push)
{
    private const float FarPush = .4f,
        FarWay = .5f;

    /// <param name="depth">0 is the horizon, 1 is where the singers are.</param>
    public void Show(SKCanvas canvas, float depth, Action draw)
    {
        float push = 1 + (Push - 1) * (FarPush + (1 - FarPush) * depth);
        float way = FarWay + (1 - FarWay) * depth;
        canvas.Save();
        canvas.Scale(Size * push);
        canvas.Translate(
            -(Rest.X + (Target.X - Rest.X) * way),
            -(Rest.Y + (Target.Y - Rest.Y) * way)
        );
        draw();
        canvas.Restore();
    }
}
