using Tessary.Api.Records;
using Tessary.Client.Game.Army;

namespace Tessary.Client.Game.WorldMap.Encounters;

/// <summary>An encounter in a normal province. Tournaments and the spire have encounters of their own.</summary>
public sealed class DefaultEncounter(EncounterVO vo, UnitSquadVOConverter squads, OffsetCoordinate cellPosition)
    : AbstractEncounter(vo, squads, cellPosition)
{
    public override EncounterType Type => EncounterType.DEFAULT;

    public override string Headline => this._("My lord, your orders are needed!");

    public override string Description => this._(
        "Your scouts have been held back by unknown savages and shady characters. How should we proceed?");
}
