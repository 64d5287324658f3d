/*
 * Lets its users read the logout wish without being able to change it.
 */
namespace Tessary.Client.Core.Accounts.Guests;

public interface IGuestRegistrationDataProvider
{
    bool ShouldLogoutAfterRegistering { get; }
}
