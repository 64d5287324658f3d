/*
 * Keeps the loaded character kinds and picks those that may walk a given kind of street. The list
 * is empty until SetNPCs is called and again after Invalidate. Conditions are tested against the
 * city at each query, so the answer follows changes in it.
 */
namespace Tessary.Client.Game.City.Views.Inhabitants;

public interface IStreetNPCModelDataProvider
{
    IReadOnlyList<IStreetNPC> Inhabitants { get; }

    /// <summary>The characters that may walk on this kind of street in the city shown.</summary>
    List<IStreetNPC> GetStreetNPCs(string connectionStrategyId);
}

public interface IStreetNPCModelSetter
{
    void SetNPCs(IReadOnlyList<IStreetNPC> npcs);
}

public sealed class StreetNpcModel(IInhabitedCity city) : InvalidatableModel, IStreetNPCModelDataProvider, IStreetNPCModelSetter
{
    public IReadOnlyList<IStreetNPC> Inhabitants { get; private set; } = [];

    public List<IStreetNPC> GetStreetNPCs(string connectionStrategyId) =>
        [.. Inhabitants.Where(npc => npc.ConnectionStrategyId == connectionStrategyId && Check(npc))];

    public void SetNPCs(IReadOnlyList<IStreetNPC> npcs) => Inhabitants = npcs;

    public override void Invalidate() => Inhabitants = [];

    /// <summary>
    /// Conditions of different kinds must all hold, but DistinctBy keeps only the first of each
    /// kind: with two race conditions and one building condition, the second race is ignored. No
    /// conditions at all means the character is allowed.
    /// </summary>
    private bool Check(IStreetNPC npc) => npc.Conditions.DistinctBy(each => each.GetType()).All(each => each.IsMet(city));
}
