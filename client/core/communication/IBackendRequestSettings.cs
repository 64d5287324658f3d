namespace Tessary.Client.Core.Communication;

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
