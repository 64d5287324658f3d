namespace Tessary.Client.Core.Phones.Facebook;

public interface IFacebookLogin
{
    void Login(Action<FacebookLoginResult> resultCallback);

    /// <summary>Whether the last login used this nonce and was a limited one, which does not track the player.</summary>
    bool IsLimitedNonce(string nonce) => false;
}
