using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>What is seen when the player presses a lane.</summary>
public partial class GameController
{
    internal readonly Dictionary<string, ObjectPool> touchEffectPoolHash = [];
    internal readonly Dictionary<string, ObjectPool> textScoreBonusEffectPoolHash = [];
    internal Vector2 scoreTextPosition;
    internal Vector2 scoreTextScale = Vector2.One;

    /// <summary>Goes up with every judgement, so that the newest is on top.</summary>
    internal int textEffectOrder = 120;

    /// <summary>What bursts on while a note is held, by lane.</summary>
    internal readonly TouchEffect?[] loopTouchEffects = new TouchEffect?[4];
    internal readonly TouchEffect?[] secondLoopTouchEffects = new TouchEffect?[4];
    internal ComboTextEffect? comboTextEffectEachTurn;
    internal int comboTurnIndex;
    internal int comboInTurnCount;

    /// <summary>No note of the turn was missed.</summary>
    internal bool isComboInTurnAlive = true;
    internal GameObject? combo200Effect;
    internal EchoFX? comboEcho;

    /// <param name="isSecond">The second tap area answers too.</param>
    public virtual void PlayTouchAnim(int lane, bool isSecond) { }

    /// <inheritdoc cref="PlayTouchAnim"/>
    public virtual void PlayTouchAnimMiss(int lane, bool isSecond) { }

    /// <inheritdoc cref="PlayTouchAnim"/>
    public virtual void StartLoopTouchAnim(int lane, bool isSecond) { }

    /// <inheritdoc cref="PlayTouchAnim"/>
    public virtual void StopLoopTouchAnime(int lane, bool isSecond) { }

    public virtual void StartLoopTouchEffect(int lane, bool isSecond) { }

    public virtual void StopLoopTouchEffect(int lane, bool isSecond) { }

    /// <param name="template">None for the stage's own effect.</param>
    /// <param name="isRemembered">It goes on when the lane is held.</param>
    public virtual void addTouchEffect(
        BoxBase box,
        Vector2 position,
        int index,
        GameObject? template,
        bool isRemembered
    ) { }

    public virtual ImageAnimate[] GetListTouchEffect() => listTouchEffect;

    /// <param name="template">None for the stage's own text.</param>
    public virtual TextScoreBonusEffect? GetTextScoreBonusEffect(TextScoreBonusEffect? template) =>
        null;

    /// <summary>Counts a note that leaves the lanes; the last one of a turn shows how many were hit.</summary>
    public virtual void CheckAndShowComboInTurn(BoxBase box) { }
}
