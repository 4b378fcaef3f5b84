namespace Lanternfall.Game.Backend.Supporter;

public sealed class SendFeedbackRequest(Feedback feedback) : IBackendRecord
{
    public Feedback feedback = feedback;
}
