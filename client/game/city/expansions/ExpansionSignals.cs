namespace Tessary.Client.Game.City.Expansions;

public static class ExpansionSignals
{
    /// <summary>The server has offered the player an expansion, which is a new plot of land for the city.</summary>
    public sealed class ExpansionChangedSignal : Signal<ExpansionChangedSignal>;
}
