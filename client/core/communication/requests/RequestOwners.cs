using Tessary.Api;

namespace Tessary.Client.Core.Communication.Requests;

/// <summary>
/// What is sent belongs to whoever asks for it at that moment: they alone hear if the server refuses it. What the player agrees
/// to pay goes with it, so that the server takes no more. If that would not suffice, it says what would, and the player can be
/// asked again.
/// </summary>
internal sealed class RequestOwners
{
    private readonly Dictionary<int, Owner> unanswered = [];
    private Owner current;

    public static RequestOwners Current => Stage.Current.Get<RequestOwners>();

    /// <summary>For what is being bought at this moment.</summary>
    public int? Agreed => current.Agreed;

    /// <param name="ask">All that it sends or queues has that owner.</param>
    /// <param name="onRefused">Called for each request that is refused, before what the server says behind the refusal.</param>
    /// <param name="onLost">Called for each request that was given up without an answer. A logout is no reason to.</param>
    public void Attempt(Action ask, Action onRefused, Action? onLost = null) =>
        Do(ask, current with { OnRefused = current.OnRefused + onRefused, OnLost = current.OnLost + onLost });

    /// <summary>Before it is sent, gives one request of a batch an owner of its own.</summary>
    public void Watch(ServerRequest request, Action onRefused) => Attempt(() => Sign(request), onRefused);

    /// <param name="askAgain">Hears the new price if that is higher.</param>
    public void Buy(int premium, Action buy, Action<int> askAgain) =>
        Do(buy, current with { Agreed = premium, OnRisen = askAgain });

    /// <summary>For what was asked for earlier and happens to be sent now.</summary>
    public void Apart(Action send) => Do(send, default);

    /// <summary>For what comes later, but belongs to whoever is asking now, if anybody is.</summary>
    public Action? Keep(Action? later)
    {
        var kept = current;
        return later is null || kept == default ? later : () => Do(later, kept);
    }

    /// <summary>Notes whose it is. The first time counts.</summary>
    public void Sign(ServerRequest request)
    {
        if (current != default && unanswered.TryAdd(request.RequestId, current))
            request.AgreedPremium ??= current.Agreed;
    }

    /// <summary>Whether the player is asked again.</summary>
    /// <param name="price">What would suffice, if the price has risen.</param>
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
