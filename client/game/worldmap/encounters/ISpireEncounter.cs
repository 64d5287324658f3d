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
