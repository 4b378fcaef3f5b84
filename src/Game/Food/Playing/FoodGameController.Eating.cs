/*
 * Ends a song and feeds the player afterwards. PutSongAway clears the stage, leaves food or a
 * cover on the dish, deals it a new song and opens the kitchen again. A later tap leads through
 * EatFood, Swallow and PlayEatVideo, where health is added before the film. The rules for revival
 * in this mode are here as well.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Food;

/// <summary>What comes after a song: food, the next one, or the end of the run.</summary>
public sealed partial class FoodGameController
{
    private const float FlightToMouth = 0.5f;
    private const int HealthAfterRevival = 30;
    private const int HealthAfterEarlyRevival = 15;

    /// <summary>The song is put away, with all that it has brought.</summary>
    internal void PutSongAway()
    {
        // Needs a current dish and a loaded stage; both are gone afterwards.
        var disk = currentDisk!;
        // Undoes the AddTick of LoadMapData while the stage still exists.
        RemoveTick(mapData!);
        kitchen.ClearAway();
        // No food means no rival to eat, so the dish can be opened again at once. Otherwise the
        // food blocks it until eaten.
        if (disk.food == null)
            disk.Close();
        else
            disk.ShowFood();
        ResetNotes(destroy: false);
        Notes.EventHandler.ins?.Forget();
        mapData!.GameObject.Destroy();
        mapData = null;
        Loading.Begin();
        Flow.StartOver();
        musicController!.SetTimePlayMusic(0);
        musicController.Dispose();
        AssignSongToDisk(disk);
        currentDisk = null;
        // Hidden, not removed: LoadMapData takes a missing row as the sign of a run's first song.
        TapAreas.Falling.Row!.GameObject.SetActive(false);
        kitchen.Open();
        World.FreeMemory();
    }

    public override void ShowGameOver() => Loss.OfferRevival();

    public override void Revival(bool halfHealth)
    {
        base.Revival(halfHealth);
        // Marked as not played, so that a second loss can show it again.
        videoPlayerEndGame.GetOrAdd<Stage.InGameAnimationControl>().isPlayed = false;
    }

    public override bool IsUnDying() => false;

    public override IEnumerator ReturnToMenu() =>
        WayOut.OpenMenu(SCENE_MODE_SELECT, GameConfig.ANIM_TIME);

    private protected override SongOutcome MakeOutcome() => new FoodOutcome(this);

    protected override float GetHealthAfterRevival(bool halfHealth) =>
        halfHealth ? HealthAfterEarlyRevival : HealthAfterRevival;

    private void EatFood(Disk disk)
    {
        DebugLog.Log("OnEatFood");
        // Whoever leaves before the result keeps his record.
        int eaten = ++DataTransaction.Instance.totalDisk;
        LocalProgressStore.SetHighScoreIfHigher(GameMode.Food, FoodGameResultPopup.DiskKey, eaten);
        // Taps on dishes are ignored from here until PlayEatVideo ends the show, so nothing is
        // eaten twice.
        StageShow.Begin();
        disk.sprFood.Transform.MoveTo(kitchen.mouth.Position, FlightToMouth)
            .OnComplete(() => Swallow(disk));
    }

    private void Swallow(Disk disk)
    {
        // Also puts the picture back where ShowFood found it, or the next food would start at the
        // mouth.
        disk.Close();
        healthBar!.currentHealth += disk.food!.health;
        healthBar.UpdateBar();
        StartRoutine(PlayEatVideo());
    }

    private IEnumerator PlayEatVideo()
    {
        AudioManager2.Instance.PauseBGM();
        kitchen.host.GameObject.SetActive(false);
        yield return Show(videoPlayerEat);
        kitchen.host.GameObject.SetActive(true);
        AudioManager2.Instance.PlayBGM();
        StageShow.End();
    }
}
