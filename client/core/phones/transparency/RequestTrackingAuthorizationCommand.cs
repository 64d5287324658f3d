/*
 * Asks, without arguments, for the tracking prompt to be shown.
 */
namespace Tessary.Client.Core.Phones.Transparency;

public sealed class RequestTrackingAuthorizationCommand : Command;
