namespace Tessary.World.Hosting;

/// <summary>A request that has been read, but is not carried out until <paramref name="Answer"/> is called.</summary>
internal sealed record Exchange(Func<Reply> Answer)
{
    /// <summary>
    /// The game requests that the client has sent together. Null for everything else, such as logins and downloads.
    /// </summary>
    public IReadOnlyList<ReceivedRequest>? Batch { get; init; }
}
