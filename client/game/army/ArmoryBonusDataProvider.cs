using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Map;

namespace Tessary.Client.Game.Army;

/// <summary>Bonuses to the size of a training batch. An armory that is not connected to a street gives no bonus.</summary>
public interface IArmoryBonusDataProvider
{
    /// <summary>Includes armories that are not connected.</summary>
    int GetNumberOfArmories();

    /// <summary>
    /// By how much the player's active effects increase the size of a training batch. Some effects grow with the armories'
    /// levels.
    /// </summary>
    int GetTrainingSizeBoost();

    /// <summary>By how much the armories themselves increase the size of a training batch.</summary>
    int GetArmoryTrainingSizeIncrease();

    int GetCombinedArmoryLevels();
}

public sealed class ArmoryBonusDataProvider(IEffectsModelDataProvider effects, ICityModelDataProvider city)
    : IArmoryBonusDataProvider
{
    private IEnumerable<ICityEntity> WorkingArmories =>
        city.GetEntitiesOfType(CityEntityType.ARMORY).Where(armory => armory.IsConnected && armory.ActiveLevel() > 0);

    public int GetNumberOfArmories() => city.GetEntitiesOfType(CityEntityType.ARMORY).Count;

    public int GetTrainingSizeBoost()
    {
        var levels = GetCombinedArmoryLevels();
        var general = effects.GetEffectTotalAdditionalAmount(EffectActionName.INCREASE_BARRACKS_TRAINING_SIZE, levels);
        var perLevel = effects.GetEffectTotalAdditionalAmount(EffectActionName.INCREASE_TRAINING_SIZE_PER_ARMORY_LEVEL, levels);
        return (int)MathF.Round(general + MathF.Ceiling(perLevel));
    }

    public int GetArmoryTrainingSizeIncrease() => WorkingArmories
        .Select(armory => effects.GetEffectByOwner(EffectActionName.ARMORY_TRAINING_SLOT_INCREASE, armory.Id))
        .OfType<IEffect>()
        .Sum(effect => (int)effects.GetSingleEffectAdditionalAmount(effect, 0));

    public int GetCombinedArmoryLevels() => WorkingArmories.Sum(armory => armory.ActiveLevel());
}
