/*
 * Reports a response that matches no request, by its request id and full type name.
 */
using Tessary.Client.Core.Api;

namespace Tessary.Client.Core.Frame.Tracking.Events;

public sealed class ResponseReceivedWithoutRequest(ServerResponse response) : CustomEvent(
    "ResponseReceivedWithoutMatchingRequest",
    ("serverResponseId", response.RequestId), ("serverResponseType", response.GetType().FullName));
