using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Buildings.Evolving;

public sealed class EvolvingBuildingStage(StageVO vo) : IEvolvingBuildingStage
{
    public IReadOnlyList<IEvolvingBuildingStageProduct> Products { get; } =
        [.. (vo.products ?? []).Select(each => new Product(each.index, each.goodId, each.value, each.factor))];

    public IReadOnlyList<IEvolvingBuildingStageProvision> Provisions { get; } =
        [.. (vo.provisions ?? []).Select(each => new Provision(each.name, each.value))];

    private sealed record Product(int Index, string? GoodId, int Value, double Factor) : IEvolvingBuildingStageProduct;

    private sealed record Provision(string Name, double Value) : IEvolvingBuildingStageProvision;
}
