/*
 * Types the messages for A/B test assignments, consent, usage statistics and the tutorial. Most
 * requests here only report something and name VoidResponse; the two Ambrin requests and the end
 * of the tutorial name an answer class with a payload. The parameters become the record's
 * properties under the same names, lower case included, so renaming one changes the message's
 * public shape.
 */
#nullable disable

using Tessary.Api.Records;

namespace Tessary.Api.Services;

// AmbrinService: the player's A/B test assignments.
public sealed record RequestAmbrinServiceGetData : ServerRequest<ResponseAmbrinServiceGetData>;
/// <summary>
/// Both Ambrin answers carry the same list type; the requests differ in that GetPlayerGroups names
/// the tests it asks about.
/// </summary>
public sealed class ResponseAmbrinServiceGetData : ServerResponse<List<AmbrinAssignmentVO>>;
public sealed record RequestAmbrinServiceGetPlayerGroups(List<string> testNames)
    : ServerRequest<ResponseAmbrinServiceGetPlayerGroups>;
public sealed class ResponseAmbrinServiceGetPlayerGroups : ServerResponse<List<AmbrinAssignmentVO>>;

// CmpService: the player's consent to the processing of personal data.
public sealed record RequestCmpServiceStoreConsentToken(string consentToken, string consentUserId = null)
    : ServerRequest<VoidResponse>;
public sealed record RequestCmpServiceTrackOpenConsentPopup : ServerRequest<VoidResponse>;

// LogService: tracking records for the server's statistics.
public sealed record RequestLogServiceLogGameLogin(int loadingTime) : ServerRequest<VoidResponse>;
public sealed record RequestLogServiceLogPerformanceMetrics(PerformanceMetricsVO vo) : ServerRequest<VoidResponse>;
public sealed record RequestLogServiceTrackAppLifeCycle(string step) : ServerRequest<VoidResponse>;
/// <summary>
/// The campaignId may be null but has no default, so a caller without a campaign must pass null
/// explicitly.
/// </summary>
public sealed record RequestLogServiceTrackCrossSell(string deviceId, int? campaignId) : ServerRequest<VoidResponse>;
/// <summary>
/// Three ints stand side by side in the order retries, time, size. A swapped pair still compiles,
/// so named arguments are the safer way to call this.
/// </summary>
public sealed record RequestLogServiceTrackDownloadFinishSize(
    string downloadCategory, int retryCounter, int elapsedTime, int size)
    : ServerRequest<VoidResponse>;
public sealed record RequestLogServiceTrackDownloadStartSize(string downloadCategory, int size) : ServerRequest<VoidResponse>;
public sealed record RequestLogServiceTrackDownloadStopSize(string downloadCategory, string reason, int size)
    : ServerRequest<VoidResponse>;
public sealed record RequestLogServiceTrackEventWindowOpen(string type) : ServerRequest<VoidResponse>;
public sealed record RequestLogServiceTrackGameStartup(string stepName) : ServerRequest<VoidResponse>;
public sealed record RequestLogServiceTrackInstallSize(int installSize, int freeSpace) : ServerRequest<VoidResponse>;
public sealed record RequestLogServiceTrackRatingScreen(string action) : ServerRequest<VoidResponse>;
public sealed record RequestLogServiceTrackShopCancel(string sessionId) : ServerRequest<VoidResponse>;
/// <summary>
/// Takes no sessionId, unlike the open, cancel and error records, so a close can't be matched to a
/// session by its own contents.
/// </summary>
public sealed record RequestLogServiceTrackShopClose : ServerRequest<VoidResponse>;
public sealed record RequestLogServiceTrackShopError(string sessionId, string type, string errorCode, string message)
    : ServerRequest<VoidResponse>;
public sealed record RequestLogServiceTrackShopOpen(string sessionId) : ServerRequest<VoidResponse>;
public sealed record RequestLogServiceTrackSocketConnection(string method) : ServerRequest<VoidResponse>;

// TutorialService: progress and end of the tutorial.
public sealed record RequestTutorialServiceComplete : ServerRequest<ResponseTutorialServiceComplete>;
/// <summary>
/// Ending the tutorial brings back a CityMapVO, so the caller has a city map to take over, while a
/// single step brings back none.
/// </summary>
public sealed class ResponseTutorialServiceComplete : ServerResponse<CityMapVO>;
/// <summary>
/// Takes a list, so several steps can be reported in one request.
/// </summary>
public sealed record RequestTutorialServiceStep(List<TutorialStepVO> tutorialSteps) : ServerRequest<VoidResponse>;
