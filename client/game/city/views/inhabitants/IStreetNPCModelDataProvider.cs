namespace Tessary.Client.Game.City.Views.Inhabitants;

public interface IStreetNPCModelDataProvider
{
    IReadOnlyList<IStreetNPC> Inhabitants { get; }

    /// <summary>
    /// Those that suit that kind of street in the city shown. Of several conditions of one kind, the first decides.
    /// </summary>
    List<IStreetNPC> GetStreetNPCs(string connectionStrategyId);
}
