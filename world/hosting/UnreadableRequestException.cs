using System.Net;

namespace Tessary.World.Hosting;

/// <summary>What a client sent is no request, or none that is taken here. Whatever follows it stays unread.</summary>
internal sealed class UnreadableRequestException(HttpStatusCode status = HttpStatusCode.BadRequest) : Exception
{
    public HttpStatusCode Status => status;
}
