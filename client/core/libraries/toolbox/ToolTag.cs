/*
 * Tags that the tool box attributes attach to a method, any number each.
 */
namespace Tessary.Client.Core.Libraries.Toolbox;

public enum ToolTag
{
    Assets, UI, Ingame, Debugging, ActiveChange, Dialog, Analysis, Obsolete, Finder, Download,
    Localization, CICD, Automation, Payment, ScriptDefine, Broken, XML, Editor, Count,
}
