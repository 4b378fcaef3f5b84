using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>One of several texts, chosen from a list that opens over everything else. The value is its place; -1 for none.</summary>
public sealed class DropDown() : ValueControl<int>(0)
{
    private const int OverEverything = 1000;
    private readonly List<GameObject> items = [];
    private GameObject? home;

    public List<string> options = [];

    /// <summary>Shows the chosen text.</summary>
    public Label? label;

    /// <summary>The list below this object, switched off until it opens.</summary>
    public Rectangle? list;

    /// <summary>Somewhere in the list, switched off: copied for each text, which goes into its first label.</summary>
    public Button? item;

    public bool IsOpen => home != null;

    /// <summary>Changes the texts. A value that there is no more becomes the last one.</summary>
    public void SetOptions(IEnumerable<string> texts)
    {
        options = [.. texts];
        SetSilently(Value);
        Show();
    }

    public void Open()
    {
        if (IsOpen || !list.Exists() || !item.Exists())
            return;
        home = list.GameObject.Parent!;
        var canvas = Canvas.Of(GameObject).Root;
        for (int i = 0; i < options.Count; i++)
            items.Add(MakeItem(item, i));
        items.Add(MakeBackground(list.GameObject));
        // Out of whatever clips or arranges the control.
        list.GameObject.SetParent(canvas.GameObject);
        list.GameObject.GetOrAdd<Canvas>().sortingOrder = canvas.sortingOrder + OverEverything;
        list.GameObject.SetActive(true);
        KeepInside(canvas.Rectangle.WorldBounds);
        IsSelected = true;
        if (items.ElementAtOrDefault(Value)?.Get<Button>() is { } chosen)
            World.Presses.Cursor.LeadTo(chosen);
    }

    public void Close()
    {
        if (!IsOpen)
            return;
        foreach (var made in items)
            made.Destroy();
        items.Clear();
        if (list.Exists())
        {
            list.GameObject.SetActive(false);
            list.GameObject.SetParent(home.OrNone());
        }
        home = null;
        IsSelected = false;
    }

    protected override void OnReleased(Press press, bool isTap)
    {
        if (isTap && press.IsOn(Rectangle))
            Open();
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        Close();
    }

    private protected override int Limit(int value) =>
        options.Count == 0 ? value : Math.Clamp(value, -1, options.Count - 1);

    private protected override void Show()
    {
        if (label.Exists())
            label.Text = Value >= 0 && Value < options.Count ? options[Value] : "";
    }

    private GameObject MakeItem(Button template, int place)
    {
        var made = template.GameObject.Copy(template.GameObject.Parent).Get<Button>()!;
        if (made.GameObject.InChildren<Label>(includeInactive: true) is { } text)
            text.Text = options[place];
        made.IsSelected = place == Value;
        made.Clicked.Add(() =>
        {
            Close();
            Value = place;
        });
        made.GameObject.SetActive(true);
        return made.GameObject;
    }

    /// <summary>Covers the screen behind the list: a tap beside the list or the back key closes it.</summary>
    private GameObject MakeBackground(GameObject parent)
    {
        var made = new GameObject("background", parent);
        var cover = made.Add(new Rectangle { IsFree = true, SizeOffset = new Vector2(9999) });
        made.Add<Button>().Clicked.Add(Close);
        made.Add(new ButtonKey { key = Key.Escape });
        made.SiblingIndex = 0;
        return cover.GameObject;
    }

    private void KeepInside(in Bounds screen)
    {
        var bounds = list!.WorldBounds;
        var below = Vector2.Max(Vector2.Zero, screen.Min - bounds.Min);
        var above = Vector2.Min(Vector2.Zero, screen.Max - bounds.Max);
        list.Transform.Move(below + above);
    }
}
