using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.TilesHop;

/// <summary>The stars of the last run. One after the other comes out over its result.</summary>
internal sealed class HopStars : Component
{
    private const float Size = 66;
    private const float Apart = 0.35f;
    private const float Before = 0.6f;

    public List<GameObject> stars = [];

    public static void Add(GameObject result)
    {
        const int most = SongTilesHop.MostStars;
        var row = new GameObject("stars", result);
        row.Add(new Row { Spacing = new(8, 0) });
        row.Transform.Rectangle!.SizeOffset = new(most * (Size + 8), Size);
        row.At(Anchor.Top, 0, 146);
        var shown = new HopStars();
        for (int i = 0; i < most; i++)
        {
            var place = row.AddPiece("place", new(Size), new HopStar(IsWon: false));
            var star = place.GameObject.AddPiece("star", new(Size), new HopStar(IsWon: true));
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
