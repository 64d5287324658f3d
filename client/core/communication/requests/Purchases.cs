using Tessary.Api;

namespace Tessary.Client.Core.Communication.Requests;

/// <summary>
/// What the player agrees to pay goes with all that is asked for on the spot, so that the server takes no more. If that would not
/// suffice, it says what would, and the player can be asked again.
/// </summary>
internal sealed class Purchases
{
    private readonly Dictionary<int, Action<int>> unanswered = [];
    private Action<int>? onRisen;

    public static Purchases Current => Stage.Current.Get<Purchases>();

    /// <summary>For what is being bought at this moment.</summary>
    public int? Agreed { get; private set; }

    /// <param name="askAgain">Hears the new price if that is higher.</param>
    public void Make(int premium, Action buy, Action<int> askAgain)
    {
        var outer = (Agreed, onRisen);
        (Agreed, onRisen) = (premium, askAgain);
        try
        {
            buy();
        }
        finally
        {
            (Agreed, onRisen) = outer;
        }
    }

    /// <summary>For what belongs to the purchase under way, if there is one, but comes later.</summary>
    public Action? Keep(Action? later) =>
        later is null || (Agreed, onRisen) is not ({ } premium, { } askAgain) ? later : () => Make(premium, later, askAgain);

    public void Sign(ServerRequest request)
    {
        if (onRisen is null || request.AgreedPremium is not null)
            return;
        request.AgreedPremium = Agreed;
        unanswered[request.RequestId] = onRisen;
    }

    /// <summary>False if nobody was waiting to be asked.</summary>
    public bool AskAgain(int requestId, int price)
    {
        if (!unanswered.Remove(requestId, out var ask))
            return false;
        ask(price);
        return true;
    }

    public void Forget(ServerRequest request) => unanswered.Remove(request.RequestId);
}
