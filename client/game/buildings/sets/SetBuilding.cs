using Tessary.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Sets;

public interface ISetBuilding
{
    string BaseName { get; }

    bool BoostsMultipleProduction { get; }

    /// <summary>Returns the amounts of all bonuses, even if the building does not have enough neighbours for them.</summary>
    IReadOnlyList<Resource> GetBonusesByBaseProduction(Resource baseProduction);

    IReadOnlyList<ISetBonus> GetBonuses();

    /// <summary>Returns the share by which this number of neighbours from the same set increases the production.</summary>
    float GetCurrentProductionBonus(int currentAdjacentCount);
}

public sealed class SetBuilding(SetBuildingVO vo) : ISetBuilding
{
    private readonly List<SetBonus> bonuses =
        [.. vo.bonuses.OrderBy(bonus => bonus.adjacencyCount).Select(bonus => new SetBonus(bonus))];

    public string BaseName => vo.baseName;

    public bool BoostsMultipleProduction => bonuses.Exists(bonus => bonus.Type == SetBonusType.MULTIPLE);

    public IReadOnlyList<Resource> GetBonusesByBaseProduction(Resource baseProduction) =>
        bonuses.ConvertAll(bonus => bonus.CalculateBonus(baseProduction));

    public IReadOnlyList<ISetBonus> GetBonuses() => bonuses;

    public float GetCurrentProductionBonus(int currentAdjacentCount) => bonuses
        .TakeWhile(bonus => bonus.Type == SetBonusType.MULTIPLE && bonus.RequiredAdjacencyCount <= currentAdjacentCount)
        .Aggregate(0f, (sum, bonus) => sum + bonus.Factor);
}
