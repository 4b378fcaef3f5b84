using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Lets the player open one of several parts. The light goes to the chosen tab.</summary>
public sealed class TabBar : Component
{
    private const float Seconds = 0.15f;

    public List<Button> tabs = [];

    /// <summary>Lies under the open tab.</summary>
    public Rectangle? lit;

    private Tween moving;

    /// <summary>The player chose another tab.</summary>
    [Setting]
    public Signal<int> Changed { get; private set; } = new();

    /// <summary>The place of the open tab. Setting it tells nobody.</summary>
    public int Chosen
    {
        get;
        set
        {
            field = value;
            for (int i = 0; i < tabs.Count; i++)
                tabs[i].IsSelected = i == value;
        }
    }

    protected override void OnWake()
    {
        for (int i = 0; i < tabs.Count; i++)
        {
            int place = i;
            tabs[i].Clicked.Add(() => Choose(place));
        }
        Chosen = Chosen;
    }

    /// <summary>Tabs change their width with the language.</summary>
    protected override void OnLateFrame()
    {
        if (!moving.IsDone || lit == null)
            return;
        var tab = tabs[Chosen].Rectangle;
        lit.AnchoredPosition = tab.AnchoredPosition;
        lit.SizeOffset = tab.Size;
    }

    private void Choose(int place)
    {
        if (place == Chosen || lit == null)
            return;
        Chosen = place;
        var tab = tabs[place].Rectangle;
        moving = lit.MoveTo(tab.AnchoredPosition, Seconds).Unscaled();
        lit.SizeTo(tab.Size, Seconds).Unscaled();
        Changed.Raise(place);
    }
}
