/*
 * Read access to a battle result; callers have to handle null.
 */
namespace Tessary.Client.Game.WorldMap.Battles;

[Unbuilt]
public interface IBattleResultModelDataProvider
{
    IBattleResult? GetBattleResult();
}
