using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Cosmetics;

public sealed class HealthBarCollection : CustomObjectCollection;

/// <summary>The bar that shows who is winning.</summary>
public sealed class SelectedHealthBarResource
    : SelectedSkinResource<SelectedHealthBarResource, HealthBarCollection, CustomObjectResource>
{
    public HealthBarCollection? HealthBarCollection => Skins;

    protected override SkinKind<SelectedHealthBarResource> Kind => SkinKinds.HealthBars;

    /// <summary>A routine that yields the chosen one, unless that is what everybody has.</summary>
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
            HealthLook.HangCloth(cloth.Rectangle, own);
        var bar = template.Copy(cloth.GameObject);
        bar.Transform.Rectangle!.Across(Anchor.Top, 0, 0);
        return cloth.GameObject;
    }

    protected override void PreparePreview(GameObject shown, CharacterResource one)
    {
        if (shown.InChildren<HealthBar>() is not { } bar)
            return;
        bar.Init();
        var singers = SelectedCharacterResource.Instance;
        Show(bar.myIcon, bar.myHealthImage, singers.Boyfriend, Palette.Amber);
        Show(bar.opIcon, bar.opHealthImage, singers.Opponent, Palette.Hex("#2FA5A0"));
        int round = 0;
        shown.Add(new Repeating { seconds = Pause, act = Fight });

        // Who is losing takes heart again.
        void Fight()
        {
            float share = 0.6f + 0.35f * World.Random.NextSingle();
            bar.SetPlayerHealth(bar.MAX_HEALTH * (round++ % 2 == 0 ? share : 1 - share));
        }
    }

    private void Show(Image? face, Image? share, SelectedResourceLoader who, SKColor colour)
    {
        share?.color = colour;
        if (face == null)
            return;
        face.Sprite = who.Resource.Icon;
        face.IsEnabled = face.Sprite != null;
        if (face.Sprite == null)
            StartRoutine(Ask(who, face));
    }

    /// <summary>Whoever is made of moving pictures brings his face along.</summary>
    private IEnumerator Ask(SelectedResourceLoader who, Image face)
    {
        Character? singer = null;
        foreach (var step in who.Load(this).Steps())
            if (step is LoadedObjectResult { Object: Character template })
                singer = template.GameObject.Copy(GameObject).Get<Character>();
            else
                yield return step;
        if (singer == null)
            yield break;
        singer.GameObject.SetActive(false);
        yield return singer.LoadCharacterResource();
        if (face.Exists())
            (face.Sprite, face.IsEnabled) = (singer.icon, singer.icon != null);
        singer.GameObject.Destroy();
    }
}
