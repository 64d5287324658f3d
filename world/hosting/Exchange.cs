namespace Tessary.World.Hosting;

/// <summary>A request that has been read, but is not carried out until <paramref name="Answer"/> is called.</summary>
internal sealed record Exchange(Func<Reply> Answer)
{
    /// <summary>The requests of a batch for the game. Null for all other kinds of requests.</summary>
    public IReadOnlyList<ReceivedRequest>? Batch { get; init; }
}
