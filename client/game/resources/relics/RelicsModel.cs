/*
 * Stores the relics and the boost list and joins them by relic type. Both update methods save
 * their input, run UpdateRelicsWithBoosts and only then fire their signal, so listeners find the
 * joined data. Lookups search the held relics, and a type that matches none gives false, NONE or
 * null.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Resources.Relics;

/// <summary>Tells which goods the player's relics boost. Pass either a good or the relic that boosts it.</summary>
public interface IRelicsModelDataProvider
{
    bool IsBoostingProduction(ResourceType type);
    ResourceCategory GetBoostType(ResourceType type);
    ResourceType? GetGoodType(ResourceType type);

    /// <summary>A new list of the relics that boost a good. Includes relics whose boost is still locked.</summary>
    List<Relic> GetBoostProductionRelics();
}

public interface IRelicsModelSetters
{
    void UpdateRelicBoosts(List<RelicBoostGoodVO> boosts);

    void UpdateRelics(List<RelicVO> relics);
}

/// <summary>Combines the player's relics with the server's list of boosted goods. Either of them can arrive first.</summary>
public sealed class RelicsModel(
    RelicsModelUpdatedSignal.Trigger relicsUpdated, RelicBoostsModelUpdatedSignal.Trigger boostsUpdated)
    : InvalidatableModel, IRelicsModelSetters, IRelicsModelDataProvider
{
    private List<Relic> held = [];
    /// <summary>
    /// Null means that no list has arrived since the start or the last Invalidate. An empty list is
    /// different: it removes the boost information from the relics.
    /// </summary>
    private List<RelicBoostGoodVO>? boostedGoods;

    public bool IsBoostingProduction(ResourceType type) => FindRelic(type)?.IsBoostingProduction == true;

    public ResourceCategory GetBoostType(ResourceType type) => FindRelic(type)?.ResourceCategory ?? ResourceCategory.NONE;

    public ResourceType? GetGoodType(ResourceType type) => FindRelic(type)?.GoodResourceType;

    /// <summary>
    /// The category marks whether a relic has a boost: a reset sets it to NONE, and a matching
    /// entry of the boost list sets the category of the good.
    /// </summary>
    public List<Relic> GetBoostProductionRelics() => held.FindAll(relic => relic.ResourceCategory != ResourceCategory.NONE);

    public void UpdateRelics(List<RelicVO>? relics)
    {
        // A null list counts as having no relics.
        held = relics?.ConvertAll(record => new Relic(record)) ?? [];
        ErrorTracking.Log("Updated relics: " + string.Join(", ", held.Select(relic => $"{relic.Id} {relic.Quality}")));
        UpdateRelicsWithBoosts();
        relicsUpdated.Fire();
    }

    public void UpdateRelicBoosts(List<RelicBoostGoodVO> boosts)
    {
        boostedGoods = boosts;
        UpdateRelicsWithBoosts();
        boostsUpdated.Fire();
    }

    /// <summary>
    /// Drops both inputs together, so that new relics are not joined with an old boost list. No
    /// signal is fired.
    /// </summary>
    public override void Invalidate()
    {
        held = [];
        boostedGoods = null;
    }

    private Relic? FindRelic(ResourceType type) =>
        held.Find(relic => relic.GoodResourceType == type || relic.RelicResourceType == type);

    private void UpdateRelicsWithBoosts()
    {
        // There is nothing to join yet. UpdateRelicBoosts runs this method again for the relics
        // already held.
        if (boostedGoods is null)
            return;

        ErrorTracking.Log("Update relic boost information...");
        // Cleared first, so that a relic missing from a new list loses its former boost.
        held.ForEach(relic => relic.ResetBoostInformation());
        foreach (var entry in boostedGoods)
        {
            var category = ResourceConfiguration.GetResourceCategory(entry.good_type);
            // The type name of a sentient or ascended good is its good type followed by its id,
            // while other goods use the id alone.
            var prefix = category is ResourceCategory.SENTIENT or ResourceCategory.ASCENDED ? entry.good_type : "";
            var kind = ResourceType.GetRelicResourceTypeForString(entry.relic_id);
            // Every held relic of this type gets the good. If several entries name the same relic,
            // the last one wins.
            foreach (var relic in held.Where(relic => relic.RelicResourceType == kind))
                relic.SetBoostInformation(ResourceType.GetResourceTypeForString(prefix + entry.good_id), category);
        }

        var entries = boostedGoods.Select(entry => $"{entry.relic_id} for {entry.good_type} {entry.good_id}");
        ErrorTracking.Log("Updated relics with boost information: " + string.Join(", ", entries));
    }
}
