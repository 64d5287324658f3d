/*
 * Write access to the Facebook login data that IFacebookModelDataProvider reads.
 */
namespace Tessary.Client.Core.Accounts.Facebook;

public interface IFacebookModelSetter
{
    string Token { set; }

    DateTime AccessTokenExpireDate { set; }

    bool IsLimitedLogin { set; }

    void Reset();
}
