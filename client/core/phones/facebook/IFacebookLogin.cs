namespace Tessary.Client.Core.Phones.Facebook;

public interface IFacebookLogin
{
    void Login(Action<FacebookLoginResult> resultCallback);

    /// <summary>Whether an authentication token with this nonce answers the last login, and that was a limited one.</summary>
    bool IsLimitedNonce(string nonce) => false;
}
