using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Evolving;

/// <summary>What changes in a building when it reaches one of its stages.</summary>
public interface IEvolvingBuildingStage
{
    IReadOnlyList<IEvolvingBuildingStageProduct> Products { get; }

    IReadOnlyList<IEvolvingBuildingStageProvision> Provisions { get; }
}

/// <summary>
/// Changes how much a product yields. A <see cref="Value"/> of 1 or more replaces the amount. Otherwise, the amount is multiplied
/// by <see cref="Factor"/>.
/// </summary>
public interface IEvolvingBuildingStageProduct
{
    /// <summary>The position of the product in the building's list of products, counted from 0.</summary>
    int Index { get; }

    /// <summary>The resource that the product yields at this stage. Null or empty if the stage changes only the amount.</summary>
    string? GoodId { get; }

    int Value { get; }

    double Factor { get; }
}

public interface IEvolvingBuildingStageProvision
{
    string Name { get; }

    /// <summary>The factor by which the provided amount is multiplied.</summary>
    double Value { get; }
}

public sealed class EvolvingBuildingStage(StageVO vo) : IEvolvingBuildingStage
{
    public IReadOnlyList<IEvolvingBuildingStageProduct> Products { get; } =
        [.. (vo.products ?? []).Select(each => new Product(each.index, each.goodId, each.value, each.factor))];

    public IReadOnlyList<IEvolvingBuildingStageProvision> Provisions { get; } =
        [.. (vo.provisions ?? []).Select(each => new Provision(each.name, each.value))];

    private sealed record Product(int Index, string? GoodId, int Value, double Factor) : IEvolvingBuildingStageProduct;

    private sealed record Provision(string Name, double Value) : IEvolvingBuildingStageProvision;
}
