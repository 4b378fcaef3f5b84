using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Hud;

/// <summary>One sentence about numbers that other songs don't have. It goes when the player has had time to read it.</summary>
internal sealed class Rule(GameController game) : Component
{
    private const float Patience = 7;
    private const float Fade = 0.6f;

    private float seen;

    protected override void OnFrame()
    {
        if (seen > Patience || !game.isPlaying())
            return;
        seen += Clock.FrameTime;
        if (seen > Patience)
            GameObject.Add(new AlphaGroup()).FadeTo(0, Fade).OnComplete(GameObject.Destroy);
    }
}

internal static class Rules
{
    /// <returns>The badge that says it, to be put somewhere.</returns>
    public static Rectangle AddRule(this GameObject parent, GameController game, string english)
    {
        var badge = parent.AddBadge(english, Skin.Night).GameObject.Parent!;
        badge.Add(new Rule(game));
        return badge.Transform.Rectangle!;
    }
}
