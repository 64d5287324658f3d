using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Evolving;

/// <summary>What a stage makes of the building.</summary>
public interface IEvolvingBuildingStage
{
    IReadOnlyList<IEvolvingBuildingStageProduct> Products { get; }

    IReadOnlyList<IEvolvingBuildingStageProvision> Provisions { get; }
}

/// <summary>A fixed value, or else a factor on what the building yields.</summary>
public interface IEvolvingBuildingStageProduct
{
    /// <summary>Of the product, counted from 0.</summary>
    int Index { get; }

    /// <summary>The only kind that it is about; none for the whole yield.</summary>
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
