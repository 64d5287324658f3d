/*
 * Carries no data; executing it runs the bound controller method.
 */
namespace Tessary.Client.Core.Frame.AdNetwork;

public sealed class RegisterAppForAdNetworkAttributionCommand : Command;
