/*
 * Writes the conditions of the challenge being played over its song, and how they stand.
 * ChallengePlay pushes a ChallengeGameActivity whenever score, tally or pressed lanes change;
 * GameActivityCenter hands it to Handle, and Write turns its record into text. Add and AddAtFeet
 * build the same sheet for two layouts, which differ in how lines are parted.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>Shows over the song how its conditions stand.</summary>
[ActivityHandles(typeof(ChallengeGameActivity))]
public sealed class ChallengeGameLiveUpdate : Component, IGameActivityHandler
{
    public Label? txtChallengeGameInformation;

    private static readonly TextStyle Style = new(15, Palette.Paper);

    /// <summary>Two conditions.</summary>
    private string between = "\n";
    /// <summary>
    /// The text as LiveText gave it, before colours and separators, so that Write can compare it
    /// with the next one.
    /// </summary>
    private string written = "";

    public string Id { get; } = Guid.NewGuid().ToString();

    /// <summary>A line for each condition, at the lower left.</summary>
    public static GameObject Add(GameObject corner)
    {
        const float width = 168;
        // The padding takes 12 on each side, which leaves 168 - 24 = 144 for the text.
        var sheet = AddSheet(corner, width);
        sheet.At(Anchor.BottomLeft, 12, 48).Rectangle.FitHeight = true;
        var text = sheet.GameObject.AddParagraph("", Style, width - 24, 0);
        sheet.GameObject.Add(new ChallengeGameLiveUpdate { txtChallengeGameInformation = text });
        return sheet.GameObject;
    }

    /// <summary>All in one line below the singers, who would be covered by more.</summary>
    /// <param name="theatre">The stage's part of an upright window.</param>
    public static void AddAtFeet(GameObject theatre)
    {
        var sheet = AddSheet(theatre, 0);
        // The sheet starts with no width or height and takes both from its label.
        sheet.At(Anchor.Bottom, 0, 12).Rectangle.FitWidth = sheet.Rectangle.FitHeight = true;
        var text = sheet.GameObject.AddLabel("", Style);
        sheet.GameObject.Add(
            new ChallengeGameLiveUpdate { txtChallengeGameInformation = text, between = "     " }
        );
    }

    public void Handle(IGameActivity activity)
    {
        if (activity is ChallengeGameActivity { Record: var record })
            Write(record);
    }

    public void Dispose() => GameActivityCenter.Instance.Unregister(this);

    protected override void OnFirstFrame()
    {
        GameActivityCenter.Instance.Register(this);
        // Shows the conditions for an empty record, so they can be read before the first activity
        // arrives.
        Write(ChallengeGameContext.Empty().Record);
    }

    protected override void OnDestroyed() => Dispose();

    private static Painting AddSheet(GameObject parent, float width)
    {
        var look = new Sheet(Skin.Night, 18, Lift: 4);
        var sheet = parent.AddPiece("conditions", new(width, 0), look);
        sheet.GameObject.Add(new Column { Padding = new(12, 7) });
        return sheet;
    }

    private void Write(GamePlayRecord record)
    {
        var text = BaseChallenge.PlayingChallengeAchievement?.LiveText(record) ?? "";
        // Activities come often, but many leave the text as it was. Without a goal being played
        // the text is empty, which equals the first value of written, so nothing is set.
        if (text == written || txtChallengeGameInformation == null)
            return;
        written = text;
        // At the feet, two conditions on two lines end up on one line with five spaces between
        // them.
        txtChallengeGameInformation.Text = ConditionInk.OnNight(text).Replace("\n", between);
    }
}
