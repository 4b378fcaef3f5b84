using System.Text.Json;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

/// <summary>Base of those who talk to one cloud function each.</summary>
/// <param name="host">Where the requests run; they end with it.</param>
public abstract class ApiClientBase(Component host)
{
    /// <summary>So said the last answer. Nothing is done here for the player until he has another id.</summary>
    public bool IsStranger { get; private set; }

    protected Component Host => host;

    protected IHttpClient HttpClient { get; } = new WebRequestRunner();

    /// <summary>Whether anything is sent at all.</summary>
    protected virtual bool IsSwitchedOn => GameConfig.IS_CALL_API_REQUEST > 0;

    /// <summary>
    /// Runs the request and hands its answer, read as a T, to one of the actions. An answer that cannot be taken is a failure
    /// too. While requests are switched off nothing is sent and neither is called.
    /// </summary>
    protected void Send<T>(IEnumerator request, Action<T>? onSuccess, Action? onFailed)
        where T : class
    {
        if (IsSwitchedOn)
            host.StartRoutine(Run(request, onSuccess, onFailed));
    }

    /// <summary>Logs an answer as it came.</summary>
    protected virtual void Tell(string json) => DebugLog.Log("Received JSON: " + json);

    private IEnumerator Run<T>(IEnumerator request, Action<T>? onSuccess, Action? onFailed)
        where T : class
    {
        foreach (var step in request.Steps())
        {
            if (step is HttpResult result)
                IsStranger = result.IsStranger;
            var failure = step switch
            {
                HttpErrorResult error => error.Message,
                HttpTextResult answer => Take(answer.Text, onSuccess),
                _ => null,
            };
            if (failure != null)
            {
                DebugLog.LogError(failure);
                onFailed?.Invoke();
                yield break;
            }
            yield return step;
        }
    }

    /// <summary>Gives back why the answer cannot be used, or null.</summary>
    private string? Take<T>(string json, Action<T>? onSuccess)
        where T : class
    {
        if (json.Length == 0)
            return "Empty JSON response received";
        Tell(json);
        T? answer;
        try
        {
            answer = JsonRecords.Read<T>(json);
        }
        catch (JsonException error)
        {
            return $"JSON parse error: {error.Message}\nJSON content: {json}";
        }
        if (answer == null)
            return "Failed to parse JSON response: null result";
        return Guard.Run(() => onSuccess?.Invoke(answer)) ? null : "The answer cannot be taken";
    }
}
