using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Songs;

/// <summary>The singers of the three best dance over their board. Each comes as soon as he is read.</summary>
internal sealed class Winners : Component
{
    private const int Places = 3;

    /// <summary>How far to the side of the best one the others dance.</summary>
    private const float Apart = 176;

    /// <summary>On which they dance, from the top of the screen.</summary>
    public float floor;

    public void Clear()
    {
        StopRoutines();
        GameObject.DestroyChildren();
    }

    /// <param name="players">The best first.</param>
    public void Show(IEnumerable<GamePlayer> players)
    {
        Clear();
        StartRoutine(Invite([.. players.Take(Places).Select(FaceOf)]));
    }

    /// <summary>The drummer keeps the light warm where nobody has won yet.</summary>
    public void ShowNobody()
    {
        Clear();
        StartRoutine(Invite(["nell"]));
    }

    private IEnumerator Invite(string[] singers)
    {
        for (int place = 0; place < singers.Length; place++)
        {
            var who = singers[place];
            if (who == "")
                continue;
            var coming = Dancer.Preload(World, who);
            yield return Wait.Until(() => coming.IsCompleted);
            float side = place switch
            {
                0 => 0,
                1 => -Apart,
                _ => Apart,
            };
            var spot = new GameObject(who, GameObject);
            spot.Add<Rectangle>().SizeOffset = default;
            spot.At(Anchor.Top, side, floor).SettlesIn();
            float size = place == 0 ? 0.95f : 0.75f;
            var dancer = spot.AddDancer(who, size);
            yield return null;
            // Some hang from above: they are lifted until all of them can be seen.
            spot.At(Anchor.Top, side, floor - Math.Max(0, dancer.Below));
        }
    }

    /// <summary>Whose face the row shows too: the first singer stands in for pictures of the player's own.</summary>
    private static string FaceOf(GamePlayer player) =>
        LevelController.ins?.Catalogue.Main?.GetCharacterIcon(player.AvatarId)?.Name ?? "";
}
