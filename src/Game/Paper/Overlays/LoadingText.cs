using Lanternfall.Engine.Interface;

namespace Lanternfall.Game.Paper;

/// <summary>
/// What a loading screen says: what is being done or, while nobody knows how long it will take, a percentage that creeps on
/// and never arrives by itself.
/// </summary>
internal sealed class LoadingText
{
    private const int Highest = 99;

    /// <summary>Most frames bring nothing.</summary>
    private static readonly int[] percentSteps =
    [
        0,
        0,
        0,
        0,
        0,
        0,
        0,
        0,
        0,
        0,
        0,
        0,
        0,
        1,
        2,
        3,
        4,
        5,
    ];

    private bool isCustom;

    public int Percent { get; private set; }

    public void Restart(Label? label)
    {
        isCustom = false;
        Show(label, 0);
    }

    public void Step(Label? label, Random random)
    {
        int step = Percent < Highest ? percentSteps[random.Next(percentSteps.Length)] : 0;
        if (step > 0)
            Show(label, Math.Min(Percent + step, Highest));
    }

    public void Complete(Label? label) => Show(label, 100);

    /// <param name="text">In the player's language; stays until the next start.</param>
    public void Say(Label? label, string text)
    {
        isCustom = true;
        Write(label, text);
    }

    private void Show(Label? label, int percent)
    {
        Percent = percent;
        if (!isCustom)
            Write(label, percent + "%");
    }

    private static void Write(Label? label, string text)
    {
        if (label != null)
            label.Text = text;
    }
}
