using Tessary.Api.Records;

namespace Tessary.Client.Game.Trade.Merchants;

public enum MerchantState
{
    Unknown,
    For_Hire,
    Ready,

    /// <summary>The merchant has made a trade, and cannot trade again for a while.</summary>
    Trade_Active,
}

/// <summary>A merchant as the server last described him.</summary>
public sealed class Merchant(MerchantVO vo)
{
    public int Id => vo.id;

    public MerchantState State { get; } =
        Enum.TryParse(vo.state, ignoreCase: true, out MerchantState state) ? state : MerchantState.Unknown;

    /// <summary>Seconds until the merchant can trade again. The value does not count down.</summary>
    public int AvailableIn => vo.availableIn;

    /// <summary>Seconds from the server's update until the merchant's hire ends. The value does not count down.</summary>
    public int TimeLeft => vo.timeLeft;

    public RemainingTime RemainingActiveTradingTime { get; } = RemainingTime.CreateRemainingTimeFor(vo.availableIn);

    public RemainingTime RemainingHiredTime { get; } = RemainingTime.CreateRemainingTimeFor(vo.timeLeft);
}
