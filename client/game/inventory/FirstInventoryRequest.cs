using Tessary.Client.Core.Frame.GameStates.Startup;

namespace Tessary.Client.Game.Inventory;

public sealed class FirstInventoryRequest(LoadInventoryCommand loadInventory) : ISessionStart
{
    public void Begin() => loadInventory.Execute();
}
