using System.Globalization;
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Shows judgements, with the combo and with how early or late the touch was.</summary>
internal sealed class JudgementTexts(GameController game)
{
    private readonly TextScoreBonusEffect?[] lastInLane = new TextScoreBonusEffect?[4];
    private readonly Dictionary<string, ObjectPool> pools = [];
    private Vector2 scale = Vector2.One;
    private int order = 120;

    /// <summary>Of texts that belong to no lane.</summary>
    public Vector2 Position { get; set; }

    private TextScoreBonusEffect? OfStage => game.mapData?.textScoreBonusEffect.OrNone();

    /// <summary>The newest is on top.</summary>
    public int NextOrder => ++order;

    /// <summary>For stages without a text of their own, the game has one.</summary>
    public void Place(MapData stage)
    {
        stage.textScoreBonusEffect ??= game.defaultTextScoreBonusEffect;
        if (stage.textScoreBonusEffect.OrNone()?.Transform is { } text)
            (Position, scale) = (text.Position, text.LocalScale);
    }

    public void Show(JudgementState state, BoxBase box)
    {
        var text = game.GetTextScoreBonusEffect(box.textScoreBonusEffectTemplate.OrNone());
        if (text == null || game.musicController == null)
        {
            Log.Warning(
                "PlayBoxTouchedEffectText: textScoreBonusEffect or musicController is null"
            );
            return;
        }
        if (text.distanceFromLine > 0)
            PutInLane(text, box);
        Play(
            text,
            state,
            TimingOf(box, game.musicController.GetCurrentTimePlay() - game.Moment.Back)
        );
    }

    /// <summary>Of a touch that belongs to no note.</summary>
    public void Show(JudgementState state)
    {
        if (OfStage == null)
            Log.Warning(
                "PlayBoxTouchedEffectTextByState: mapData or mapData.textScoreBonusEffect is null"
            );
        else if (game.GetTextScoreBonusEffect(OfStage) is { } text)
            Play(text, state, timing: "");
        else
            Log.Warning("PlayBoxTouchedEffectTextByState: textScoreBonusEffect is null");
    }

    /// <summary>A text from its pool, in its place.</summary>
    public TextScoreBonusEffect? Take(TextScoreBonusEffect? template)
    {
        if ((template ?? OfStage) is not { } known)
        {
            Log.Error("GetTextScoreBonusEffect: neither the note nor the stage has a template");
            return null;
        }
        if (PoolOf(known.GameObject).Get(createWhenEmpty: true) is not { } taken)
        {
            Log.Error("GetTextScoreBonusEffect: Failed to get object from pool");
            return null;
        }
        taken.Transform.Position = Position;
        return taken.Get<TextScoreBonusEffect>();
    }

    /// <summary>An empty one that nobody keeps when there is nothing to make texts from.</summary>
    public ObjectPool PoolOf(GameObject? template)
    {
        if ((template ?? OfStage?.GameObject)?.Get<TextScoreBonusEffect>() is not { } known)
        {
            Log.Error(
                "GetTextScoreBonusEffectPool: the template is missing or is no judgement text"
            );
            return new ObjectPool();
        }
        if (!pools.TryGetValue(known.id, out var pool))
        {
            pools[known.id] = pool = new ObjectPool(Place);
            // The stage's own text moves with the stage, the game's own stays with the lanes.
            pool.CreateFree(known.GameObject, known.GameObject.Parent ?? game.GameObject);
        }
        return pool;
    }

    private void Play(TextScoreBonusEffect text, JudgementState state, string timing) =>
        text.PlayEffectByState(
            state,
            game.Score.Combo.ToString(CultureInfo.InvariantCulture),
            timing,
            NextOrder
        );

    /// <summary>It takes the place of the one before.</summary>
    private void PutInLane(TextScoreBonusEffect text, BoxBase box)
    {
        int known = Array.IndexOf(lastInLane, text);
        if (known >= 0)
            lastInLane[known] = null;
        lastInLane[box.lane].OrNone()?.End();
        lastInLane[box.lane] = text;
        bool isAbove = game.IsWordAboveLine(box);
        JudgementTemplate.PutText(text, isAbove);
        float beyond = isAbove ? text.distanceFromLine : -text.distanceFromLine;
        text.Transform.Position = new(box.boxPosition.X, box.PerfectLine + beyond);
    }

    private void Place(GameObject text)
    {
        text.Transform.Position = Position;
        text.Transform.LocalScale = scale;
    }

    /// <summary>In milliseconds, cut to two decimals; below 0 when the touch was early.</summary>
    private string TimingOf(BoxBase box, float time)
    {
        float delay =
            GameConfig.DELAY_TIME_PLAY_MUSIC
            + GameConfig.DELAY_TIME_CUSTOM_DEFAULT
            + game.NoteClock.PlayersDelay / 1000;
        float late = (int)((time - (box.noteStartTime + delay)) * 100_000) / 100f;
        return late.ToString(CultureInfo.InvariantCulture) + "ms";
    }
}
