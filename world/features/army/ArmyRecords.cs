namespace Tessary.World.Features;

internal static class ArmyRecords
{
    /// <summary>The effects of all armories. The client itself leaves out those without a street to the main hall.</summary>
    public static List<EffectVO> Effects(City city) =>
    [
        .. from building in city.Buildings
           where building.Finished?.Role == Role.Armory
           select new EffectVO
           {
               confId = Units.ArmoryEffectId,
               ownerId = $"{building.Id}",
               owner = building.Blueprint.Design.BaseName,
               level = building.Finished!.Level,
               permanent = true,
           },
    ];

    public static ArmyDetailsVO Of(City city) => new()
    {
        availableUnitTypeIds = [.. Units.Of(city).Select(unit => unit.Id)],
        unitSquads =
        [
            .. from unit in Units.Of(city)
               where city.Stock[unit.BaseName] > 0
               select new UnitSquadVO { unitTypeId = unit.Id, size = city.Stock[unit.BaseName] },
        ],
        maxHitpointsReference = Units.Of(city).Max(unit => 12 / unit.Weight * unit.HitPoints),
        maxBaseDamageReference = Units.Of(city).Max(unit => 12 / unit.Weight * unit.Damage),
        maxUnitWeightReference = Units.MaxWeight,
        baseClusterSize = Units.BaseTrainingSize,
        trainingClusterSize = Queues.TrainingSize(city),
        battleClusterSize = Research.SquadSizeOf(city),
    };
}
