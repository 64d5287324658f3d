/*
 * Builds the displayable bonuses of a city entity config; the entity may be null.
 */
namespace Tessary.Client.Game.Model.Bonuses;

public interface IBonusProvider
{
    List<IBonus> CreateBonuses(ICityEntityConfig config, bool shouldShowUpgrade, ICityEntity? entity);
}
