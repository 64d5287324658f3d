namespace Tessary.Client.Game.Shop.Payment;

/// <summary>Between which lengths of time a simulated store comes and goes.</summary>
public sealed record RandomDisconnections(int MinTimeWindowInSeconds = 10, int MaxTimeWindowInSeconds = 60);

/// <summary>What the store of a development build shall get wrong.</summary>
public sealed class MockProviderSimulations
{
    public MockSimulations Settings { get; set; }

    public bool ShouldBeConnected { get; set; } = true;

    /// <summary>None for a store that stays where it is.</summary>
    public RandomDisconnections? RandomDisconnectionsSettings { get; set; }
}
