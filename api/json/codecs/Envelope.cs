using System.Text.Json;

namespace Tessary.Api.Json.Codecs;

/// <summary>The service, method and id that a request or response names, as far as they have been read.</summary>
internal struct Envelope
{
    public string? Class, Service, Method;
    public int? Id, AgreedPremium;

    public readonly bool IsComplete => Class is not null && Service is not null && Method is not null && Id is not null;

    /// <summary>Reads the current member and stops on its last token. Skips a member that has no field in this struct.</summary>
    public void ReadMember(ref WireReader reader)
    {
        var name = reader.Json.GetString();
        reader.Json.Read();
        switch (name, reader.Token)
        {
            case (JsonConsts.CLASS_TAG, JsonTokenType.String):
                Class = reader.Json.GetString();
                break;
            case (JsonConsts.REQUEST_CLASS_TAG, JsonTokenType.String):
                Service = reader.Json.GetString();
                break;
            case (JsonConsts.REQUEST_METHOD_TAG, JsonTokenType.String):
                Method = reader.Json.GetString();
                break;
            case (JsonConsts.REQUEST_ID_TAG, JsonTokenType.Number):
                Id = Codec<int?>.Instance.ReadOrDefault(ref reader);
                break;
            case (JsonConsts.AgreedPremiumTag, JsonTokenType.Number):
                AgreedPremium = Codec<int?>.Instance.ReadOrDefault(ref reader);
                break;
            default:
                reader.Json.Skip();
                break;
        }
    }
}
