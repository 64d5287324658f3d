/*
 * Turns the server's data for a spire point into an encounter that can be fought or negotiated.
 * The enemy waves go to AbstractEncounter, while the costs, squad size, orbs, chest chance and
 * discount are converted once on construction and do not change afterwards. Other code can use it
 * through ISpireEncounter.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.WorldMap.Encounters;

public interface ISpireEncounter : IEncounterSetter
{
    /// <summary>The goods that a negotiation may ask for.</summary>
    ResourceCollection DiplomacyCostOptions { get; }

    int SquadSize { get; }

    float BasicCosts { get; }

    int MysteryChestDropChance { get; }

    int Orbs { get; }

    /// <summary>In percent, from -100 to 0.</summary>
    float Discount { get; }

    bool HasDiscount { get; }
}

/// <summary>The encounter at the point of the spire that the player has reached.</summary>
public sealed class SpireEncounter(SpireEncounterVO vo, UnitSquadVOConverter squads)
    : AbstractEncounter(vo.pointId, vo.enemyWaves, squads), ISpireEncounter
{
    private const float MAX_NEGATIVE_DISCOUNT = -100;

    public override EncounterType Type => EncounterType.SPIRE;

    public override string Headline => "";

    public override string Description => "";

    public ResourceCollection DiplomacyCostOptions { get; } = ResourceCollectionBuilder.From(vo.costOptions);

    public int SquadSize { get; } = vo.squadSize;

    public float BasicCosts { get; } = (float)vo.basicCosts;

    public int MysteryChestDropChance { get; } = vo.mysteryChestDropChance;

    public int Orbs { get; } = vo.orbs;

    /// <summary>
    /// Keeps the value within -100 to 0: -25 stays -25, -150 becomes -100 and 20 becomes 0, so a
    /// surcharge cannot get through.
    /// </summary>
    public float Discount { get; } = Math.Clamp((float)vo.discount, MAX_NEGATIVE_DISCOUNT, 0);

    /// <summary>
    /// The exact comparison works because clamping turns positive input into exactly 0. An input of
    /// 20 therefore counts as no discount.
    /// </summary>
    public bool HasDiscount => Discount != 0;
}
