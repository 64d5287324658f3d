using Tessary.Api;

namespace Tessary.Client.Core.Communication.Requests;

/// <summary>
/// Remembers the owner of each request: the code that asked for it. The owner is told if the server refuses the request.
/// A purchase also carries the price to which the player has agreed. If the price has risen, the server refuses the purchase and
/// tells the new price, so that the owner can ask the player again.
/// </summary>
internal sealed class RequestOwners
{
    private readonly Dictionary<int, Owner> unanswered = [];
    private Owner current;

    public static RequestOwners Current => Stage.Current.Get<RequestOwners>();

    /// <summary>The price to which the player has agreed, while a purchase is being requested.</summary>
    public int? Agreed => current.Agreed;

    /// <summary>Runs an action, and reports what becomes of the requests that the action sends or queues.</summary>
    /// <param name="onRefused">Called for each refused request, before later responses are published.</param>
    /// <param name="onLost">Called for each request that was given up without an answer, except at logout.</param>
    public void Attempt(Action ask, Action onRefused, Action? onLost = null) =>
        Do(ask, current with { OnRefused = current.OnRefused + onRefused, OnLost = current.OnLost + onLost });

    /// <summary>
    /// Registers a callback for the case that the server refuses this one request of a batch. Call this method before the batch
    /// is sent.
    /// </summary>
    public void Watch(ServerRequest request, Action onRefused) => Attempt(() => AssignOwner(request), onRefused);

    /// <summary>Runs an action that requests a purchase at the price to which the player has agreed.</summary>
    /// <param name="askAgain">Called with the new price if the server refuses because the price has risen.</param>
    public void Buy(int premium, Action buy, Action<int> askAgain) =>
        Do(buy, current with { Agreed = premium, OnRisen = askAgain });

    /// <summary>
    /// Sends requests that other code has queued earlier. They do not belong to the <see cref="Attempt"/> that is running now.
    /// </summary>
    public void RunWithoutOwner(Action send) => Do(send, default);

    /// <summary>
    /// Wraps an action that will run later, such as that of a popup's button. Its requests will still belong to the
    /// <see cref="Attempt"/> that is running now.
    /// </summary>
    public Action? BindToOwner(Action? later)
    {
        var kept = current;
        return later is null || kept == default ? later : () => Do(later, kept);
    }

    /// <summary>
    /// Makes the code that called <see cref="Attempt"/> or <see cref="Buy"/> the owner of the request, unless the request already
    /// has an owner.
    /// </summary>
    public void AssignOwner(ServerRequest request)
    {
        if (current != default && unanswered.TryAdd(request.RequestId, current))
            request.AgreedPremium ??= current.Agreed;
    }

    /// <summary>Reports the server's refusal to the code that made the request.</summary>
    /// <param name="price">The new price, if the server refused because the price has risen.</param>
    /// <returns>Whether the player is asked again, with the new price.</returns>
    public bool Refuse(int requestId, int? price)
    {
        if (!unanswered.Remove(requestId, out var owner))
            return false;
        owner.OnRefused?.Invoke();
        if (price is not { } risen || owner.OnRisen is not { } askAgain)
            return false;
        askAgain(risen);
        return true;
    }

    public void Lose(ServerRequest request)
    {
        if (unanswered.Remove(request.RequestId, out var owner))
            owner.OnLost?.Invoke();
    }

    public void Forget(ServerRequest request) => unanswered.Remove(request.RequestId);

    private void Do(Action action, Owner owner)
    {
        var outer = current;
        current = owner;
        try
        {
            action();
        }
        finally
        {
            current = outer;
        }
    }

    private readonly record struct Owner(int? Agreed, Action<int>? OnRisen, Action? OnRefused, Action? OnLost);
}
