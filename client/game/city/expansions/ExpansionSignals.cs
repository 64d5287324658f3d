namespace Tessary.Client.Game.City.Expansions;

public static class ExpansionSignals
{
    /// <summary>The server sent an offer of land.</summary>
    public sealed class ExpansionChangedSignal : Signal<ExpansionChangedSignal>;
}
