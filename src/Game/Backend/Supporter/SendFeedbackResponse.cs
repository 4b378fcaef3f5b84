/*
 * Adds an id and a message to the general answer; both start empty, not null.
 */
namespace Lanternfall.Game.Backend;

public sealed class SendFeedbackResponse : GeneralResponse
{
    public string id = "";
    public string message = "";
}
