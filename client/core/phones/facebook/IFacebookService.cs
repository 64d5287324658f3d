namespace Tessary.Client.Core.Phones.Facebook;

/// <summary>The platform's Facebook sign-in. It calls back on the main thread.</summary>
public interface IFacebookService
{
    /// <summary>Whether this platform has one at all; screens show no Facebook button without.</summary>
    bool IsAvailable { get; }

    bool IsInitialized { get; }

    bool IsLoggedIn { get; }

    /// <summary>Calls back whether or not it has worked.</summary>
    void Init(Action onComplete);

    void ActivateApp();

    void LogOut();

    void LogInWithReadPermissions(IReadOnlyList<string> permissions, Action<FacebookLoginResult> callback);

    void LoginWithTrackingPreference(
        bool isLimited, IReadOnlyList<string> permissions, string nonce, Action<FacebookLoginResult> callback);
}
