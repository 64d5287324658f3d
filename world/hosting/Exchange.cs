namespace Tessary.World.Hosting;

/// <summary>A request that has been read and understood. Nothing has happened until <paramref name="Answer"/> runs.</summary>
internal sealed record Exchange(Func<Reply> Answer)
{
    /// <summary>The requests of a game batch; null for every other exchange.</summary>
    public IReadOnlyList<ReceivedRequest>? Batch { get; init; }
}
