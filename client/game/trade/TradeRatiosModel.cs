using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Game.Trade;

public interface ITradeRatiosGetter
{
    float MaxRatio { get; }

    float MinRatio { get; }

    /// <summary>The value of one unit of a good, measured in units of a good of the next lower quality.</summary>
    float QualityRatio { get; }
}

public interface ITradeRatiosSetter
{
    void SetRatios(TradeRatiosVO ratios);
}

public sealed class TradeRatiosModel : ITradeRatiosGetter, ITradeRatiosSetter
{
    public float MaxRatio { get; private set; }

    public float MinRatio { get; private set; }

    public float QualityRatio { get; private set; }

    public void SetRatios(TradeRatiosVO ratios)
    {
        MaxRatio = (float)ratios.trade_max_ratio;
        MinRatio = (float)ratios.trade_min_ratio;
        QualityRatio = (float)ratios.trade_quality_ratio;
    }
}

public sealed class TradeRatioStartupParser(ITradeRatiosSetter ratios, ITradeOffersModelSetters offers) : IStartupParser
{
    public void Parse(StartupVO startup)
    {
        ratios.SetRatios(startup.trade_ratios);
        offers.SetBaseTraderFee(startup.trade_fee_percentage / 100f);
    }
}
