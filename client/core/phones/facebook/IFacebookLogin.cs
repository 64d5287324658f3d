namespace Tessary.Client.Core.Phones.Facebook;

public interface IFacebookLogin
{
    void Login(Action<FacebookLoginResult> resultCallback);

    /// <summary>Whether the last login was a limited one, without tracking, and its token must contain this nonce.</summary>
    bool IsLimitedNonce(string nonce) => false;
}
