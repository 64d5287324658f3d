namespace Tessary.Client.Core.Communication.Socket.Transport;

internal enum NetworkLoggerCategory
{
    Network_HttpWebsocket,
}
