/*
 * Represents an encounter of a tournament province. It hands the server's data, the squad
 * converter and the cell to AbstractEncounter, and adds only its type and its two texts.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Army;

namespace Tessary.Client.Game.WorldMap.Encounters;

public sealed class TournamentEncounter(EncounterVO vo, UnitSquadVOConverter squads, OffsetCoordinate cellPosition)
    : AbstractEncounter(vo, squads, cellPosition)
{
    public override EncounterType Type => EncounterType.TOURNAMENT;

    /// <summary>
    /// Looked up through this._ on each read and not stored, as is the description below.
    /// </summary>
    public override string Headline => this._(
        "TOURNAMENTS|The tournaments are in full swing, but we need your help. You might send some of your troops to entertain our "
        + "people, but you have to win! Or you could give us some goods so that we can cater for the tournament.");

    public override string Description => this._(
        "TOURNAMENTS|I see you know how to please the crowd in a tournament. Let's see if you can accomplish some more events. "
        + "Until then, thank you and good luck!");
}
