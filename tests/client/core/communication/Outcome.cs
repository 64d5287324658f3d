/*
 * Writes down the retries and the end of a request as one text that a test can compare, such as
 * "retry 1, retry 2, TimeOutError".
 */
using Tessary.Client.Core.Communication;

namespace Tessary.Client.Tests.Core.Communication;

/// <summary>A request callback that notes what it hears.</summary>
public sealed class Outcome : IRetryableRequestCallback
{
    private readonly List<string> heard = [];

    public bool IsOver { get; private set; }

    public void OnRetry(int tryNumber, IError cause) => heard.Add($"retry {tryNumber}");

    public void OnSuccess() => End("success");

    public void OnError(IError error) => End(error.GetType().Name);

    public override string ToString() => string.Join(", ", heard);

    private void End(string how)
    {
        // A second end is added too, so a callback that is ended twice shows in the text.
        heard.Add(how);
        IsOver = true;
    }
}
