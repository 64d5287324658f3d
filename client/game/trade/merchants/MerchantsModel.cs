/*
 * Keeps the merchants as the server last reported them, and fires MerchantsUpdatedSignal when a
 * new report replaces them.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Trade.Merchants;

public interface IMerchantsModelDataProvider
{
    IReadOnlyList<Merchant> GetMerchants();

    Merchant? GetMerchant(int id);
}

public interface IMerchantsModelDataManipulator
{
    void UpdateMerchants(IEnumerable<MerchantVO>? merchants);
}

public sealed class MerchantsModel(MerchantsUpdatedSignal.Trigger updated)
    : InvalidatableModel, IMerchantsModelDataProvider, IMerchantsModelDataManipulator
{
    private List<Merchant> merchants = [];

    public IReadOnlyList<Merchant> GetMerchants() => merchants;

    public Merchant? GetMerchant(int id) => merchants.Find(merchant => merchant.Id == id);

    public void UpdateMerchants(IEnumerable<MerchantVO>? records)
    {
        // A null report counts as an empty one. The list must be replaced before the signal fires,
        // because MerchantsController reads it in its handler.
        merchants = [.. (records ?? []).Select(record => new Merchant(record))];
        updated.Fire();
    }

    /// <summary>
    /// Empties the list without firing the signal.
    /// </summary>
    public override void Invalidate() => merchants = [];
}
