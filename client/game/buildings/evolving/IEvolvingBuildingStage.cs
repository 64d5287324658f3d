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
