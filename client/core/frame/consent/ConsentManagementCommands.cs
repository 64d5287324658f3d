/*
 * Requests to start consent management and to open its layer, both without data.
 */
namespace Tessary.Client.Core.Frame.Consent;

public sealed class InitializeConsentManagementCommand : Command;

public sealed class OpenConsentManagementLayerCommand : Command;
