/*
 * Carries the push gateway's HTTP status and body to the registration callbacks.
 */
using System.Net;

namespace Tessary.Client.Core.Libraries.Notifications;

public sealed record GatewayResponse(HttpStatusCode Status, string Body);
