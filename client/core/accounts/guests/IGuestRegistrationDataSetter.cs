/*
 * Lets its users change the logout wish without being able to read it.
 */
namespace Tessary.Client.Core.Accounts.Guests;

public interface IGuestRegistrationDataSetter
{
    bool ShouldLogoutAfterRegistering { set; }
}
