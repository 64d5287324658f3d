/*
 * Marker types without members, which tell kinds of traffic apart by type alone.
 */
namespace Tessary.Client.Core.Communication;

internal static class ClientServerCommunication
{
    public sealed class Request;

    public sealed class Response;
}

internal sealed class CallbackServiceCall;
