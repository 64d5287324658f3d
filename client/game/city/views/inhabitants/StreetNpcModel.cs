namespace Tessary.Client.Game.City.Views.Inhabitants;

public sealed class StreetNpcModel(IInhabitedCity city) : InvalidatableModel, IStreetNPCModelDataProvider, IStreetNPCModelSetter
{
    public IReadOnlyList<IStreetNPC> Inhabitants { get; private set; } = [];

    public List<IStreetNPC> GetStreetNPCs(string connectionStrategyId) =>
        [.. Inhabitants.Where(npc => npc.ConnectionStrategyId == connectionStrategyId && Check(npc))];

    public void SetNPCs(IReadOnlyList<IStreetNPC> npcs) => Inhabitants = npcs;

    public override void Invalidate() => Inhabitants = [];

    private bool Check(IStreetNPC npc) => npc.Conditions.DistinctBy(each => each.GetType()).All(each => each.IsMet(city));
}
