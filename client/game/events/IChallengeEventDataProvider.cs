namespace Tessary.Client.Game.Events;

public interface IChallengeEventDataProvider
{
    bool ShouldShowEarningMedals();

    IChallengeEventSlot? GetProductionSlot(ICityEntityConfig configuration, IEntityProduct? product);
}
