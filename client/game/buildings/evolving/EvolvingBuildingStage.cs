using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Evolving;

/// <summary>The changes that a stage makes to the building.</summary>
public interface IEvolvingBuildingStage
{
    IReadOnlyList<IEvolvingBuildingStageProduct> Products { get; }

    IReadOnlyList<IEvolvingBuildingStageProvision> Provisions { get; }
}

/// <summary>Changes a product's yield to a fixed value, or else by a factor.</summary>
public interface IEvolvingBuildingStageProduct
{
    /// <summary>The product's place, counted from 0.</summary>
    int Index { get; }

    /// <summary>The resource that the product yields at this stage. Null if the stage changes only the amount.</summary>
    string? GoodId { get; }

    int Value { get; }

    double Factor { get; }
}

public interface IEvolvingBuildingStageProvision
{
    string Name { get; }

    /// <summary>A factor.</summary>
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
