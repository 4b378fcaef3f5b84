namespace Lanternfall.Game.Backend.Supporter;

public sealed class SendFeedbackResponse : GeneralResponse
{
    public string id = "";
    public string message = "";
}
