using System.Globalization;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Battles;

/// <summary>Tells the end of a battle, one thing after the other. Only the last one, a button, leads on.</summary>
public abstract class BattleEnd : Component
{
    private const float TickTime = 0.05f;

    /// <summary>More cups than a battle ever moves are counted in larger steps.</summary>
    private const int MostTicks = 100;

    public GameObject gCup = null!;
    public GameObject gameInformation = null!;

    /// <summary>Leads back to the lobby. Beside it is the way into another battle.</summary>
    public GameObject homeButton = null!;
    public Label playerGameInformation = null!;
    public Label foeGameInformation = null!;
    public PlayerUI playerUi = null!;
    public PlayerUI foeUi = null!;

    /// <summary>Takes the singers.</summary>
    internal GameObject screen = null!;
    internal Outcome outcome;
    protected GameObject title = null!;

    /// <summary>Between two things that appear.</summary>
    public float animTime = 0.5f;

    protected static BattleGameConfiguration Battle => BattleGameConfiguration.Instance;

    protected override void OnFirstFrame()
    {
        playerUi.GameObject.SetActive(!Battle.IsTrainingMatch);
        foeUi.GameObject.SetActive(!Battle.IsTrainingMatch);
    }

    /// <summary>The singers come back on the stage, and feel as the battle has ended.</summary>
    protected void Open()
    {
        GameObject.SetActive(true);
        title = BattleEndLook.AddFinale(screen, outcome);
        title.SetActive(false);
    }

    /// <summary>A routine that counts the cups from what they were to what they are.</summary>
    /// <param name="change">The label of what is won or lost, and that of all that the player has.</param>
    protected IEnumerator RevealCups(Label change, Label total, int changed)
    {
        int now = Battle.Player.TotalTrophy;
        total.Text = $"{now - changed}";
        // The screen and the large letters over it take as long to paint as a frame each.
        yield return null;
        title.SetActive(true);
        yield return Step();
        if (changed == 0)
        {
            total.StandAlone(change);
            total.Say(() => string.Format("{0} cups".Translated(), now));
        }
        gCup.SetActive(true);
        int ticks = (int)Math.Min(Math.Abs((long)changed), MostTicks);
        for (int i = 1; i <= ticks; i++)
        {
            int part = (int)((long)changed * i / ticks);
            (change.Text, total.Text) = ($"{part:+0;-0}", $"{now - changed + part}");
            yield return Tick();
        }
        yield return Step();
    }

    /// <summary>A routine that tells who has fought, and how well, and then lets the player go.</summary>
    /// <param name="health">The player's share.</param>
    protected IEnumerator RevealSides(
        float health,
        (float All, float Perfect) player,
        (float All, float Perfect) foe
    )
    {
        Tell(playerUi, playerGameInformation, "Player", Battle.Player, health, player);
        Tell(foeUi, foeGameInformation, "Foe", Battle.Foe!, 1 - health, foe);
        var stage = GameStatic.Game?.mapData;
        ShowSinger(playerUi, stage?.CurrentMyPlayer);
        ShowSinger(foeUi, stage?.CurrentOpPlayer);
        BattleEndLook.AddShares(gameInformation, health);
        if (Battle.IsTrainingMatch)
            BattleEndLook.AddFaces(
                gameInformation,
                stage?.CurrentOpPlayer?.icon,
                stage?.CurrentMyPlayer?.icon
            );
        gameInformation.SetActive(true);
        yield return Step();
        homeButton.SetActive(true);
    }

    protected Wait Step()
    {
        AudioManager2.Instance.PlaySFX("clickText");
        return Wait.Seconds(animTime);
    }

    protected static Wait Tick()
    {
        AudioManager2.Instance.PlaySFX("pixelText");
        return Wait.Seconds(TickTime);
    }

    /// <summary>Whom the player has just seen, and not the face that a user has in lists.</summary>
    private static void ShowSinger(PlayerUI card, Character? singer)
    {
        if (singer?.icon is { } face)
            card.playerAvatar?.Sprite = face;
    }

    private void Tell(
        PlayerUI card,
        Label figures,
        string side,
        BaseUser user,
        float health,
        (float All, float Perfect) accuracy
    )
    {
        card.UpdateAvatar(user.avatarId);
        DebugLog.Log(
            $"{GetType().Name} - {side}: Acc: {accuracy.All:F2}%, Perfect: {accuracy.Perfect:F2}%"
        );
        figures.Say(() =>
            string.Format(
                CultureInfo.CurrentCulture,
                "{0}\nHealth: {1:F2}\nAccuracy: {2:F2}%".Translated(),
                PlayerDataStorage.ShownName(user.name),
                health,
                accuracy.All
            )
        );
    }
}
