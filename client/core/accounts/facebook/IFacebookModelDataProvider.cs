namespace Tessary.Client.Core.Accounts.Facebook;

public interface IFacebookModelDataProvider
{
    /// <summary>Empty if there is none.</summary>
    string Token { get; }

    bool IsTokenExpired { get; }

    bool IsLimitedLogin { get; }
}
