/*
 * Lets a server description replace the current negotiation.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Spire.Negotiation;

public interface IDiplomacyManipulator
{
    void SetCurrentSpireDiplomacyTurn(SpireDiplomacyVO vo);
}
