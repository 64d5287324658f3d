namespace Tessary.Client.Core.Phones.Facebook;

/// <summary>Stands in where the game has no Facebook sign-in. It never counts as initialised, so every sign-in fails.</summary>
public sealed class DummyFacebookService : IFacebookService
{
    public bool IsAvailable => false;

    public bool IsInitialized => false;

    public bool IsLoggedIn => false;

    public void Init(Action onComplete) => onComplete();

    public void ActivateApp()
    {
    }

    public void LogOut()
    {
    }

    public void LogInWithReadPermissions(IReadOnlyList<string> permissions, Action<FacebookLoginResult> callback) =>
        callback(new());

    public void LoginWithTrackingPreference(
        bool isLimited, IReadOnlyList<string> permissions, string nonce, Action<FacebookLoginResult> callback) => callback(new());
}
