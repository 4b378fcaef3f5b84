/*
 * Wraps the feedback in a field, so that it sits one level down in the request.
 */
namespace Lanternfall.Game.Backend;

public sealed class SendFeedbackRequest(Feedback feedback) : IBackendRecord
{
    public Feedback feedback = feedback;
}
