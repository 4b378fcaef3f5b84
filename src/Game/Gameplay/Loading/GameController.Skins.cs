using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Puts the player's own characters and looks into the stage.</summary>
public partial class GameController
{
    /// <param name="donor">A stage to take the character from, or none.</param>
    public virtual IEnumerator LoadMyPlayer(MapData? donor)
    {
        mapData!.myPlayer.OrNone()?.GameObject.SetActive(true);
        yield break;
    }

    /// <inheritdoc cref="LoadMyPlayer"/>
    public virtual IEnumerator LoadGFPlayer(MapData? donor)
    {
        yield return LoadResources(mapData!.girlFriendPlayers);
        mapData.girlFriendPlayer.OrNone()?.GameObject.SetActive(true);
    }

    /// <inheritdoc cref="LoadMyPlayer"/>
    public virtual IEnumerator LoadOPPlayer(MapData? donor)
    {
        yield return LoadResources(mapData!.opPlayers);
        mapData.opPlayer.OrNone()?.GameObject.SetActive(true);
    }

    /// <summary>The look of the countdown.</summary>
    public virtual IEnumerator LoadIntroAsset(MapData stage)
    {
        yield break;
    }

    public virtual IEnumerator LoadCustomTouchEffect()
    {
        yield break;
    }

    public virtual IEnumerator LoadCustomComboText(MapData stage)
    {
        yield break;
    }

    public virtual IEnumerator LoadComboTextEachTurn()
    {
        var stage = mapData!;
        stage.comboTextEachTurnEffect ??= World
            .Resources.Load<Template>("Prefabs/ComboTextEffectEachTurn")
            ?.Object.Get<ComboTextEffect>();
        if (stage.comboTextEachTurnEffect is { } template)
        {
            var text = template.GameObject.Copy(stage.GameObject);
            text.Transform.LocalPosition = new(0, 1);
            text.Transform.LocalScale = Vector2.One;
            comboTextEffectEachTurn = text.Get<ComboTextEffect>()!;
            comboTextEffectEachTurn.container.LocalScale = default;
        }
        yield return null;
    }

    public virtual IEnumerator LoadCustomHealthBar(MapData stage)
    {
        yield break;
    }

    public virtual void ReplaceHealthBar(GameObject bar) { }

    /// <summary>Gives the health bar the colours of those who share it.</summary>
    public virtual void LoadCustomCharacterHealthBar(Character? player, Character? opponent)
    {
        TakeColour(healthBar?.myHealthImage, player);
        TakeColour(healthBar?.opHealthImage, opponent);
    }

    public virtual void SetupCustomTimeBar() { }

    private static IEnumerator LoadResources(List<Character> characters)
    {
        foreach (var one in characters.ToArray())
            if (one.Exists())
                yield return one.LoadCharacterResource();
    }

    private static void TakeColour(Image? share, Character? owner)
    {
        if (share != null && owner is { isCustomHealthBarColor: true })
            share.color = owner.healthBarColor;
    }
}
