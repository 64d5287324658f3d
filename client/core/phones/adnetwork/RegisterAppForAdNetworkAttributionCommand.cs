/*
 * Command without arguments, bound to the controller's registration method in
 * AdNetworkContributionConfiguration.
 */
namespace Tessary.Client.Core.Phones.AdNetwork;

public sealed class RegisterAppForAdNetworkAttributionCommand : Command;
