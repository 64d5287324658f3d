/*
 * Holds the help texts and key dialogs of an event as components of its static data. They can sit
 * in the components list of SeasonalEventStaticDataVO, which is typed as their empty base class,
 * so a reader has to cast before it can reach the fields.
 */
#nullable disable

namespace Tessary.Api.Records;

public sealed class HelpDataComponentVO : AbstractStaticDataComponentVO
{
    public string type, subType, title;
    public List<HelpTabDataVO> tabs;
    public List<HelpRuleDataVO> rules;
}

public sealed class HelpRuleDataVO : AbstractVO { public string type, value; }

public sealed class HelpTabDataVO : AbstractVO { public string title, headline, description; public List<string> instructions; }

public class KeyDialogComponentVO : AbstractStaticDataComponentVO
{
    public string type, subtype;
    public List<KeyDialogDataVO> data;
}

/// <summary>
/// Adds no fields, so code that must tell it from a plain KeyDialogComponentVO has to test the
/// runtime type.
/// </summary>
public sealed class KeyDialogVO : KeyDialogComponentVO;

public sealed class KeyDialogDataVO : AbstractVO { public string key; public List<KeyDialogEntryVO> entries; }

public sealed class KeyDialogEntryVO : AbstractVO { public string questGiverId, background, headline, description; }
