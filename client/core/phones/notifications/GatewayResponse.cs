/*
 * Carries the status and text of a push gateway's answer to the callbacks of ICoreNetworkHttp.
 */
using System.Net;

namespace Tessary.Client.Core.Phones.Notifications;

public sealed record GatewayResponse(HttpStatusCode Status, string Body);
