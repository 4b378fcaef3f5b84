/*
 * Builds a "luck" object under the given root, with one controller for each of two kinds of item
 * and a manager that is handed both. Add is the entry point: it fills each controller's itemInfo
 * with its numbers and with a template, which Make registers and AddStar or AddBoost furnishes.
 * The controllers have to exist before the manager, since it takes them as its array. Both kinds
 * of item share the picture, key and sound helpers below.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Gameplay;

/// <summary>The lucky stars of a song: how often they come, what they do and how they look.</summary>
internal static class LuckTemplates
{
    /// <summary>Under the notes, which have to be read.</summary>
    private const int Order = 20;
    private const float TapSize = 1.6f;
    /// <summary>
    /// Turns the key cap's own units into those of the item: a cap of 76 by 32 becomes 1.52 by
    /// 0.64.
    /// </summary>
    private const float KeyUnit = 0.02f;
    private const float KeyAside = -1.7f;

    public static void Add(GameObject root)
    {
        var luck = new GameObject("luck", root);
        var stars = new GameObject("stars", luck).Add(
            new LuckyStarItemController
            {
                itemInfo = new()
                {
                    type = LuckyItemType.LuckyStar,
                    numberItemMax = 3,
                    timeActivating = 8,
                    scoreBoostRate = 1,
                    isNotLoseHpWhenTouchWrong = true,
                    itemPrefab = Make(root.World, "lucky star", AddStar),
                },
            }
        );
        // Unlike the stars, boosts set probabilityActive and leave numberItemMax at its default,
        // and their info also sets isNotLoseHPWhenMissNote.
        var boosts = new GameObject("boosts", luck).Add(
            new LuckyItemController
            {
                itemInfo = new()
                {
                    type = LuckyItemType.LuckyStarItemBoost,
                    probabilityActive = 100,
                    timeActivating = 12,
                    scoreBoostRate = 1,
                    isNotLoseHpWhenTouchWrong = true,
                    isNotLoseHPWhenMissNote = true,
                    itemPrefab = Make(root.World, "lucky boost", AddBoost),
                },
            }
        );
        luck.Add(new LuckyItemManager { luckyItemsController = [stars, boosts] });
    }

    private static GameObject Make(World world, string name, Action<GameObject> build) =>
        world.Scenes.MakeTemplate(name, build);

    /// <summary>
    /// The result may be null, and both items take it as it is.
    /// </summary>
    private static AudioClip? Chime(GameObject item) =>
        item.World.Resources.Load<AudioClip>("Audio/se_bt_ok");

    private static void AddStar(GameObject item)
    {
        AddPicture(item, "star");
        item.Add(new LuckyStarItem { activateSoundEff = Chime(item), numBpmChangeLane = 2 });
    }

    private static void AddBoost(GameObject item)
    {
        var boost = new LuckyStarBoostItem
        {
            iconOn = AddPicture(item, "star"),
            iconOff = AddPicture(item, "star-off"),
            iconHand = AddPicture(item, "hand"),
            keyCap = AddKey(item),
            activateSoundEff = Chime(item),
        };
        item.Add(new BoxCollider { size = new(TapSize) });
        // The handler captures the boost, so the component has to be created before this line,
        // though it joins the item only afterwards.
        item.Add<OnTapSprite>().onTap.Bind(() => boost.OnActivate());
        item.Add(boost);
    }

    private static GameObject AddKey(GameObject item)
    {
        var key = item.AddKeyCap("Shift", new(76, 32));
        key.sortingOrder = Order;
        // The label goes one above the cap, because with equal orders the cap could hide its text.
        // Inactive children are searched too, so a label that is switched off is still found.
        key.GameObject.InChildren<Label>(includeInactive: true)!.sortingOrder = Order + 1;
        key.Transform.LocalScale = new(KeyUnit);
        key.Transform.LocalPosition = new(KeyAside, 0);
        return key.GameObject;
    }

    private static SpriteRenderer AddPicture(GameObject item, string name) =>
        PlayPictures.Add(item, name, PlayPictures.Find(item.World, "luck#" + name), Order);
}
