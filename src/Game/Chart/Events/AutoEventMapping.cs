using Lanternfall.Engine;

namespace Lanternfall.Game.Chart;

/// <summary>The rules of <see cref="AutoEvent"/> that belong together. The running game carries them and no more.</summary>
public sealed class AutoEventMapping : Asset
{
    public List<AutoEvent> autoEvents = [];
    public NoteEventItem tempNoteEventItem = new();
    public List<NoteEventItem> tempNoteEventItems = [];

    /// <summary>Where the rules are explained.</summary>
    public string link = "";
}
