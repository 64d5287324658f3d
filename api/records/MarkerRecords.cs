#nullable disable

namespace Tessary.Api.Records;

/// <summary>One piece of the static data of a seasonal event.</summary>
public class AbstractStaticDataComponentVO : AbstractVO;

/// <summary>Marks the records of a battle; adds nothing to their JSON form.</summary>
public class AmfAbstractCustomSerializedVO : AbstractVO;
