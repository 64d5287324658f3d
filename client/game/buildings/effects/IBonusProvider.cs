namespace Tessary.Client.Game.Buildings.Effects;

public interface IBonusProvider
{
    /// <summary>Only ancient wonders, expiring buildings and the academy have any.</summary>
    /// <param name="entity">The placed building, whose expired effects are then left out.</param>
    List<IBonus> CreateBonuses(ICityEntityConfig config, bool shouldShowUpgrade, ICityEntity? entity);
}
