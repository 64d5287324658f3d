/*
 * Adds the chance of receiving a possible reward to its row.
 */
namespace Tessary.Client.Game.Resources.Infos;

public interface IResourceChanceInfo : IResourceInfo
{
    /// <summary>In percent.</summary>
    int GetProbability();
}
