/*
 * Connects health bars to the shared skin loader and builds their moving preview.
 * SelectedHealthBarResource only names its row in SkinKinds; finding and loading come from its
 * base. In HealthBarListController, MakePreview hangs a copy of the template on a cloth, and
 * PreparePreview sets up that bar with faces and colours, starts Meet to bring in those of the
 * loaded singers, and adds a repeating fight.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Cosmetics;

public sealed class HealthBarCollection : CustomObjectCollection;

/// <summary>The bar that shows who is winning.</summary>
public sealed class SelectedHealthBarResource
    : SelectedSkinResource<SelectedHealthBarResource, HealthBarCollection, CustomObjectResource>
{
    [Promised]
    public HealthBarCollection? HealthBarCollection => Skins;

    protected override SkinKind<SelectedHealthBarResource> Kind => SkinKinds.HealthBars;

    /// <summary>A routine that yields the chosen one, unless that is what everybody has.</summary>
    [Promised]
    public IEnumerator GetCustomHealthBar() => LoadInUse();
}

/// <summary>Health bars. The one that is shown fills and empties.</summary>
public sealed class HealthBarListController() : BaseObjectListController(SkinKinds.HealthBars)
{
    private const float Pause = 1.1f;
    private const float Up = 70;

    /// <summary>It hangs over the stage on its cloth.</summary>
    protected override GameObject MakePreview(GameObject template, CharacterResource one)
    {
        var cloth = tCharacterShow!.AddPiece("cloth", new(0, Cloth.Height), new Cloth());
        cloth.Across(Anchor.Bottom, 0, 0, Up);
        if (template.Get<HealthBar>()?.cloth is { } own)
            Cloth.Hang(cloth.Rectangle, own);
        var bar = template.Copy(cloth.GameObject);
        bar.Transform.Rectangle!.Across(Anchor.Top, 0, 0);
        // The cloth is returned, not the bar, so PreparePreview has to look for the HealthBar
        // among the children.
        return cloth.GameObject;
    }

    protected override void PreparePreview(GameObject shown, CharacterResource one)
    {
        if (shown.InChildren<HealthBar>() is not { } bar)
            return;
        bar.Init();
        var singers = SelectedCharacterResource.Instance;
        // These icons and fixed colours stand in until Meet has loaded both singers.
        Show(bar.myIcon, bar.myHealthImage, singers.Boyfriend, Palette.Amber);
        Show(bar.opIcon, bar.opHealthImage, singers.Opponent, Palette.Hex("#2FA5A0"));
        bar.StartRoutine(Meet(bar, singers));
        int round = 0;
        shown.Add(new Repeating { seconds = Pause, act = Fight });

        // Who is losing takes heart again.
        void Fight()
        {
            // The share runs from 0.6 to just under 0.95, and odd rounds take what is left of 1. A
            // draw of 0.5 gives 0.775 of MAX_HEALTH in an even round and 0.225 in an odd one, so
            // the lead changes from round to round.
            float share = 0.6f + 0.35f * World.Random.NextSingle();
            bar.SetPlayerHealth(bar.MAX_HEALTH * (round++ % 2 == 0 ? share : 1 - share));
        }
    }

    private static void Show(Image? face, Image? share, SelectedResourceLoader who, SKColor colour)
    {
        share?.color = colour;
        Show(face, who.Resource.Icon);
    }

    private static void Show(Image? face, Sprite? icon)
    {
        face?.Sprite = icon;
        // Without an icon the image is switched off; a later call that has one brings it back.
        face?.IsEnabled = icon != null;
    }

    /// <summary>The singers bring their colours along, and those who are made of moving pictures their faces too.</summary>
    private static IEnumerator Meet(HealthBar bar, SelectedCharacterResource singers)
    {
        // Either stays null if loading yields no Character. Then only the icon of the resource is
        // left, and without that the face is hidden.
        Character? mine = null;
        Character? rival = null;
        yield return Ask(bar, singers.Boyfriend, singer => mine = singer);
        yield return Ask(bar, singers.Opponent, singer => rival = singer);
        bar.TakeColours(mine, rival);
        Show(bar.myIcon, singers.Boyfriend.Resource.Icon ?? mine?.icon);
        Show(bar.opIcon, singers.Opponent.Resource.Icon ?? rival?.icon);
    }

    private static IEnumerator Ask(
        HealthBar bar,
        SelectedResourceLoader who,
        Action<Character> answer
    )
    {
        // A loaded Character is kept back and turned into an answer; other steps are passed on, so
        // that the routine still waits for them.
        foreach (var step in who.Load(bar).Steps())
            if (step is LoadedObjectResult { Object: Character template })
            {
                var singer = template.GameObject.Copy(bar.GameObject).Get<Character>()!;
                // The copy only lends its colours and icon, so it stays inactive, and it is handed
                // over after its own resource has loaded.
                singer.GameObject.SetActive(false);
                yield return singer.LoadCharacterResource();
                answer(singer);
            }
            else
                yield return step;
    }
}
