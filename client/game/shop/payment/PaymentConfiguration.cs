namespace Tessary.Client.Game.Shop.Payment;

public enum PaymentEnvironment
{
    None,
    Staging,
    Production,
}

/// <summary>The data that a store needs for a connection, such as the player, the world and the device.</summary>
public sealed record PaymentConfiguration : IToJson
{
    public PaymentEnvironment Environment { get; init; }

    public int PlayerId { get; init; }

    public string? GameName { get; init; }

    public string? Market { get; init; }

    public string? WorldId { get; init; }

    public string? UserAgent { get; init; }

    public string? SessionId { get; init; }

    public string? SessionUrl { get; init; }

    public string? Device { get; init; }

    public string? MarketReferrer { get; init; }

    public bool ShouldRequestSubscriptions { get; init; }

    public int TimeoutInMs { get; init; } = 60_000;
}
