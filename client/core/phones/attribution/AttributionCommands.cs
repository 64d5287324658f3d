/*
 * Command without arguments that leads to SetupAttribution.Init, as bound in
 * AttributionConfiguration.
 */
namespace Tessary.Client.Core.Phones.Attribution;

public sealed class InitializeAttributionCommand : Command;
