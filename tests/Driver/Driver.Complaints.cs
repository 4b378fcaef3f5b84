using Lanternfall.Engine;

namespace Lanternfall.Driving;

/// <summary>The warnings and errors of the game, but for those that are right because something was made to go wrong.</summary>
public sealed partial class Driver
{
    private readonly List<string> complaints = [];

    public int Complaints => complaints.Count;

    /// <summary>The game has warned so, and rightly.</summary>
    public void Warned(string beginning)
    {
        lock (complaints)
            if (
                complaints.RemoveAll(text => text.StartsWith(beginning, StringComparison.Ordinal))
                == 0
            )
                throw Failure($"the warning \"{beginning}...\"");
    }

    private void NoteComplaint(LogLevel level, string text)
    {
        // On a busy machine, answers for who plays with others may come too late.
        bool hadTrouble = company != null || online?.Server.Troubles.HaveBegun == true;
        if (level == LogLevel.Error || (level == LogLevel.Warning && !hadTrouble))
            lock (complaints)
                complaints.Add(text);
    }
}
