using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Achievements;

/// <summary>Shows over the song how its conditions stand.</summary>
[ActivityHandles(typeof(ChallengeGameActivity))]
public sealed class ChallengeGameLiveUpdate : Component, IGameActivityHandler
{
    public Label? txtChallengeGameInformation;

    private string written = "";

    public string Id { get; } = Guid.NewGuid().ToString();

    /// <param name="theatre">The stage's part of the window.</param>
    public static GameObject Add(GameObject theatre)
    {
        const float width = 168;
        var sheet = theatre.AddPiece(
            "conditions",
            new(width, 0),
            new Sheet(Skin.Night, 18, Lift: 4)
        );
        sheet.At(Anchor.BottomLeft, 12, 48).Rectangle.FitHeight = true;
        sheet.GameObject.Add(new Column { Padding = new(12, 7) });
        var text = sheet.GameObject.AddParagraph("", new(15, Palette.Paper), width - 24, 0);
        sheet.GameObject.Add(new ChallengeGameLiveUpdate { txtChallengeGameInformation = text });
        return sheet.GameObject;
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
        Write(ChallengeGameContext.Empty().Record);
    }

    protected override void OnDestroyed() => Dispose();

    private void Write(GamePlayRecord record)
    {
        var text = BaseChallenge.PlayingChallengeAchievement?.LiveText(record) ?? "";
        if (text == written || txtChallengeGameInformation == null)
            return;
        txtChallengeGameInformation.Text = written = ConditionInk.OnNight(text);
    }
}
