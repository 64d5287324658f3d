using Tessary.Api;

namespace Tessary.Client.Core.Communication;

/// <summary>
/// Answers that replace the same thing as a whole may come in another order than they were asked for. This tells which of them a
/// later one has overtaken. What the server sends unasked is always news.
/// </summary>
public sealed class AnswerOrder
{
    private int newest;

    public bool IsOvertaken(ServerResponse answer) => answer.RequestId != 0 && answer.RequestId < newest;

    /// <summary>What the answer says is shown from now on.</summary>
    public void Take(ServerResponse answer) => newest = Math.Max(newest, answer.RequestId);

    public void Reset() => newest = 0;
}
