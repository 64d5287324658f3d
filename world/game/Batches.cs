using System.Buffers;
using Tessary.World.Hosting;

namespace Tessary.World.Game;

internal static class Batches
{
    /// <summary>Joins several compact JSON arrays into one.</summary>
    public static ReadOnlyMemory<byte> Join(IReadOnlyCollection<ReadOnlyMemory<byte>> arrays)
    {
        var joined = new ArrayBufferWriter<byte>(arrays.Sum(array => array.Length) + 2);
        joined.Write("["u8);
        foreach (var array in arrays.Where(array => array.Length > 2))
        {
            if (joined.WrittenCount > 1)
                joined.Write(","u8);
            joined.Write(array.Span[1..^1]);
        }

        joined.Write("]"u8);
        return joined.WrittenMemory;
    }

    public static byte[] Write(int requestId, List<ServerResponse> responses)
    {
        responses.ForEach(response => response.RequestId = requestId);
        return ServerResponseWriter.Write(responses);
    }

    /// <summary>Answers a whole batch with a single response. None of its requests are carried out.</summary>
    public static Reply Instead(ServerResponse response, IReadOnlyList<ReceivedRequest>? batch) =>
        new(Write(batch is [var first, ..] ? first.RequestId : 0, [response]));

    public static Reply Exception(ExceptionVO exception, IReadOnlyList<ReceivedRequest>? batch) =>
        Instead(new ResponseExceptionServiceException { ResponseData = exception }, batch);
}
