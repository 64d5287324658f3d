/*
 * Defines analytics events as small classes that hand a name and key-value pairs to the
 * constructor of CustomEvent, which gives them out through GetEventName and
 * FillEventTrackingAttributes. The names, the keys and the member names of the enums are what gets
 * reported, so renaming one of them separates new data from old.
 */
using Tessary.Api;

namespace Tessary.Client.Core.Frame.Tracking.Events;

/// <summary>An <c>AssetBundleImage</c> could not load its sprite.</summary>
public sealed class AssetBundleImageFailedToLoadImage(string assetBundleImageSpritePath)
    : CustomEvent("AssetBundleImageFailedToLoadImage", ("Image Path", assetBundleImageSpritePath));

/// <summary>
/// The event's name is a sentence with spaces, which GraphiteEventTracker filters before it uses
/// the name in a counter.
/// </summary>
public sealed class AssetBundleNotFoundOnDisk(string assetReferenceName, string fileName)
    : CustomEvent("Assetbundle File not found on disk", ("AssetReferenceName", assetReferenceName), ("FileName", fileName));

/// <summary>
/// Sends only the full type names of the request and the second response, not their contents.
/// </summary>
public sealed class DuplicateServerResponse(ServerRequest initialRequest, ServerResponse duplicateResponse) : CustomEvent(
    "ServerResponseWasSentTwice",
    ("initialRequest", initialRequest.GetType().FullName), ("duplicateServerResponse", duplicateResponse.GetType().FullName));

/// <summary>
/// Both enum values are sent as text, for example "MissingBuilding" as the downloadTrigger.
/// </summary>
public sealed class ForceDownloadEventTracking(GameStateId gameState, ForceDownloadEventTracking.ForceDownloadTrigger trigger)
    : CustomEvent("ForceDownload", ("gameState", gameState.ToString()), ("downloadTrigger", trigger.ToString()))
{
    public enum ForceDownloadTrigger
    {
        MissingBuilding,
        SeasonalEvent,
        VisitingCity,
    }
}

/// <summary>Reports whether the server has stored the device's IDFV, an identifier that all apps of one vendor share.</summary>
public sealed class IdfvEventTracking(IdfvEventTracking.Status status) : CustomEvent("IDFV", ("status", status))
{
    /// <summary>
    /// The event carries the enum value itself, not its text as the other events here do.
    /// GraphiteEventTracker converts it to the member's name.
    /// </summary>
    public enum Status
    {
        Success,
        Error,
    }
}

/// <summary>A server answered with an HTTP status other than 200.</summary>
public sealed class InvalidHttpResponseEventTracking(
    string serverUrl, string endPoint, string message, string error, int statusCode)
    : CustomEvent(
        "InvalidHttpResponse",
        ("Server Url", serverUrl), ("End Point", endPoint), ("Message", message), ("Error", error), ("Status Code", statusCode));

public sealed class LargeResourceIconMissingEvent(string resourceId)
    : CustomEvent("LargeResourceIconMissingEvent", ("ResourceId", resourceId));

/// <summary>
/// The scene's name is sent under the key "Stack". "Combined" joins both values, so the scene
/// "City" and the path "Icons/Coin" give "City: Icons/Coin".
/// </summary>
public sealed class LoadingResourceWhileSceneLoadingEventTracking(string sceneName, string resourcePath) : CustomEvent(
    "LoadingResourceWhileSceneLoading",
    ("Path", resourcePath), ("Stack", sceneName), ("Combined", $"{sceneName}: {resourcePath}"));

/// <summary>
/// The login type is sent as its member name, such as "Apple".
/// </summary>
public sealed class LoginEvent(LoginType loginType) : CustomEvent("PlayerLogin", ("LoginController", loginType.ToString()));

/// <summary>
/// The given name becomes part of the event's name: "Config" gives "AssetConfigDownloaded", so each
/// name is a separate event.
/// </summary>
public sealed class ManifestDownloadedEventTracking(string name, int retryCount)
    : CustomEvent($"Asset{name}Downloaded", ("retryCount", retryCount));

public sealed class NpcAssetNotAvailable(string npcId) : CustomEvent("NpcAssetNotAvailable", ("NPC Id", npcId));

public sealed class QuestGiverNotFound(string questGiverId, string imageType)
    : CustomEvent("QuestGiverNotFound", ("questGiverId", questGiverId), ("imageType", imageType));

/// <summary>
/// The connection flag stays a bool in the attributes, and GraphiteEventTracker writes it as "True"
/// or "False".
/// </summary>
public sealed class RequestVersionErrorEventTracking(string errorMessage, bool hasConnection, string networkReachability)
    : CustomEvent(
        "Request Version Error",
        ("Error Message", errorMessage), ("Has Connection", hasConnection), ("Network Reachability", networkReachability));

/// <summary>
/// Takes the game state as finished text, whereas ForceDownloadEventTracking converts a GameStateId
/// itself.
/// </summary>
public sealed class RequiredBuildingAssetMissingEvent(string configId, string currentGameState, string gameStateStatus)
    : CustomEvent(
        "RequiredBuildingAssetMissing",
        ("City Entity Config", configId), ("Current Game State", currentGameState), ("Game State Status", gameStateStatus));

/// <summary>
/// With no request to describe, the event identifies the response by its own request id and type.
/// </summary>
public sealed class ResponseReceivedWithoutRequest(ServerResponse response) : CustomEvent(
    "ResponseReceivedWithoutMatchingRequest",
    ("serverResponseId", response.RequestId), ("serverResponseType", response.GetType().FullName));

/// <summary>
/// The type is part of the event's name, which gives "Purchase_Success" or "Purchase_Error". A null
/// product is replaced here, before CustomEvent would turn it into "null".
/// </summary>
public sealed class ShopEventTracking(ShopEventTracking.ShopEventTrackingType type, string? product)
    : CustomEvent($"Purchase_{type}", ("product", product ?? "no product passed"))
{
    public enum ShopEventTrackingType
    {
        Success,
        Error,
    }
}

/// <summary>
/// A null bundle name or tag is reported as the text "null", so all three keys are present.
/// </summary>
public sealed class UISpriteNotFound(string assetPath, string? bundleName, string? tag)
    : CustomEvent("UISpriteNotFound", ("assetPath", assetPath), ("bundleName", bundleName), ("tag", tag));

/// <summary>
/// The case is sent as its member name, for example "DOWNLOAD_DECLINED".
/// </summary>
public sealed class VisitingCityDownloadEvent(VisitingCityDownloadEvent.VisitingCityDownloadEventCase downloadCase)
    : CustomEvent("VisitingCityDownloadEvent", ("VisitingDownloadCase", downloadCase.ToString()))
{
    public enum VisitingCityDownloadEventCase
    {
        DIRECT_ACCESS,
        DOWNLOAD_DECLINED,
        DOWNLOAD_ACCEPTED,
        AVAILABLE_DATA_SUFFICIENT,
    }
}

/// <summary>
/// In the collected data, look for "AssetbundleFileFoundButEmpty", since the event's name differs
/// from that of the class.
/// </summary>
public sealed class ZeroByteAssetDeletedFromDevice(string fileName)
    : CustomEvent("AssetbundleFileFoundButEmpty", ("FileName", fileName));
