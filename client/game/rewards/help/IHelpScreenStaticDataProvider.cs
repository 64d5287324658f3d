namespace Tessary.Client.Game.Rewards.Help;

public interface IHelpScreenStaticDataProvider
{
    /// <summary>The screen under that key, whatever its case; none if there is none.</summary>
    IHelpScreenData? GetHelpScreenData(string key);
}
