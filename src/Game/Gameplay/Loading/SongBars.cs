/*
 * Puts custom health and time bars in the place of the usual ones. Both ways run alike: PlaceLike
 * gives the new bar the old one's layout and entrance, ReplaceInHud swaps it in the list of things
 * shown at the start, and only then is the old bar destroyed. The health bar has to be settled
 * first, because SetUpTimeBar may place the time bar relative to it.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Bars for health and time that the player has chosen or the stage brings, in place of the usual ones.</summary>
internal sealed class SongBars(GameController game)
{
    public IEnumerator WearHealthBar(MapData stage)
    {
        yield return SkinKinds.HealthBars.Wear(worn => stage.healthBarCustom = worn);
        if (stage.healthBarCustom is { } custom && game.healthBar.Exists())
        {
            // Without a parent it is only a template and gets copied; with one it already stands
            // in the scene and is used itself.
            var bar = custom.Parent == null ? custom.Copy() : custom;
            PlaceLike(game.healthBar.GameObject, bar);
            game.ReplaceHealthBar(bar);
        }
        yield return null;
    }

    /// <summary>The new bar goes on where the old one stood.</summary>
    public void ReplaceHealthBar(GameObject bar)
    {
        if (bar.Get<HealthBar>() is not { } next)
            return;
        // Held here because game.healthBar changes below. The order, the values and the place in
        // the HUD are all taken from the old bar, so it must live until they are.
        var old = game.healthBar!;
        bar.SiblingIndex = old.GameObject.SiblingIndex;
        bar.SetActive(game.Flow.IsStarted);
        next.Copy(old);
        ReplaceInHud<HealthBar>(bar);
        old.GameObject.DestroyNow();
        game.healthBar = next;
        foreach (var icon in new[] { next.myIcon, next.opIcon })
            if (icon != null)
                game.musicController?.Add(icon.GameObject);
        // Inactive handlers count too, since the bar may have just been hidden. Those already in
        // the list are left out, or they would be entered twice.
        var answers = game.mapData!.listGameHealthChangeHandlers;
        answers.AddRange(
            bar.AllInChildren<GameHealthChangeEventHandler>(includeInactive: true).Except(answers)
        );
        if (next.cloth != null && game.gameUI?.cloth is { } place)
            Cloth.Hang(place, next.cloth);
    }

    public void SetUpTimeBar(MapData stage)
    {
        if (stage.timeBarCustom is { } custom && game.timeBar.Exists())
        {
            var old = game.timeBar.GameObject;
            var bar = custom.Copy();
            bar.SetParent(old.Parent, keepWorld: false);
            PlaceLike(old, bar);
            bar.SiblingIndex = old.SiblingIndex;
            bar.SetActive(false);
            ReplaceInHud<MusicTimeBar>(bar);
            // The time that is left is written beside the lanes, whatever the bar looks like.
            bar.Get<MusicTimeBar>()?.txtTimeLeft ??= game.timeBar.txtTimeLeft;
            old.DestroyNow();
            // From here the new bar is found through listStartGame, as PutTimeBarBeside does. A
            // second call skips this block, as there is no old bar left.
            game.timeBar = null;
        }
        if (game.healthBar is { timeBarTransformPosition: not null } health)
            PutTimeBarBeside(health);
    }

    /// <summary>It comes in as the old one did, to the same place, and is as wide.</summary>
    private static void PlaceLike(GameObject old, GameObject bar)
    {
        bar.SetParent(old.Parent);
        var (from, to) = (old.Transform.Rectangle!, bar.Transform.Rectangle!);
        (to.AnchorMin, to.AnchorMax, to.Pivot) = (from.AnchorMin, from.AnchorMax, from.Pivot);
        // Where the anchors meet, the offset is the width itself and can be taken over. On a
        // stretched bar it is relative to the anchors, and the new bar keeps its own. The height
        // is not touched in either case.
        if (from.AnchorMin.X == from.AnchorMax.X)
            to.SizeOffset = to.SizeOffset with { X = from.SizeOffset.X };
        bar.Transform.LocalScale = old.Transform.LocalScale;
        bar.SetActive(true);
        var entrance = old.Get<ShowAnimation>();
        // With an entrance, its resting place counts and not the current position, which the
        // movement may have changed.
        var place = entrance?.DefaultPosition ?? from.AnchoredPosition;
        if (bar.Get<ShowAnimation>() is { } own)
        {
            own.showAnimType = entrance?.showAnimType ?? own.showAnimType;
            Enter(own, place);
        }
        else
            to.AnchoredPosition = place;
    }

    private static void Enter(ShowAnimation entrance, Vector2 place)
    {
        // The place is set before the bar is switched off and on, so that the entrance starts
        // again with the new one.
        entrance.DefaultPosition = place;
        entrance.GameObject.SetActive(false);
        entrance.GameObject.SetActive(true);
    }

    private void ReplaceInHud<T>(GameObject bar)
        where T : class
    {
        var shown = game.gameUI!.listStartGame;
        // Looks for the first living part with a T, so it has to run while the old bar still
        // exists. If there is none, the list stays as it is.
        int place = shown.FindIndex(part => part.Exists() && part.Get<T>() != null);
        if (place >= 0)
            shown[place] = bar;
    }

    private void PutTimeBarBeside(HealthBar health)
    {
        var bar = game.gameUI!.listStartGame.Find(part => part.Get<MusicTimeBar>() != null);
        if (bar == null)
            return;
        bar.SetActive(game.Flow.IsStarted);
        // The bar's offset is added to the resting place of the health bar: (0, 300) with an
        // offset of (0, -40) gives (0, 260).
        var place = health.Get<ShowAnimation>()?.DefaultPosition ?? health.Transform.LocalPosition;
        place += health.timeBarPosition;
        if (bar.Get<ShowAnimation>() is { } entrance)
            Enter(entrance, place);
        else
            bar.Transform.Position = place;
    }
}
