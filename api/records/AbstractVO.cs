namespace Tessary.Api.Records;

/// <summary>
/// The base class of all records that client and server exchange. Classes and fields have exactly the names that the JSON uses. A
/// field keeps its default if the JSON does not contain it, so any text, list or record can be null. The declarations have no
/// nullable annotations, because only the feature that reads a record knows which fields are always sent.
/// </summary>
public abstract class AbstractVO
{
    public string __class__ => GetType().Name;
}
