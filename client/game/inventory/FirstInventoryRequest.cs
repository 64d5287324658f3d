using Tessary.Client.Core.Frame.GameStates.Startup;

namespace Tessary.Client.Game.Inventory;

public sealed class FirstInventoryRequest(LoadInventoryCommand loadInventory) : IFirstRequest
{
    public void Send() => loadInventory.Execute();
}
