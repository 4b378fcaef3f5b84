using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Achievements;

/// <summary>
/// Challenges hang below each other on cords, like a mobile over a bed: where the way forks, from a rod. Cords shine as far as
/// the player has come.
/// </summary>
/// <param name="choose">Opens one goal of a challenge.</param>
internal sealed class ChallengeMobile(
    GameObject map,
    Action<BaseChallenge, ChallengeAchievement> choose
)
{
    private const float CardHeight = 158;
    private const float Cord = 38;

    /// <summary>How far a cord goes on behind what hangs on it and sways.</summary>
    private const float Behind = 10;
    private const float Face = 78;
    private const float FaceRoom = 124;

    /// <summary>Of two lines.</summary>
    private const float TitleHeight = 46;

    /// <summary>Singers whom nobody can sing against yet are pale.</summary>
    private const float Unlit = 0.4f;

    private static readonly Skin Lit = Skin.Amber with { Top = Skin.Amber.Bottom };
    private static readonly Skin Dark = new(Palette.Violet, Palette.Violet, Palette.Paper);

    private readonly string wanted = FindWanted();
    private readonly Dictionary<BaseChallenge, (GameObject Card, float Top)> open = [];
    private readonly Dictionary<BaseChallenge, GameObject> locks = [];

    /// <summary>The goal that a player who comes back wants next.</summary>
    public Button? Wanted { get; private set; }

    /// <param name="x">The middle of its room, from the middle of the map.</param>
    /// <param name="y">From the top of the map down to where its cord begins.</param>
    /// <returns>How far down all of it reaches.</returns>
    public float Hang(BaseChallenge challenge, float x, float y, float room)
    {
        AddCord(x, y, Cord, !challenge.Locked);
        y += Cord;
        AddCard(challenge, x, y, room);
        y += CardHeight;
        bool isDone = challenge.IsGotOver;
        var next = challenge.NextChallenges;
        if (next.Count == 0)
            return y;
        if (next.Count == 1)
            return Hang(next[0], x, y, room);
        float share = room / next.Count;
        AddCord(x, y, Cord - Behind, isDone);
        y += Cord;
        AddRod(x, y, share * (next.Count - 1), isDone);
        float bottom = y;
        for (int i = 0; i < next.Count; i++)
        {
            float middle = x + (i - (next.Count - 1) / 2f) * share;
            bottom = MathF.Max(bottom, Hang(next[i], middle, y, share));
        }
        return bottom;
    }

    /// <summary>Lets a locked one shake its head.</summary>
    /// <returns>The card that has to be done before it, and how far down it hangs.</returns>
    public (GameObject Card, float Top) Refuse(BaseChallenge locked)
    {
        locks[locked].ShakeHead();
        return open.First(one => LeadsTo(one.Key, locked)).Value;
    }

    private static bool LeadsTo(BaseChallenge from, BaseChallenge to) =>
        from == to || from.NextChallenges.Any(next => LeadsTo(next, to));

    private void AddCard(BaseChallenge challenge, float x, float y, float room)
    {
        bool canPlay = !challenge.Locked;
        var achievements = challenge.ChallengeAchievements;
        float width = MathF.Min(room - 12, achievements.Length * FaceRoom + 56);
        bool isNext = canPlay && !challenge.IsGotOver;
        var state = isNext ? ControlState.Selected : ControlState.Normal;
        var skin = canPlay ? Skin.Paper : Skin.Unlit;
        var sheet = new Pressable(skin, 44, OnPaper: false, state);
        var card = map.AddPiece("card", new(width, CardHeight), sheet)
            .At(Anchor.Top, x, y)
            .GameObject;
        var goals = new GameObject("goals", card);
        goals.Add(new Row { Padding = new(8, 0), FillAcross = true });
        goals.Transform.Rectangle!.Fill();
        foreach (var achievement in achievements)
            AddGoal(goals, challenge, achievement, canPlay);
        if (isNext)
            open[challenge] = (card, y);
        if (!canPlay)
            locks[challenge] = card.AddPiece("lock", new(42), new RoundSign(Icon.Lock, Skin.Night))
                .At(Anchor.Top, 0, -14)
                .GameObject;
        card.Add(new Swaying { degrees = isNext ? 1.6f : 0.5f });
    }

    private void AddGoal(
        GameObject goals,
        BaseChallenge challenge,
        ChallengeAchievement achievement,
        bool canPlay
    )
    {
        bool isDone = achievement.IsGotOver(challenge.id);
        var button = new GameObject(achievement.Title, goals).Add<Button>().Sounding();
        button.Rectangle.Grow = 1;
        button.Clicked.Bind(() => choose(challenge, achievement));
        if (NameOf(challenge, achievement) == wanted)
            Wanted = button;
        var owner = button.GameObject;
        var face = owner.AddPortrait(Face).At(Anchor.Middle, 0, 28);
        face.Sprite = achievement.songFilter.Icon;
        face.GameObject.Add(new AlphaGroup { alpha = canPlay ? 1 : Unlit });
        var style = new TextStyle(18, canPlay ? Palette.Ink : Skin.Unlit.Ink);
        var title = owner.AddParagraph("", style, FaceRoom).At(Anchor.Bottom, 0, 8);
        title.Text = achievement.Title;
        (title.Rectangle.FitHeight, title.Rectangle.Height) = (false, TitleHeight);
        if (!isDone)
            return;
        var sign = achievement.IsGotOverByAds(challenge.id)
            ? new RoundSign(Icon.Ad, Skin.Sky)
            : new RoundSign(Icon.Check, Skin.Leaf);
        owner.AddPiece("mark", new(32), sign).At(Anchor.Middle, 30, -4);
    }

    /// <summary>The one that he tried last or, once he has passed it, the first that it has opened.</summary>
    private static string FindWanted()
    {
        if (
            BaseChallenge.PlayingChallenge is not { } played
            || BaseChallenge.PlayingChallengeAchievement is not { } tried
        )
            return "";
        var opened = played.IsGotOver
            ? played.NextChallenges.FirstOrDefault(one => !one.IsGotOver)
            : null;
        return opened?.ChallengeAchievements is [var first, ..]
            ? NameOf(opened, first)
            : NameOf(played, tried);
    }

    private static string NameOf(BaseChallenge challenge, ChallengeAchievement achievement) =>
        $"{challenge.id}/{achievement.id}";

    private void AddCord(float x, float y, float length, bool isLit)
    {
        var cord = map.AddPiece("cord", new(5, length + Behind), new Strip(isLit ? Lit : Dark, 0));
        cord.At(Anchor.Top, x, y).GameObject.SiblingIndex = 0;
        map.AddPiece("lamp", new(15), new Bulb(isLit)).At(Anchor.Top, x, y + length / 2 - 8);
    }

    private void AddRod(float x, float y, float length, bool isLit) =>
        map.AddPiece("rod", new(length + 22, 9), new Strip(isLit ? Lit : Dark, 9))
            .At(Anchor.Top, x, y - 4);
}
