/*
 * Links diplomacy data to a spire point through its id.
 */
namespace Tessary.Client.Game.Spire;

public interface ISpireDiplomacyData
{
    int PointId { get; }
}
