using System.Globalization;
using System.Text;
using Tessary.Api;
using Tessary.Api.Records;

namespace Tessary.Client.Core.Communication;

public static class ServerRequestExtensions
{
    /// <summary>
    /// Describes a batch of requests for the log. Leaves out all texts and the content of records, because they may contain
    /// passwords.
    /// </summary>
    public static string GetDescription(this ServerRequest[]? requests)
    {
        if (requests is null or [])
            return "Empty ServerRequest[]";

        var text = new StringBuilder("ServerRequest ");
        foreach (var request in requests)
        {
            text.Append($"{request.RequestId} {request.ServiceMethod}\n");
            if (request.GetRequestData() is { Count: > 0 } data)
                text.Append($"RequestData: {Describe(data)}\n");
        }

        return text.ToString();
    }

    private static string? Describe(object? value) => value switch
    {
        string => "XXXXX",
        AbstractVO record => record.__class__,
        IList items => $"[{string.Join(", ", items.Cast<object?>().Select(Describe))}]",
        _ => Convert.ToString(value, CultureInfo.InvariantCulture),
    };
}
