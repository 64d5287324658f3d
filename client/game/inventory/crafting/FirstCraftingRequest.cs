using Tessary.Client.Core.Frame.GameStates.Startup;

namespace Tessary.Client.Game.Inventory.Crafting;

public sealed class FirstCraftingRequest(GetCraftingDataCommand getCraftingData) : ISessionStart
{
    public void Begin() => getCraftingData.Execute();
}
