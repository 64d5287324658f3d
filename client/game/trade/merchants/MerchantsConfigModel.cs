/*
 * Holds the static settings of the merchants. MerchantsConfigStaticDataController passes the rows
 * of MERCHANT_METADATA to the model, which turns each into a MerchantsConfig and looks them up by
 * id.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Trade.Merchants;

public interface IMerchantsConfigModelDataProvider
{
    MerchantsConfig? GetConfigForMerchant(int merchantId);
}

public interface IMerchantsConfigModelSetter
{
    void UpdateMerchantsConfig(IEnumerable<MerchantConfigVO> configs);
}

public sealed class MerchantsConfigModel : InvalidatableModel, IMerchantsConfigModelDataProvider, IMerchantsConfigModelSetter
{
    private List<MerchantsConfig> merchantsConfig = [];

    /// <summary>
    /// Null for an unknown id, and for every id while no rows are loaded.
    /// </summary>
    public MerchantsConfig? GetConfigForMerchant(int merchantId) => merchantsConfig.Find(config => config.Id == merchantId);

    /// <summary>
    /// Replaces the whole list, so a merchant that is absent from the new rows is gone.
    /// </summary>
    public void UpdateMerchantsConfig(IEnumerable<MerchantConfigVO> configs) =>
        merchantsConfig = [.. configs.Select(config => new MerchantsConfig(config))];

    public override void Invalidate() => merchantsConfig = [];
}

public sealed class MerchantsConfigStaticDataController(IMerchantsConfigModelSetter model)
    : StaticDataController<MerchantConfigVO>(StaticDataConfiguration.MERCHANT_METADATA)
{
    protected override void SetConfigModelInternal(List<MerchantConfigVO> rows) => model.UpdateMerchantsConfig(rows);
}
