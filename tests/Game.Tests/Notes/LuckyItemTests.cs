/*
 * Plays with one lucky item controller whose stars boost the score and spare the player's health
 * for a short time. The constructor builds it under a LuckyItemManager, Wait puts a new star at a
 * chosen lane and height, and the facts then touch, count or hide the stars through Game or
 * LuckyItemManager.ins.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.Tests.Notes;

public sealed class LuckyItemTests : LaneTest
{
    private const float RealTime = 0.2f;
    private readonly LuckyItemController stars;

    public LuckyItemTests()
    {
        var luck = new GameObject("luck");
        stars = new GameObject("stars", luck).Add(
            new LuckyItemController
            {
                itemInfo = new()
                {
                    probabilityActive = 100,
                    numberItemMax = 2,
                    timeActivating = RealTime,
                    scoreBoostRate = 0.5f,
                    isNotLoseHPWhenMissNote = true,
                    itemPrefab = World.Scenes.MakeTemplate(
                        "star",
                        star => star.Add<LuckyStarItem>()
                    ),
                },
            }
        );
        luck.Add(new LuckyItemManager { luckyItemsController = [stars] });
    }

    private LuckyItem Wait(int lane, float height)
    {
        stars.GenerateItem();
        // The newest star is the last of AllLuckyItems.
        var star = stars.AllLuckyItems[^1];
        star.Transform.Position = new(Game.defaulBoxPos[lane].Position.X, HitLine + height);
        return star;
    }

    [Fact]
    public void HelpsForItsTime()
    {
        Wait(1, 0);
        Game.HandleTouch(new(-0.8f, HitLine), [], isSlide: false);

        // With a boost rate of 0.5 the 3 points become 4.5 and are counted as 4; the miss is
        // tallied but costs no health.
        Game.AddScore(3, 1, 1, 1, default);
        Game.MissNote(1, 1, 1, 5, "");
        Assert.Equal(
            (4, 15, 1),
            (Game.Score.Points, Game.healthBar!.currentHealth, Game.Score.Tally.Miss)
        );

        // Twelve frames outlast the 0.2 seconds, after which the same miss takes 5: 15 becomes 10.
        Play(12);
        Game.MissNote(1, 1, 1, 5, "");
        Assert.Equal(
            (1, 10),
            (LuckyItemManager.ins!.GetScoreBoost(), Game.healthBar.currentHealth)
        );
    }

    [Fact]
    public void TakesTheOneThatWouldLeaveFirst()
    {
        // The touch is 1 away from both in height, so nearness can't choose between them; the
        // lower star wins.
        var (high, low) = (Wait(1, 1), Wait(1, -1));

        Assert.True(LuckyItemManager.ins!.HandleTouch(new(-0.8f, HitLine), isRising: false));

        Assert.Equal((false, true), (high.IsActivating(), low.IsActivating()));
        // A distance of exactly 2 still counts.
        Assert.True(high.IsTouched(high.Transform.Position + new Vector2(2, 0)));
        Assert.False(high.IsTouched(high.Transform.Position + new Vector2(2.01f, 0)));
    }

    [Fact]
    public void ComesNoMoreOftenThanASongMayHaveIt()
    {
        // Five losses of health with a probability of 100 still bring no more stars than
        // numberItemMax.
        for (int i = 0; i < 5; i++)
            Game.DecreaseHP(0.1f, 0);

        Assert.Equal(2, stars.AllLuckyItems.Count);
    }

    [Fact]
    public void LeavesWithTheNotes()
    {
        var star = Wait(1, 0);
        Game.ShowNotes(false);
        Assert.False(star.GameObject.IsActive);
        Game.ShowNotes(true);
        Assert.True(star.GameObject.IsActive);
    }
}
