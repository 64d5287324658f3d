/*
 * Connects the command for using an AwKp item to the controller method that handles it.
 */
namespace Tessary.Client.Game.Inventory.AwKp;

[Place(102)]
public sealed class AwKpSpendingConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands() =>
        Command<UseAwKpSpendingItemCommand>().To((AwKpSpendingController c) => c.UseAwKpItem);
}
