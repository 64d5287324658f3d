namespace Tessary.Client.Game.Buildings.Switching;

/// <summary>Which of the products that a building can be switched between is being looked at, whatever it makes now.</summary>
public interface ISwitchableProductionViewDataProvider
{
    /// <summary>Its option id, which counts from 1; 0 before the first look.</summary>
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
