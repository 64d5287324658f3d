using Tessary.Api;

namespace Tessary.Client.Core.Communication;

/// <summary>
/// Recognises outdated answers, for requests whose every answer describes the whole state, such as a game board. An answer is
/// outdated if the answer to a later request has arrived before it. Messages that the server sends unasked are never outdated.
/// </summary>
public sealed class AnswerOrder
{
    private int newest;

    public bool IsOvertaken(ServerResponse answer) => answer.RequestId != 0 && answer.RequestId < newest;

    /// <summary>Notes that this answer is used, so that answers to earlier requests are outdated from now on.</summary>
    public void Take(ServerResponse answer) => newest = Math.Max(newest, answer.RequestId);

    public void Reset() => newest = 0;
}
