namespace Tessary.Api.Records;

/// <summary>
/// The base class of all records that client and server exchange. Classes and fields have exactly the names that the JSON uses. A
/// field keeps its default if the JSON does not contain it. So any text, list or record can be null, even without a <c>?</c>.
/// </summary>
public abstract class AbstractVO
{
    public string __class__ => GetType().Name;
}
