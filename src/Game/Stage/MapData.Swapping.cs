using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Characters change their parts in the song, or their places.</summary>
public partial class MapData
{
    /// <summary>Player and opponent change their parts in the song; everybody stays where they stand.</summary>
    public void SwapCharacter()
    {
        Face(myPlayer, myPlayers, CharacterType.Boyfriend);
        Face(opPlayer, opPlayers, CharacterType.Opponent);
        (myPlayer, opPlayer) = (opPlayer, myPlayer);
        (myPlayers, opPlayers) = (opPlayers, myPlayers);
        (currentMyPlayer, currentOpPlayer) = (myPlayer, opPlayer);
    }

    /// <summary>Two characters change places.</summary>
    /// <param name="rescale">Makes each as large as the other was; otherwise they only turn round.</param>
    [Promised]
    public void SwapCharacter(Character a, Character b, bool rescale)
    {
        a.LoadSpriteRenderer();
        b.LoadSpriteRenderer();
        var (foot, order, scale) = (
            a.GetFootPosition(),
            a.GetSortingOrder(),
            a.Transform.LocalScale
        );
        var (parent, name) = (a.GameObject.Parent, a.GameObject.Name);
        float ratio = a.characterSelectionScale / b.characterSelectionScale;
        int facing = Facing(a, b);

        a.GameObject.SetParent(b.GameObject.Parent);
        a.Transform.LocalScale = rescale
            ? b.Transform.LocalScale * ratio * new Vector2(facing, 1)
            : Mirrored(a);
        a.SetPosition(b);
        a.SetSortingOrder(b.GetSortingOrder());
        a.GameObject.Name = b.GameObject.Name;

        b.GameObject.SetParent(parent);
        b.Transform.LocalScale = rescale ? scale / ratio * new Vector2(-facing, 1) : Mirrored(b);
        b.SetPosition(foot);
        b.SetSortingOrder(order);
        b.GameObject.Name = name;
    }

    private static Vector2 Mirrored(Character one) => one.Transform.LocalScale * new Vector2(-1, 1);

    private static void Face(Character? main, List<Character> others, CharacterType position)
    {
        main.OrNone()?.SetSwapDirection(position);
        foreach (var one in others)
            one.OrNone()?.SetSwapDirection(position);
    }
}
