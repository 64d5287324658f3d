namespace Tessary.Client.Core.Communication;

public interface ITimeoutSettings
{
    /// <summary>Returns the time limit for a single try.</summary>
    TimeSpan GetTimeoutForRequest();
}

/// <summary>Decides how often a request is repeated, and what the player sees while it runs or after it has failed.</summary>
public interface IBackendRequestSettings : ITimeoutSettings
{
    /// <summary>Returns how often a failed request is repeated without asking the player.</summary>
    int GetNumberOfRetries();

    /// <summary>Returns the delay after a failed try. The first try has the number 1.</summary>
    float GetLoadingDelayInSecondsForTry(int tryNumber);

    bool ShouldShowLoadingBlocker();

    /// <summary>
    /// Whether a popup offers to try again after all silent retries have failed. Without the popup, the request fails.
    /// </summary>
    bool ShouldShowRetryPopupOnFailure();

    bool ShouldShowFatalPopupOnFailure();

    bool ShouldShowSoftExceptionPopupOnFailure();

    bool ShouldShowNoInternetSymbol();

    /// <summary>Returns the time in seconds after which a request counts as slow.</summary>
    float GetLongRequestTimeDuration();
}

public sealed class BaseBackendRequestSettings(
    int numberOfSilentRetries = BaseBackendRequestSettings.DEFAULT_RETRIES,
    bool shouldShowLoadingBlocker = false,
    bool shouldShowRetryPopup = false,
    float baseRetryWaittimeInSeconds = BaseBackendRequestSettings.RETRY_DELAY,
    TimeSpan? timeout = null,
    float requestTimeDuration = BaseBackendRequestSettings.DEFAULT_REQUEST_TIME_DURATION,
    bool shouldShowFatalPopup = true,
    bool shouldShowSoftExceptionPopup = true) : IBackendRequestSettings
{
    public const int DEFAULT_RETRIES = 2;
    public const float DEFAULT_REQUEST_TIME_DURATION = 5;
    public const float RETRY_DELAY = 1;

    /// <summary>Used for all requests that are sent without settings.</summary>
    public static readonly BaseBackendRequestSettings DEFAULT_SETTINGS = new(shouldShowRetryPopup: true);

    /// <summary>The default settings, but the player's input is blocked while the request runs.</summary>
    public static readonly BaseBackendRequestSettings LOADING_BLOCKER_REQUEST_SETTINGS =
        new(shouldShowLoadingBlocker: true, shouldShowRetryPopup: true);

    public int GetNumberOfRetries() => numberOfSilentRetries;

    public float GetLoadingDelayInSecondsForTry(int tryNumber) => baseRetryWaittimeInSeconds * tryNumber;

    public TimeSpan GetTimeoutForRequest() => timeout ?? TimeSpan.FromSeconds(15);

    public bool ShouldShowLoadingBlocker() => shouldShowLoadingBlocker;

    public bool ShouldShowRetryPopupOnFailure() => shouldShowRetryPopup;

    public bool ShouldShowFatalPopupOnFailure() => shouldShowFatalPopup;

    public bool ShouldShowSoftExceptionPopupOnFailure() => shouldShowSoftExceptionPopup;

    public bool ShouldShowNoInternetSymbol() => shouldShowRetryPopup;

    public float GetLongRequestTimeDuration() => requestTimeDuration;
}
