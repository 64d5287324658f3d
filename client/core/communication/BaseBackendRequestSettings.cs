namespace Tessary.Client.Core.Communication;

public interface ITimeoutSettings
{
    /// <summary>How long one try may take.</summary>
    TimeSpan GetTimeoutForRequest();
}

/// <summary>How patiently and how visibly a batch is treated.</summary>
public interface IBackendRequestSettings : ITimeoutSettings
{
    /// <summary>Silent retries after the first try.</summary>
    int GetNumberOfRetries();

    /// <summary>The wait after the failed try of this number.</summary>
    float GetLoadingDelayInSecondsForTry(int tryNumber);

    bool ShouldShowLoadingBlocker();

    /// <summary>Whether the player is asked once the silent retries are used up. If not, the callback hears the error.</summary>
    bool ShouldShowRetryPopupOnFailure();

    bool ShouldShowFatalPopupOnFailure();

    bool ShouldShowSoftExceptionPopupOnFailure();

    bool ShouldShowNoInternetSymbol();

    /// <summary>The seconds after which a running try counts as long.</summary>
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

    /// <summary>Holds for every batch that comes without settings.</summary>
    public static readonly BaseBackendRequestSettings DEFAULT_SETTINGS = new(shouldShowRetryPopup: true);

    /// <summary>The default settings, with input blocked while the batch runs.</summary>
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
