namespace Tessary.Api.Records;

/// <summary>
/// The root of every wire record. Records are plain data: the names of their classes and fields are the names on the wire,
/// letter for letter, and are declared by topic, several to a file. A member that the peer leaves out keeps its default, so any
/// text, list or record can be null; which ones a peer always sends is an agreement of the feature that reads them, and the
/// declarations therefore carry no nullable annotations.
/// </summary>
public abstract class AbstractVO
{
    public string __class__ => GetType().Name;
}
