/*
 * Binds the command that starts attribution, the service under its own class, and the controller
 * that executes the command when game states change.
 */
namespace Tessary.Client.Core.Phones.Attribution;

public sealed class AttributionConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands() => Command<InitializeAttributionCommand>().To((SetupAttribution c) => c.Init);

    protected override void BindModels() => Model<AttributionService>().AsSelf();

    protected override void BindControllers() => Controller<AttributionController>();
}
