/*
 * Gives read access to the current diplomacy data, null without any.
 */
namespace Tessary.Client.Game.Spire;

[Unbuilt]
public interface IDiplomacyDataProvider
{
    ISpireDiplomacyData? CurrentSpireDiplomacyData { get; }
}
