using Tessary.Api;

namespace Tessary.Client.Core.Communication.Requests;

/// <summary>
/// What is sent belongs to whoever asks for it at that moment: they alone hear if the server refuses it. What the player agrees
/// to pay goes with it, so that the server takes no more. If that would not suffice, it says what would, and the player can be
/// asked again.
/// </summary>
internal sealed class Wishes
{
    private readonly Dictionary<int, Wish> unanswered = [];
    private Wish current;

    public static Wishes Current => Stage.Current.Get<Wishes>();

    /// <summary>For what is being bought at this moment.</summary>
    public int? Agreed => current.Agreed;

    /// <param name="onRefused">Called for each request that is refused.</param>
    public void Ask(Action ask, Action onRefused) => Do(ask, current with { OnRefused = current.OnRefused + onRefused });

    /// <summary>Hears if just that request is refused, when it is sent, before what the server says behind the refusal.</summary>
    public void Watch(ServerRequest request, Action onRefused) => Ask(() => Sign(request), onRefused);

    /// <param name="askAgain">Hears the new price if that is higher.</param>
    public void Buy(int premium, Action buy, Action<int> askAgain) =>
        Do(buy, current with { Agreed = premium, OnRisen = askAgain });

    /// <summary>For what was asked for earlier and happens to be sent now.</summary>
    public void Apart(Action send) => Do(send, default);

    /// <summary>For what belongs to the wish under way, if there is one, but comes later.</summary>
    public Action? Keep(Action? later)
    {
        var kept = current;
        return later is null || kept == default ? later : () => Do(later, kept);
    }

    public void Sign(ServerRequest request)
    {
        if (current != default && unanswered.TryAdd(request.RequestId, current))
            request.AgreedPremium ??= current.Agreed;
    }

    /// <summary>Whether the player is asked again.</summary>
    /// <param name="price">What would suffice, if the price has risen.</param>
    public bool Refuse(int requestId, int? price)
    {
        if (!unanswered.Remove(requestId, out var wish))
            return false;
        wish.OnRefused?.Invoke();
        if (price is not { } risen || wish.OnRisen is not { } askAgain)
            return false;
        askAgain(risen);
        return true;
    }

    public void Forget(ServerRequest request) => unanswered.Remove(request.RequestId);

    private void Do(Action action, Wish wish)
    {
        var outer = current;
        current = wish;
        try
        {
            action();
        }
        finally
        {
            current = outer;
        }
    }

    private readonly record struct Wish(int? Agreed, Action<int>? OnRisen, Action? OnRefused);
}
