namespace Tessary.Client.Core.Phones.Facebook;

public interface IFacebookLogin
{
    void Login(Action<FacebookLoginResult> resultCallback);

    /// <summary>Whether the last login used this nonce and was a limited login, which does not allow tracking.</summary>
    bool IsLimitedNonce(string nonce) => false;
}
