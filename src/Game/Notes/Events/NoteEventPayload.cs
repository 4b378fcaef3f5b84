namespace Lanternfall.Game.Notes;

/// <summary>Which note something happened to, or which event of the chart is due.</summary>
/// <param name="startTime">Only of an event of the chart, in seconds.</param>
public readonly record struct NoteEventPayload(
    int note_id,
    string note_tag,
    bool mustHitSection,
    float startTime = -1
);
