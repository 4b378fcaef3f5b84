/*
 * Builds the scene that the driver is tested on and also feeds its list with rows. Loading
 * Definition runs Build, which fills Field, List and Curtain; until then they are null. The list
 * then asks this object for the number, height and content of its rows, and the button raises
 * Taps.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Tests.Driving;

/// <summary>A button that counts, a field to write in, a list of 1,000 rows, and a curtain that can fall over them.</summary>
internal sealed class DeskScene : IListSource
{
    private ListCell template = null!;

    public SceneDefinition Definition => new("Desk", Build);
    public int Taps { get; private set; }
    public TextField Field { get; private set; } = null!;
    public ScrollList List { get; private set; } = null!;
    public GameObject Curtain { get; private set; } = null!;

    public int GetNumberOfCells(ScrollList list) => 1000;

    /// <summary>
    /// 1,000 rows of 60 make 60,000, and the list is 600 high, so about ten rows are seen at once.
    /// </summary>
    public float GetCellViewSize(ScrollList list, int row) => 60;

    public ListCell GetCellView(ScrollList list, int row, int cell)
    {
        var view = list.TakeCell(template);
        // Written on each call, because a cell that was taken may have shown another row before.
        // Rows count from 0 and their names from 1.
        view.GameObject.InChildren<Label>()!.Text = $"Row {row + 1}";
        return view;
    }

    private void Build(Scene scene)
    {
        var canvas = new GameObject("canvas").Add<Canvas>().GameObject;
        var button = Add<Button>("Count", canvas, 1000);
        // The tags style the text but are not part of what is searched: tests find this button as
        // "Press me".
        Write(button.GameObject, "Press <b>me</b>");
        button.Clicked.Add(() => Taps++);
        Field = Add<TextField>("Name", canvas, 900);
        Field.label = Write(Field.GameObject, "");
        // Must exist before the list gets its source, since GetCellView takes its cells from this
        // template.
        template = canvas
            .World.Scenes.MakeTemplate("row", row => Write(row.Add<ListCell>().GameObject, "Row"))
            .Get<ListCell>()!;
        List = Add<ScrollList>("Rows", canvas, 200, height: 600);
        List.Source = this;
        // Made last, so it lies over the others, and high enough for the button, which ends at
        // 1080. It holds presses back but begins switched off.
        Curtain = Add<Image>("Curtain", canvas, 0, height: 1137).GameObject;
        Curtain.Get<Image>()!.holdsPresses = true;
        Curtain.SetActive(false);
    }

    /// <summary>
    /// Places a rectangle 20 from the left and 600 wide at the given height, then adds the
    /// component, which thus finds its rectangle ready.
    /// </summary>
    private static T Add<T>(string name, GameObject above, float y, float height = 80)
        where T : Component, new()
    {
        var made = new GameObject(name, above);
        made.Add<Rectangle>().Place(Vector2.Zero, new(20, y), new(600, height));
        return made.Add<T>();
    }

    /// <summary>
    /// The label is a child that fills its parent, so a tap on the text falls within the control.
    /// </summary>
    private static Label Write(GameObject on, string text)
    {
        var label = new GameObject("label", on).Add<Label>();
        label.Rectangle.Fill();
        label.Text = text;
        return label;
    }
}
