/*
 * Groups tag settings under a category name, which LoggerSettings joins with each TagName.
 */
namespace Tessary.Client.Core.Libraries.Logging;

public sealed class LoggerCategory
{
    public string CategoryName { get; set; } = "";

    public List<TagSettings> TagSettingsEntries { get; set; } = [];

    public override string ToString() => CategoryName;
}
