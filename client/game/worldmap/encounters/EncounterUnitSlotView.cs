using Tessary.Client.Game.Army;
using Tessary.Client.Game.Army.Battles;

namespace Tessary.Client.Game.WorldMap.Encounters;

/// <summary>
/// Shows one of the enemy's squads, with a tooltip on how to fight its units. Without a squad, the slot is hidden.
/// </summary>
public sealed class EncounterUnitSlotView : Component
{
    [Wired] private readonly Image unitImage = null!;
    [Wired] private readonly UnitClassMediator unitClass = null!;
    [Wired] private readonly UnitInfoTooltip tooltip = null!;

    [Inject] private readonly IUnitSpriteResolver unitSprites = null!;

    public void InitializeWithSquad(ISquad? squad)
    {
        Node.SetActive(squad is not null);
        if (squad is null)
            return;
        unitImage.Sprite = unitSprites.GetSpriteForUnit(squad.UnitConfig);
        unitClass.SetUnitConfig(squad.UnitConfig);
        tooltip.SetParam(squad.UnitConfig);
    }
}
