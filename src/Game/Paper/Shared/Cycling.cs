using Lanternfall.Game.Paper.Kit;

namespace Lanternfall.Game.Paper.Shared;

internal static class Cycling
{
    /// <summary>Lets the arrows lead through the options, past the last one to the first.</summary>
    /// <param name="tell">Gets the place of the option that is seen, also at once.</param>
    public static Choice Cycles(this Choice choice, int start = 0, Action<int>? tell = null)
    {
        int shown = start;
        choice.Previous.Clicked.Bind(() => Step(-1));
        choice.Next.Clicked.Bind(() => Step(1));
        Step(0);
        return choice;

        void Step(int way)
        {
            int count = choice.Options.Length;
            shown = (shown + way + count) % count;
            for (int i = 0; i < count; i++)
                choice.Options[i].SetActive(i == shown);
            tell?.Invoke(shown);
        }
    }
}
