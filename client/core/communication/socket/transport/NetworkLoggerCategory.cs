/*
 * Holds the logger category under which HttpWebSocket reports empty messages.
 */
namespace Tessary.Client.Core.Communication.Socket.Transport;

[LoggerTag]
internal enum NetworkLoggerCategory
{
    Network_HttpWebsocket,
}
