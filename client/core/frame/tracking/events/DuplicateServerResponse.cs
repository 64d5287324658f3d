/*
 * Reports a second response to a request by the full type names of both, without their contents.
 */
using Tessary.Client.Core.Api;

namespace Tessary.Client.Core.Frame.Tracking.Events;

public sealed class DuplicateServerResponse(ServerRequest initialRequest, ServerResponse duplicateResponse) : CustomEvent(
    "ServerResponseWasSentTwice",
    ("initialRequest", initialRequest.GetType().FullName), ("duplicateServerResponse", duplicateResponse.GetType().FullName));
