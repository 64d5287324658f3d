using Tessary.Api;

namespace Tessary.Client.Core.Communication;

/// <summary>
/// Recognises outdated answers to requests that always return the whole state, such as a game board. An answer is outdated if a
/// later request has been answered before it. Messages that the server sends without a request are never outdated.
/// </summary>
public sealed class AnswerOrder
{
    private int newest;

    public bool IsOvertaken(ServerResponse answer) => answer.RequestId != 0 && answer.RequestId < newest;

    /// <summary>Marks the answers to all earlier requests as outdated.</summary>
    public void Accept(ServerResponse answer) => newest = Math.Max(newest, answer.RequestId);

    public void Reset() => newest = 0;
}
