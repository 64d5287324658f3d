/*
 * Spells the member names that ServerResponseWriter writes and the readers look up, so a changed
 * value alters the wire format.
 */
namespace Tessary.Api.Json;

/// <summary>The names of the JSON members of requests and responses.</summary>
public static class JsonConsts
{
    public const string CLASS_TAG = "__class__";
    public const string REQUEST_CLASS_TAG = "requestClass";
    public const string REQUEST_METHOD_TAG = "requestMethod";
    public const string REQUEST_ID_TAG = "requestId";
    public const string AgreedPremiumTag = "agreedPremium";
    public const string RequestDataTag = "requestData";
    public const string RESPONSE_DATA_TAG = "responseData";

    /// <summary>
    /// Must spell the same name as CLASS_TAG.
    /// </summary>
    internal static ReadOnlySpan<byte> Utf8ClassTag => "__class__"u8;
}
