/*
 * Extends a resource info with a whole-number chance, where 25 means a quarter.
 */
namespace Tessary.Client.Game.Model.Resources.Infos;

public interface IResourceChanceInfo : IResourceInfo
{
    /// <summary>In percent.</summary>
    int GetProbability();
}
