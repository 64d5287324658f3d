namespace Tessary.Client.Core.Frame.Tracking.Events;

/// <summary>A request to a market or to a world's login was answered with another status than 200.</summary>
public sealed class InvalidHttpResponseEventTracking(
    string serverUrl, string endPoint, string message, string error, int statusCode)
    : CustomEvent(
        "InvalidHttpResponse",
        ("Server Url", serverUrl), ("End Point", endPoint), ("Message", message), ("Error", error), ("Status Code", statusCode));
