namespace Tessary.Client.Core.Phones.Facebook;

/// <summary>The platform's Facebook sign-in. Callbacks run on the main thread.</summary>
public interface IFacebookService
{
    /// <summary>Whether this platform has a Facebook sign-in. If not, the game shows no Facebook buttons.</summary>
    bool IsAvailable { get; }

    bool IsInitialized { get; }

    bool IsLoggedIn { get; }

    /// <summary>The callback runs after a success and also after a failure.</summary>
    void Init(Action onComplete);

    void ActivateApp();

    void LogOut();

    void LogInWithReadPermissions(IReadOnlyList<string> permissions, Action<FacebookLoginResult> callback);

    void LoginWithTrackingPreference(
        bool isLimited, IReadOnlyList<string> permissions, string nonce, Action<FacebookLoginResult> callback);
}
