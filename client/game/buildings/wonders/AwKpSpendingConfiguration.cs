/*
 * Binds UseAwKpSpendingItemCommand to AwKpSpendingController.UseAwKpItem, so that executing the
 * command runs that method.
 */
namespace Tessary.Client.Game.Buildings.Wonders;

public sealed class AwKpSpendingConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands() =>
        Command<UseAwKpSpendingItemCommand>().To((AwKpSpendingController c) => c.UseAwKpItem);
}
