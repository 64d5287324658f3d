/*
 * Describes marketing screens and the calls to action on them. A Crm3InterstitialVO says where, on
 * which platforms and in what period it applies, and its CrmScreenVO holds the components under
 * string keys. Those are typed as an empty base class, so a button or an image is recognised by
 * its runtime type.
 */
#nullable disable

namespace Tessary.Api.Records;

public class AbstractCrmScreenComponentVO : AbstractVO;

public sealed class CrmScreenButtonComponentVO : AbstractCrmScreenComponentVO
{
    public int buttonIndex;
    public string caption;
    public Crm3CallToActionVO cta;
}

public class CrmScreenKeyValueComponentVO : AbstractCrmScreenComponentVO { public string value; }

public sealed class CrmScreenImageComponentVO : CrmScreenKeyValueComponentVO;

/// <summary>
/// Has no targetId and is unrelated to Crm3CallToActionVO, so the two cannot be exchanged.
/// </summary>
public sealed class CallToActionVO : AbstractVO { public string type, value; }

public sealed class Crm3CallToActionVO : AbstractVO { public string targetId, type, value; }

public sealed class Crm3InterstitialVO : AbstractVO
{
    public string targetId;
    public List<string> displayPoints;
    public Crm3CallToActionVO cta;
    public int priority;
    public List<string> validPlatforms;
    public Dictionary<string, string> contents;
    public int validFrom, validTo;
    public CrmScreenVO screen;
}

public sealed class CrmScreenVO : AbstractVO
{
    public string id;
    public Dictionary<string, AbstractCrmScreenComponentVO> components;
}
