namespace Tessary.Api.Records;

/// <summary>
/// The base class of all records that client and server exchange. Records are plain data, and their classes and fields have
/// exactly the names that the JSON uses. A member that is missing in the JSON keeps its default, so any text, list or record can
/// be null. The declarations carry no nullable annotations, because only the feature that reads a record knows which members are
/// always sent.
/// </summary>
public abstract class AbstractVO
{
    public string __class__ => GetType().Name;
}
