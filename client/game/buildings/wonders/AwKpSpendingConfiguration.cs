namespace Tessary.Client.Game.Buildings.Wonders;

[Place(102)]
public sealed class AwKpSpendingConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands() =>
        Command<UseAwKpSpendingItemCommand>().To((AwKpSpendingController c) => c.UseAwKpItem);
}
