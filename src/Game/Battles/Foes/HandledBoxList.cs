namespace Lanternfall.Game.Battles;

/// <summary>The notes of a battle so far, each once.</summary>
public sealed class HandledBoxList : IEnumerable<HandledBox>
{
    private readonly List<HandledBox> boxes = [];
    private readonly HashSet<int> known = [];

    /// <summary>The notes that the player has had since the foe's last one.</summary>
    public int playerBoxRun { get; private set; }

    public HandledBox? Last => boxes.LastOrDefault();

    public void Add(HandledBox box)
    {
        if (!known.Add(box.boxId))
            return;
        boxes.Add(box);
        playerBoxRun = box.isOpponent ? 0 : playerBoxRun + 1;
    }

    public IEnumerator<HandledBox> GetEnumerator() => boxes.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
