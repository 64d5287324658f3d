/*
 * Names the stages of a negotiation; selection buttons appear only during `InProgress`.
 */
namespace Tessary.Client.Game.Spire.Negotiation;

public enum DiplomacyState
{
    InProgress,
    Won,
    Lost,
}
