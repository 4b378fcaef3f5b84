using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// Leads the screen that shows a loss. The player's character comes from its place on the stage to the middle, then the
/// way on appears.
/// </summary>
public sealed class GameOverController : Component
{
    private const float MoveTime = 1;
    private const float NextScale = 0.6f;
    private const float NextTime = 0.5f;
    private const float ConfirmTime = 1;

    /// <summary>Hidden when the stage brings its own animation of the loss.</summary>
    public GameObject[] listGameOverObject = [];
    public Animator? animator;
    public Rectangle? charSprite;
    public Rectangle? btnNext;

    /// <summary>
    /// Keys come to them only when there is a way on: who was singing still presses his lanes, or grabs for the pause.
    /// </summary>
    public Button[] waysOut = [];

    /// <summary>Plays until the player has decided. A stage with its own animation brings its own sounds.</summary>
    public AudioClip? music;

    /// <summary>Where the character stood when the song was lost.</summary>
    internal Vector2 charPosStart;

    private Vector2 charPosEnd;

    private static GameController? Game => GameStatic.Game;
    private static Animator? CustomLoss => Game?.mapData?.animCustomGameOver.OrNone();

    public void OnClickNextBtn()
    {
        if (CustomLoss is { } custom)
        {
            animator.OrNone()?.SetTrigger("Confirm");
            StartRoutine(CoroutineUtils.WaitAndCall(ConfirmTime, () => Leave(custom.GameObject)));
        }
        else
            Leave(null);
    }

    protected override void OnWake() => charPosEnd = charSprite?.AnchoredPosition ?? default;

    protected override void OnEnabled()
    {
        KeepFromKeys(true);
        StartRoutine(CoroutineUtils.WaitAndCall(MoveTime, () => KeepFromKeys(false)));
        if (CustomLoss != null)
            foreach (var part in listGameOverObject)
                part.SetActive(false);
        else
        {
            AudioManager2.Instance.PlayBGMusicTemp(music);
            if (charSprite != null)
                BringCharacter(charSprite);
        }
        Game?.mapData?.DisableAllInGameTextAnimation();
    }

    private void BringCharacter(Rectangle character)
    {
        if (btnNext != null)
            btnNext.Transform.LocalScale = default;
        if ((Game?.mapCamera.OrNone() ?? Game?.mainCamera.OrNone()) is { } camera)
            character.Transform.Position = camera.WorldToScreen(charPosStart);
        character
            .MoveTo(charPosEnd, MoveTime)
            .OnComplete(() => btnNext?.Transform.ScaleTo(NextScale, NextTime));
    }

    private void KeepFromKeys(bool areKept)
    {
        foreach (var way in waysOut)
        {
            way.IsForFingers = areKept;
            way.Get<ButtonKey>()?.IsEnabled = !areKept;
        }
    }

    private void Leave(GameObject? custom)
    {
        GameObject.SetActive(false);
        Game?.Loss.OfferRevival();
        custom?.SetActive(false);
    }
}
