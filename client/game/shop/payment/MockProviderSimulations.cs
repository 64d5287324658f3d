namespace Tessary.Client.Game.Shop.Payment;

/// <summary>The shortest and the longest time after which a simulated store loses or regains its connection.</summary>
public sealed record RandomDisconnections(int MinTimeWindowInSeconds = 10, int MaxTimeWindowInSeconds = 60);

/// <summary>The faults that the store of a development build simulates.</summary>
public sealed class MockProviderSimulations
{
    public MockSimulations Settings { get; set; }

    public bool ShouldBeConnected { get; set; } = true;

    /// <summary>Null for a store that keeps its connection.</summary>
    public RandomDisconnections? RandomDisconnectionsSettings { get; set; }
}
