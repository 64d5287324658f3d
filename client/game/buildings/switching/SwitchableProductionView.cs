namespace Tessary.Client.Game.Buildings.Switching;

/// <summary>Tells which product's tooltip was opened last, in a building that can switch between products.</summary>
public interface ISwitchableProductionViewDataProvider
{
    /// <summary>The product's number in the building, counted from 1. It is 0 until a tooltip has been opened.</summary>
    int ProductionIndex { get; }
}

public interface ISwitchableProductionViewModel
{
    int ProductionIndex { get; set; }
}

public sealed class SwitchableProductionViewModel : ISwitchableProductionViewModel
{
    public int ProductionIndex { get; set; }
}

public sealed class SwitchableProductionViewDataProvider(ISwitchableProductionViewModel model)
    : ISwitchableProductionViewDataProvider
{
    public int ProductionIndex => model.ProductionIndex;
}

public sealed class SwitchableProductionViewController(ISwitchableProductionViewModel model) : QuorController
{
    public void SetProductionIndex(int newIndex) => model.ProductionIndex = newIndex;
}

public sealed class SwitchableProductionSetProductionIndexCommand : Command<int>;
