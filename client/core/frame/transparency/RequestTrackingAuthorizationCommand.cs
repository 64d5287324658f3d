/*
 * Asks for tracking consent; AppTrackingTransparencyController handles it without returning a
 * result.
 */
namespace Tessary.Client.Core.Frame.Transparency;

public sealed class RequestTrackingAuthorizationCommand : Command;
