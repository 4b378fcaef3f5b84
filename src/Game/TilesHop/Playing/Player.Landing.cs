namespace Lanternfall.Game.TilesHop;

/// <summary>The ball comes down on a platform, or beside it.</summary>
public sealed partial class Player
{
    private const float Radius = 0.5f;

    /// <summary>Of the skin of a platform, above the water.</summary>
    private static readonly Vector3 Skin = new(0, 0.3f, 0);

    /// <param name="side">Where it was at that moment.</param>
    private void Land(float side)
    {
        var platform = target!;
        var place = jumpingPart.GetPlace() with { X = side };
        bool isHit = gameController.room.FindTouched(place, Radius, platformLayer) != null;
        float distance = Vector3.Distance(place, platform.GameObject.GetPlace() + Skin);
        if (isHit)
            platform.Hit(distance < HopLevelTuning.PerfectDistance);
        else
        {
            platform.PlayFailEff();
            gameController.manager.road.Splash(place);
        }
        var note = platform.noteData;
        previous = platform;
        target = levelGenerator.GetNextPlatform();
        if (isHit)
            Score(note, distance);
        else
            Miss(platform);
        gameController.countBoxPass(isPlayer: true);
        // Beyond the last note there are platforms without one.
        if (note != null)
            gameController.OnBoxTriggerPrefectLine(note);
    }

    private void Score(NoteData? note, float distance)
    {
        if (note != null)
            gameController.Sing(note);
        TilesHopGameManager.ins!.AddScore(distance);
        gameController.healthBar!.Increase(1);
        gameController.TruePressButton(isOpponent: false);
    }

    private void Miss(Platform platform)
    {
        gameController.PlaceWords(platform);
        gameController.ShowMissed();
        gameController.MissPressButton(platform.noteID % 4, isSecondLaneSet: false);
    }
}
