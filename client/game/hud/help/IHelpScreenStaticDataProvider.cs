namespace Tessary.Client.Game.Hud.Help;

public interface IHelpScreenStaticDataProvider
{
    /// <summary>The screen under that key, whatever its case; none, and reported, if there is none.</summary>
    HelpScreenData? GetHelpScreenData(string key);

    HelpTabData? GetTabData(string key, int tab);
}
