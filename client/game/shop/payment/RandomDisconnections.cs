namespace Tessary.Client.Game.Shop.Payment;

/// <summary>Between which lengths of time a simulated store comes and goes.</summary>
public sealed record RandomDisconnections(int MinTimeWindowInSeconds = 10, int MaxTimeWindowInSeconds = 60);
