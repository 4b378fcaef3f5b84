using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.TilesHop;

/// <summary>The stars of the last run. One after the other comes out on the seal of its result.</summary>
internal sealed class HopStars : Component
{
    private const float Size = 50;

    /// <summary>From the seal's middle to those of the stars, which stand along its lower edge.</summary>
    private const float Reach = 74;

    /// <summary>Between two stars, in degrees.</summary>
    private const float Turn = 48;
    private const float Apart = 0.35f;
    private const float Before = 0.6f;

    public List<GameObject> stars = [];

    public static void Add(GameObject seal)
    {
        const int most = SongTilesHop.MostStars;
        var row = new GameObject("stars", seal);
        row.Add<Rectangle>().Fill();
        var shown = new HopStars();
        for (int i = 0; i < most; i++)
        {
            var (x, y) = MathF.SinCos(float.DegreesToRadians((i - (most - 1) / 2f) * Turn));
            var place = row.AddPiece("place", new(Size), new HopStar(IsWon: false));
            place.At(Anchor.Middle, x * Reach, -y * Reach);
            var star = place.GameObject.AddPiece(
                "star",
                new(Size),
                new HopStar(IsWon: true, Glows: false)
            );
            star.GameObject.SetActive(false);
            shown.stars.Add(star.GameObject);
        }
        row.Add(shown);
    }

    protected override void OnEnabled() => StartRoutine(ComeOut());

    private IEnumerator ComeOut()
    {
        yield return Wait.Seconds(Before);
        foreach (var star in stars.Take(DataTransaction.Instance.hopStars))
        {
            star.SetActive(true);
            star.Transform.LocalScale = default;
            star.Transform.ScaleTo(1, Apart).Ease(Easing.OutBack);
            AudioManager2.Instance.PlaySFX("hop/star");
            yield return Wait.Seconds(Apart);
        }
    }
}
