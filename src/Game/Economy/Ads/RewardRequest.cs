namespace Lanternfall.Game.Economy;

/// <summary>Somebody who waits for what becomes of an advert. He hears exactly one answer.</summary>
internal sealed class RewardRequest(Action? success, Action? fail, Action? skip)
{
    private bool isAnswered;

    public void Succeed() => Answer(success);

    /// <summary>There was no advert.</summary>
    public void Fail() => Answer(fail);

    /// <summary>It was not watched to the end.</summary>
    public void Skip() => Answer(skip);

    private void Answer(Action? answer)
    {
        if (isAnswered)
            return;
        isAnswered = true;
        answer?.Invoke();
    }
}
