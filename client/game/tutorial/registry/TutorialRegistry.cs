namespace Tessary.Client.Game.Tutorial.Registry;

/// <summary>The controls that the tutorial can point at.</summary>
public static class TutorialRegistry
{
    /// <summary>Controls with a fixed key, by <see cref="TutorialObject.Key"/>.</summary>
    public static TutorialRegistryCategory<Node> SceneNodes => Current.SceneNodes;

    /// <summary>The buttons that buy a building, by the building's configuration id.</summary>
    public static TutorialRegistryCategory<Node> BuildingSlotsBuyButtons => Current.BuildingSlotsBuyButtons;

    /// <summary>The buttons of technologies, by the technology's id.</summary>
    public static TutorialRegistryCategory<Node> TechnologyViewButtons => Current.TechnologyViewButtons;

    /// <summary>The buttons that start a production, by the product's asset id.</summary>
    public static TutorialRegistryCategory<Node> ProductionCardButtons => Current.ProductionCardButtons;

    /// <summary>The markers of provinces to scout, by the province's cell, such as "0/-1".</summary>
    public static TutorialRegistryCategory<Node> WorldMapInfoGoodScoutableButtons => Current.WorldMapInfoGoodScoutableButtons;

    private static Categories Current => Stage.Current.Get<Categories>();

    private sealed class Categories
    {
        public TutorialRegistryCategory<Node> SceneNodes { get; } = new();

        public TutorialRegistryCategory<Node> BuildingSlotsBuyButtons { get; } = new();

        public TutorialRegistryCategory<Node> TechnologyViewButtons { get; } = new();

        public TutorialRegistryCategory<Node> ProductionCardButtons { get; } = new();

        public TutorialRegistryCategory<Node> WorldMapInfoGoodScoutableButtons { get; } = new();
    }
}
