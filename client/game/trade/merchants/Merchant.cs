using Tessary.Api.Records;

namespace Tessary.Client.Game.Trade.Merchants;

public enum MerchantState
{
    Unknown,
    For_Hire,
    Ready,

    /// <summary>Busy after a trade.</summary>
    Trade_Active,
}

/// <summary>A merchant as the server last described him.</summary>
public sealed class Merchant(MerchantVO vo)
{
    public int Id => vo.id;

    public MerchantState State { get; } =
        Enum.TryParse(vo.state, ignoreCase: true, out MerchantState state) ? state : MerchantState.Unknown;

    /// <summary>Seconds until he can trade again, as they were sent.</summary>
    public int AvailableIn => vo.availableIn;

    /// <summary>Seconds of his hire that were left.</summary>
    public int TimeLeft => vo.timeLeft;

    public RemainingTime RemainingActiveTradingTime { get; } = RemainingTime.CreateRemainingTimeFor(vo.availableIn);

    public RemainingTime RemainingHiredTime { get; } = RemainingTime.CreateRemainingTimeFor(vo.timeLeft);
}
