/*
 * Runs the tests of colour, order and height on a singer made of many limbs, loaded from its
 * template rather than cast.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Stage;

public sealed class SkeletalCharacterTests : StageTest
{
    [Fact]
    public void AllLimbsTakeTheColourOfAMissAndTheNextNoteGivesTheirOwnBack()
    {
        var lustre = World.Resources.Load<Template>("characters/lustre/lustre")!.Copy();
        var singer = lustre.Get<SkeletalCharacter>()!;
        Play();
        singer.MissNote(6);
        // Lane 6 folds to 2, and unlike the plain singer this one has a pose for it.
        Assert.Equal("MissNote2", singer.animator!.StateName);
        singer.SetAlpha(0.5f);
        singer.SetSortingOrder(20);
        Assert.Equal((0.5f, 20), (singer.GetAlpha(), singer.GetSortingOrder()));
        Assert.True(singer.GetTopPosition().Y > singer.GetFootPosition().Y + 1);
        singer.Sing(6);
        // The next note also undoes the half transparency set above.
        Assert.Equal(1, singer.GetAlpha());
    }

    /// <summary>Guests take their places before a stage is shown.</summary>
    [Fact]
    public void CanBePlacedBeforeHeIsSwitchedOn()
    {
        var stage = new GameObject("stage");
        // The stage is switched off before the copy is made, so the singer has never been active
        // when its order is set and read.
        stage.SetActive(false);
        var lustre = World.Resources.Load<Template>("characters/lustre/lustre")!.Copy(stage);
        var singer = lustre.Get<SkeletalCharacter>()!;
        singer.SetSortingOrder(7);
        Assert.Equal(7, singer.GetSortingOrder());
    }
}
