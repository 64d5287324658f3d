#nullable disable

namespace Tessary.Api.Records;

/// <summary>One piece of the static data of an event.</summary>
public class AbstractStaticDataComponentVO : AbstractVO;

/// <summary>The base class of most records that describe battles. It has no fields.</summary>
public class AmfAbstractCustomSerializedVO : AbstractVO;
