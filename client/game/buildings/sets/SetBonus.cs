using Tessary.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Sets;

public enum SetBonusType
{
    SELF,
    MULTIPLE,
    RESOURCE,
}

public interface ISetBonus
{
    SetBonusType Type { get; }

    float Factor { get; }

    int RequiredAdjacencyCount { get; }

    Resource CalculateBonus(Resource baseProduction);
}

/// <summary>A bonus for a building in a set: a fixed amount, or a share of the building's normal production.</summary>
public sealed class SetBonus(SetBonusVO vo) : ISetBonus
{
    public SetBonusType Type { get; } = vo.type switch
    {
        "self" => SetBonusType.SELF,
        "multiple" => SetBonusType.MULTIPLE,
        _ => SetBonusType.RESOURCE,
    };

    public float Factor { get; } = (float)vo.factor;

    public int RequiredAdjacencyCount => vo.adjacencyCount;

    public Resource CalculateBonus(Resource baseProduction) => new(
        Type == SetBonusType.RESOURCE ? ResourceType.GetResourceTypeForString(vo.type) : baseProduction.Type,
        vo.value >= 1 ? vo.value : (int)MathF.Ceiling(baseProduction.Value * Factor));
}
